type Rgb = [number, number, number];

export interface Shade {
  color: string;
  /** False where even the palest or darkest shade stays too close to the surface. */
  isLegible: boolean;
}

const shades = new Map<string, Shade>();

/**
 * The colour itself where it can be read on the surface, else its nearest shade that can: a brand colour chosen for
 * dark grounds is too pale for small letters on light ones.
 */
export function legibleShade(color: string, surface: string, contrast: number): Shade {
  const key = `${color} on ${surface} at ${contrast}`;
  const known = shades.get(key);
  if (known) return known;
  const shade = findShade(color, surface, contrast);
  shades.set(key, shade);
  return shade;
}

/** A pale colour stays pale where at least this much is left: white letters on the brand colours, for one. */
const leastContrast = 2.5;
const white: Rgb = [255, 255, 255];
const black: Rgb = [0, 0, 0];

function findShade(color: string, surface: string, contrast: number): Shade {
  const [ground] = parse(surface) ?? [];
  const [pure, opacity] = parse(color) ?? [];
  if (!ground || !pure || opacity === undefined) return { color, isLegible: true };

  const seen = mix(ground, pure, opacity);
  if (getContrast(seen, ground) >= contrast) return { color, isLegible: true };

  const [nearEnd, farEnd] = luminance(seen) > luminance(ground) ? [white, black] : [black, white];
  const end = getContrast(nearEnd, ground) >= leastContrast ? nearEnd : farEnd;
  const steps = 50;
  for (let step = 1; step <= steps; step++) {
    const shade = mix(seen, end, step / steps).map(Math.round) as Rgb;
    if (getContrast(shade, ground) >= contrast) return { color: `rgb(${shade.join(', ')})`, isLegible: true };
  }
  return { color: `rgb(${end.join(', ')})`, isLegible: false };
}

const names: Record<string, string> = { white: '#ffffff', black: '#000000' };

function parse(color: string): [Rgb, number] | undefined {
  const hex = /^#([0-9a-f]{2})([0-9a-f]{2})([0-9a-f]{2})$/i.exec(names[color] ?? color);
  if (hex) return [hex.slice(1).map(part => Number.parseInt(part, 16)) as Rgb, 1];
  const [red, green, blue, opacity = 1] = (/^rgba?\((.*)\)$/.exec(color)?.[1] ?? '').split(',').map(Number);
  return red === undefined || green === undefined || blue === undefined ? undefined : [[red, green, blue], opacity];
}

function mix(from: Rgb, to: Rgb, share: number): Rgb {
  return from.map((value, index) => value + ((to[index] ?? 0) - value) * share) as Rgb;
}

function getContrast(first: Rgb, second: Rgb): number {
  const [darker = 0, lighter = 0] = [luminance(first), luminance(second)].sort((a, b) => a - b);
  return (lighter + 0.05) / (darker + 0.05);
}

function luminance(rgb: Rgb): number {
  const [red = 0, green = 0, blue = 0] = rgb.map(value => {
    const share = value / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}
