export { Colors } from './colors';
export {
  changeFavoriteBrand,
  changeTheme,
  getFavoriteBrand,
  getTheme,
  getThemeName,
  initThemeAction,
  setGeolocationPermission,
  themeNamed,
} from './configuration';
export { loadFonts } from './fonts';
export { useCustomTheme, useFavoriteTheme } from './hooks';
export type { PillColors, PillState, PillTheme, PillVariant } from './pills';
export { RestaurantTheme } from './RestaurantTheme';
export { BorderRadius, type BorderRadiusName, Spacer, type SpacerName } from './scales';
export { getThemeById } from './themeHelpers';
export { ThemeProvider, useThemeContext } from './ThemeProvider';
export {
  defaultTheme,
  dizerevTheme,
  dorrelsTheme,
  duduvTheme,
  kiroTheme,
  pelliniTheme,
  type Theme,
  type ThemeColors,
  type ThemeName,
  themeRecords,
  Themes,
} from './themes';
export {
  type BodySize,
  bodyStyles,
  fontFamilies,
  generalStyles,
  getHeadlineStyles,
  type HeadingSize,
  headingStyles,
  type HeadlineSize,
  strongStyles,
  struckThroughStyles,
  underlinedStyles,
} from './typography';
