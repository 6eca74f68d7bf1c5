/** What the build and the device say of themselves, read once. */
export interface Device {
  readonly os: 'android' | 'ios' | 'web';
  readonly isTablet: boolean;
  /** The device's locale identifier, such as pt_BR. */
  readonly language?: string;
  readonly build: {
    /** "debug" or "release". */
    readonly variant: string;
    /** The raw flavor: the edition's flavor, or the lower-cased bundle name. */
    readonly flavor: string;
    readonly versionName: string;
    readonly versionCode: string;
  };
}
