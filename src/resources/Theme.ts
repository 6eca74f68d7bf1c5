export enum ThemeType {
  LIGHT = 'LIGHT',
  DARK = 'DARK',
}

export interface Theme {
  type: ThemeType;
  /** What every screen's content stands on. */
  canvas: string;
  text: { primary: string; secondary: string; tertiary: string };
  /** Lines, outlines and icons. */
  stroke: { strong: string; medium: string; light: string; subtle: string };
  /** Surfaces. */
  fill: { strong: string; medium: string; light: string; subtle: string };
  colors: {
    /** The edition's colour, set once at the start. */
    brand: string;
    red: string;
    mildRed: string;
    green: string;
    blue: string;
    orange: string;
    brown: string;
    ocean: string;
    strong: string;
  };
}

const accents = {
  brand: '#EC5A5A',
  red: '#ff5722',
  mildRed: '#d34e4e',
  blue: '#187bc7',
  orange: '#e7a110',
  brown: '#5d4037',
  ocean: '#7fa2b4',
};

export const LightTheme: Theme = {
  type: ThemeType.LIGHT,
  canvas: '#f3f3f3',
  text: { primary: 'rgba(50, 50, 50, 1)', secondary: 'rgba(10, 10, 10, 0.66)', tertiary: 'rgba(10, 10, 10, 0.56)' },
  stroke: { strong: '#363636', medium: '#727272', light: '#a3a3a3', subtle: '#dcdcdc' },
  fill: { strong: '#d0d0d0', medium: '#d5d5d5', light: '#e0e0e0', subtle: '#f1f1f1' },
  colors: { ...accents, green: '#2e7d32', strong: '#f3f3f3' },
};

export const DarkTheme: Theme = {
  type: ThemeType.DARK,
  canvas: '#242424',
  text: {
    primary: 'rgba(255, 255, 255, 1)',
    secondary: 'rgba(255, 255, 255, 0.66)',
    tertiary: 'rgba(255, 255, 255, 0.46)',
  },
  stroke: { strong: '#E5E5E5', medium: '#848484', light: '#545454', subtle: '#3C3C3C' },
  fill: { strong: '#4B4B4B', medium: '#363636', light: '#2f2f2f', subtle: '#292929' },
  colors: { ...accents, green: '#43a948', strong: 'black' },
};
