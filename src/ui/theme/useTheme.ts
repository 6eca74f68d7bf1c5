import { createContext, useContext } from 'react';
import type { Theme } from '../../resources/Theme';

export interface ThemeContextValue {
  current: Theme;
  setTheme(theme: Theme): void;
}

export const ThemeContext = createContext<ThemeContextValue | undefined>(undefined);

/** The theme in force. Whoever reads it is drawn again when the theme or the language changes. */
export function useTheme(): Theme {
  return useThemeHolder('useTheme').current;
}

/** For the few views that switch the theme. */
export function useThemeContext(): ThemeContextValue {
  return useThemeHolder('useThemeContext');
}

function useThemeHolder(hook: string): ThemeContextValue {
  const context = useContext(ThemeContext);
  if (!context) {
    throw new Error(`ThemeContext is undefined, ${hook}() has to be used within the boundaries of ThemeProvider.`);
  }
  return context;
}
