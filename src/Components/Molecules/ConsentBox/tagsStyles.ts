/*
 * Builds the styles for the HTML tags of legal texts. One function fixes the colours and which
 * tags share a style, and two calls give it fonts and spacing, roomy for a screen and tight for a
 * box.
 */
import { type TextStyle } from 'react-native';

import { type TagsStyles } from '@/Components/Molecules/RichText';
import { bodyStyles, Colors, headingStyles, Spacer } from '@/theme';

const color = Colors.general.neutral[600];
const linkColor = Colors.general.info[0];

function legalStyles(
  heading: TextStyle,
  text: TextStyle,
  { frame, around, below, indent }: Record<'frame' | 'around' | 'below' | 'indent', Spacer>,
): TagsStyles {
  // Shared by paragraphs and lists. The colour follows the spread and so wins over one in the text
  // style; the space between blocks comes from the bottom margin alone.
  const block = { ...text, color, marginTop: 0, marginBottom: below };
  return {
    div: { padding: frame },
    h2: { ...heading, color, marginTop: around, marginBottom: around },
    strong: { color },
    p: block,
    ol: { ...block, padding: 0 },
    ul: { ...block, paddingLeft: indent },
    li: { ...block, padding: 0 },
    a: {
      ...text,
      color: linkColor,
      fontWeight: 'bold',
      textDecorationColor: linkColor,
      margin: 0,
      padding: 0,
    },
  };
}

/** A legal text on a screen of its own, inside one `div`. */
export const tagsStyles = legalStyles(headingStyles.s, bodyStyles.m, {
  frame: Spacer.spacer24,
  around: Spacer.spacer12,
  below: Spacer.spacer12,
  indent: Spacer.spacer16,
});

/** The same in the little room of a consent box. */
export const tagsStylesCajetin = legalStyles(bodyStyles.m, bodyStyles.s, {
  frame: Spacer.spacer12,
  around: Spacer.spacer8,
  below: Spacer.spacer8,
  indent: Spacer.spacer12,
});
