import { type ReactNode, useState } from 'react';
import type { Theme } from '../../resources/Theme';
import { ThemeContext } from './useTheme';

interface Props {
  initialTheme: Theme;
  children: ReactNode;
}

export const ThemeProvider = ({ initialTheme, children }: Props) => {
  const [current, setTheme] = useState(initialTheme);
  // A fresh value each time, on purpose: after a change of language every view that shows texts must be drawn again.
  return <ThemeContext value={{ current, setTheme }}>{children}</ThemeContext>;
};
