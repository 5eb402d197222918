import { createContext, type ReactNode, useContext } from 'react';

import { defaultTheme, kiroTheme, type Theme, type ThemeColors } from './themes';

const ThemeContext = createContext<Readonly<ThemeColors>>(defaultTheme.colors);

interface ThemeProviderProps {
  theme?: Theme;
  children?: ReactNode;
}

/** Until a brand has been chosen the app is drawn in Kiro's colours. */
export function ThemeProvider({ theme, children }: ThemeProviderProps) {
  return (
    <ThemeContext.Provider value={theme?.colors ?? kiroTheme.colors}>
      {children}
    </ThemeContext.Provider>
  );
}

export const useThemeContext = () => useContext(ThemeContext);
