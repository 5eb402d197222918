import { createContext, use } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';

import { bodyStyles, Colors, generalStyles, headingStyles, strongStyles } from '@/theme';

import { type RichElement } from './parse';

export type TagsStyles = Record<string, TextStyle | undefined>;
export const TagsStylesContext = createContext<TagsStyles>({});

const strong = StyleSheet.flatten(strongStyles);
const heading = (size: TextStyle): TextStyle => ({ ...size, ...strong, marginBottom: 12 });
const link = Colors.general.info[0];

const usual: TagsStyles = {
  h1: heading(headingStyles.m),
  h2: heading(headingStyles.s),
  h3: heading(bodyStyles.l),
  h4: heading(bodyStyles.m),
  h5: heading(bodyStyles.m),
  h6: heading(bodyStyles.s),
  p: { marginBottom: 12 },
  ul: { marginBottom: 12, paddingLeft: 16 },
  ol: { marginBottom: 12, paddingLeft: 20 },
  li: { marginBottom: 4 },
  blockquote: { marginBottom: 12, marginLeft: 16 },
  table: { marginBottom: 12 },
  th: strong,
  b: strong,
  strong,
  i: { fontStyle: 'italic' },
  em: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
  s: { textDecorationLine: 'line-through' },
  del: { textDecorationLine: 'line-through' },
  a: { color: link, textDecorationLine: 'underline', textDecorationColor: link },
  small: bodyStyles.s,
  center: { textAlign: 'center' },
};

const textProperties = new Set<string>([
  'color',
  'fontFamily',
  'fontSize',
  'fontStyle',
  'fontVariant',
  'letterSpacing',
  'lineHeight',
  'textAlign',
  'textDecorationLine',
  'textDecorationColor',
  'textTransform',
] satisfies (keyof TextStyle)[]);

/**
 * What a tag's box looks like, and what its texts take from it. The last of several blocks
 * has no usual space below it, but keeps one that the caller asks for.
 */
export function useTagStyle({ tag, style }: RichElement, isLast?: boolean) {
  const all = inFontFamilies({
    ...usual[tag],
    ...(isLast && { marginBottom: 0 }),
    ...use(TagsStylesContext)[tag],
    ...style,
  });
  const box: TextStyle = {};
  const text: TextStyle = {};
  for (const [property, value] of Object.entries(all)) {
    Object.assign(textProperties.has(property) ? text : box, { [property]: value });
  }
  return { box, text };
}

// The app's fonts are one family for each weight; asking for a weight as well would embolden twice.
function inFontFamilies({ fontWeight, ...style }: TextStyle): TextStyle {
  if (!fontWeight) return style;
  const isStrong = fontWeight === 'bold' || Number(fontWeight) >= 600;
  return { ...style, ...StyleSheet.flatten(isStrong ? strongStyles : generalStyles) };
}
