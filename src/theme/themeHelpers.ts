import { getThemeNameById } from '@/core/brands';

import { duduvTheme, type Theme, themeRecords } from './themes';

/** The club's theme stands for every id that is not one of the four brands' own. */
export function getThemeById(id?: string): Theme {
  const name = getThemeNameById(id);
  return name && name !== 'Kiro_XN' ? themeRecords[name] : duduvTheme;
}
