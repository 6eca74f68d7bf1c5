import type { Device } from '../platform/Device';
import { device } from '../platform/device/device';

export type BuildFlavor = 'varno' | 'quellin';

/** How a version names its edition. */
const editionNames: Record<BuildFlavor, string> = { varno: 'Varno', quellin: 'Quellin' };

const tabletFactors = { view: 1.35, icon: 1.35, spacing: 1.3, font: 1.4 };

/** Which edition runs where: read once at the start and never changed. */
export class EnvironmentService {
  readonly buildVariant: string;
  readonly buildFlavor: BuildFlavor;
  readonly versionName: string;
  readonly versionCode: string;
  readonly isTablet: boolean;
  readonly deviceLanguage?: string;

  constructor(private readonly source: Device = device) {
    const { build } = source;
    this.buildVariant = build.variant;
    this.buildFlavor = (build.flavor === 'lobelle' ? 'quellin' : build.flavor) as BuildFlavor;
    this.versionName = build.versionName;
    this.versionCode = build.versionCode;
    this.isTablet = source.isTablet;
    this.deviceLanguage = this.getDeviceLanguage();

    console.log(
      `Current environment: ${this.buildFlavor} (${this.buildVariant}) - ${this.versionName} (${this.versionCode}) - ` +
        `${this.isTablet ? 'Tablet' : 'Phone'} - Device language: ${this.deviceLanguage}`,
    );
  }

  get isVariantDebug() {
    return this.buildVariant === 'debug';
  }

  get isFlavorVarno() {
    return this.buildFlavor === 'varno';
  }

  get isFlavorQuellin() {
    return this.buildFlavor === 'quellin';
  }

  /** The edition and version as the user sees them and as every cloud document carries them. */
  get version() {
    const version = `${editionNames[this.buildFlavor]} - Version ${this.versionName}`;
    return this.isVariantDebug ? `${version} - Debug` : version;
  }

  getDeviceLanguage() {
    return this.source.language;
  }

  getAdjustedViewSize(size: number) {
    return this.adjust(size, tabletFactors.view);
  }

  getAdjustedIconSize(size: number) {
    return this.adjust(size, tabletFactors.icon);
  }

  getAdjustedSpacings(size: number) {
    return this.adjust(size, tabletFactors.spacing);
  }

  getAdjustedFontSize(size: number) {
    return this.adjust(size, tabletFactors.font);
  }

  private adjust(size: number, tabletFactor: number) {
    return this.isTablet ? size * tabletFactor : size;
  }
}
