/*
 * Names the font families and builds the text styles. Heading and body styles carry only sizes, so
 * the family has to come from another style, whereas a headline's family and sizes both depend on
 * the theme's name and are looked up with `getHeadlineStyles`. The stylesheets are created once at
 * load time and shared.
 */
import { Platform, StyleSheet } from 'react-native';

/**
 * `loadFonts` registers its files under these same names; a style with a family spelled
 * differently would not find its font.
 */
export const fontFamilies = {
  body: 'Rubik-Regular',
  strong: 'Rubik-Medium',
  kiro: 'Futura Maxi CG Bold',
  dorrels: 'TrimPoster-Lean',
  pellini: Platform.OS === 'android' ? 'EncodeSans_Expanded-Black' : 'EncodeSansExpanded-Black',
  dizerev: 'Figtree-Regular',
} as const;

export const { generalStyles, strongStyles, underlinedStyles, struckThroughStyles } =
  StyleSheet.create({
    generalStyles: { fontFamily: fontFamilies.body },
    strongStyles: { fontFamily: fontFamilies.strong },
    underlinedStyles: { textDecorationLine: 'underline' },
    struckThroughStyles: { textDecorationLine: 'line-through' },
  });

export const headingStyles = StyleSheet.create({
  xxl: { fontSize: 44, lineHeight: 50 },
  xl: { fontSize: 34, lineHeight: 40 },
  l: { fontSize: 28, lineHeight: 34 },
  m: { fontSize: 22, lineHeight: 28 },
  s: { fontSize: 20, lineHeight: 26 },
});

export const bodyStyles = StyleSheet.create({
  l: { fontSize: 16, lineHeight: 22 },
  m: { fontSize: 14, lineHeight: 20 },
  s: { fontSize: 12, lineHeight: 16 },
  xs: { fontSize: 10, lineHeight: 14 },
});

export type HeadingSize = keyof typeof headingStyles;
export type BodySize = keyof typeof bodyStyles;
export type HeadlineSize = 'xl' | 'l' | 'm' | 's' | 'xs';

type Measure = readonly [fontSize: number, lineHeight: number];
const headline = (fontFamily: string, sizes: Record<HeadlineSize, Measure>) => {
  const style = ([fontSize, lineHeight]: Measure) => ({ fontFamily, fontSize, lineHeight });
  return StyleSheet.create({
    xl: style(sizes.xl),
    l: style(sizes.l),
    m: style(sizes.m),
    s: style(sizes.s),
    xs: style(sizes.xs),
  });
};

/**
 * The line height is 1.2 times the font size for `xl` and 1.35 times for the rest, so 24 gives
 * 32.4. Without `as const` the pairs would widen to `number[]` and no longer fit `Measure`.
 */
const wide = {
  xl: [32, 38.4],
  l: [24, 32.4],
  m: [18, 24.3],
  s: [16, 21.6],
  xs: [12, 16.2],
} as const;
const kiroHeadline = headline(fontFamilies.kiro, wide);
const headlines = new Map([
  ['Kiro', kiroHeadline],
  ['Pellini', headline(fontFamilies.pellini, wide)],
  [
    'Dorrels',
    headline(fontFamilies.dorrels, {
      xl: [40, 48],
      l: [32, 38.4],
      m: [28, 33.6],
      s: [24, 28.8],
      xs: [20, 24],
    }),
  ],
  [
    'Dizerev',
    headline(fontFamilies.dizerev, {
      xl: [36, 39.6],
      l: [28, 30.8],
      m: [22, 24.2],
      s: [18, 19.8],
      xs: [16, 17.6],
    }),
  ],
]);

/**
 * A name without an entry, such as `Duduv` or `Kiro_XN`, gets Kiro's headlines, and so does a
 * missing name.
 */
export const getHeadlineStyles = (themeName?: string) =>
  headlines.get(themeName ?? '') ?? kiroHeadline;
