import { useEffect, useRef } from 'react';

import { useNavigation } from '@/core/navigation';

import { useCustomTheme } from './hooks';
import { type ThemeName, themeRecords } from './themes';

/** The theme that a link's lower-case word names, if there is one. */
export const themeOfLink = (word?: string) =>
  (Object.keys(themeRecords) as ThemeName[]).find(
    name => name.toLowerCase() === word?.toLowerCase(),
  );

/**
 * Applies the brand that a link asks for. From then on the screen's address names the brand in
 * force, so that a reload keeps it, be it the link's or one that was chosen since.
 */
export function useLinkTheme(word?: string) {
  const { themeName, setTheme } = useCustomTheme();
  const { setParams } = useNavigation();
  const followed = useRef<string>(undefined);
  useEffect(() => {
    const asked = word === followed.current ? undefined : themeOfLink(word);
    const inForce = themeName.toLowerCase();
    followed.current = word;
    if (!word || word === inForce) return;
    if (asked) setTheme(asked);
    else if (inForce) setParams({ deepTheme: (followed.current = inForce) });
  }, [setParams, setTheme, themeName, word]);
}
