import { useContext } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import type { Theme } from '../../resources/Theme';
import { legibleShade } from './legibleShade';
import { SurfaceContext } from './SurfaceContext';
import { useTheme } from './useTheme';

const smallTextContrast = 4.5;
const largeTextContrast = 3;

/**
 * The colour in which a text of this style can be read on the surface below it. Only the theme's own colours are
 * moved; a colour that a view brings along was chosen for a ground that the kit doesn't know.
 */
export function useLegibleColor(style: StyleProp<TextStyle>): TextStyle | undefined {
  const theme = useTheme();
  const surface = useContext(SurfaceContext);
  if (!surface) return undefined;

  const { color, fontSize = 14, fontWeight } = StyleSheet.flatten(style) ?? {};
  if (typeof color !== 'string' || !isOfTheme(theme, color)) return undefined;

  const isLarge = fontSize >= 24 || (fontWeight === 'bold' && fontSize >= 18.7);
  const shade = legibleShade(color, surface, isLarge ? largeTextContrast : smallTextContrast);
  // White on the brand colour is as pale as it gets: a thin dark edge sets the letters off.
  return shade.isLegible
    ? { color: shade.color }
    : { color: shade.color, textShadowColor: theme.canvas, textShadowRadius: 1 };
}

function isOfTheme({ colors, text, stroke }: Theme, color: string): boolean {
  return [colors, text, stroke].some(group => Object.values(group).includes(color));
}
