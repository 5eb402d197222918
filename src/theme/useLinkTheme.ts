import { useEffect } from 'react';

import { clearParams } from '@/core/navigation';

import { useCustomTheme } from './hooks';
import { type ThemeName, themeRecords } from './themes';

/** The theme that a link's lower-case word names, if there is one. */
export const themeOfLink = (word?: string | null) =>
  (Object.keys(themeRecords) as ThemeName[]).find(
    name => name.toLowerCase() === word?.toLowerCase(),
  );

/** Applies the brand that a link asks for, once, and forgets the request. */
export function useLinkTheme(word?: string | null) {
  const { themeName, setTheme } = useCustomTheme();
  useEffect(() => {
    if (!word) return;
    const timer = setTimeout(() => {
      const theme = themeOfLink(word);
      if (theme && theme !== themeName) setTheme(theme);
      clearParams();
    }, 100);
    return () => clearTimeout(timer);
  }, [setTheme, themeName, word]);
}
