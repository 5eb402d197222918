import { type ReactNode } from 'react';

import { getThemeNameById } from '@/core/brands';
import { useAppSelector } from '@/core/store';

import { getTheme, themeNamed } from './configuration';
import { ThemeProvider } from './ThemeProvider';

interface RestaurantThemeProps {
  /** Theme id of the restaurant's brand, once it is known. */
  brandId?: string;
  children: ReactNode;
}

/** Draws a restaurant's own page in its brand's look, whichever brand people have chosen. */
export function RestaurantTheme({ brandId, children }: RestaurantThemeProps) {
  const chosen = useAppSelector(getTheme);
  const theme = themeNamed(getThemeNameById(brandId)) ?? chosen;
  return <ThemeProvider theme={theme}>{children}</ThemeProvider>;
}
