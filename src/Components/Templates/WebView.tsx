/*
 * Hands an HTML string to RichText together with the window's width and a table of styles by tag.
 * Props are compared by identity: a caller that writes `styles` or `HtmlContent` as a literal
 * makes new objects at each of its renders, and the memo then saves nothing.
 */
import { memo, useMemo } from 'react';
import { type TextStyle, useWindowDimensions } from 'react-native';

import { RichText, type TagsStyles } from '@/Components/Molecules/RichText';
import { Colors, fontFamilies, Spacer } from '@/theme';

interface WebViewProps {
  HtmlContent: { html: string };
  /** Laid over the room above and below paragraphs and lists. */
  styles?: TextStyle;
}

/** A text in HTML as wide as the window. */
export const WebView = memo(function WebView({ HtmlContent, styles }: WebViewProps) {
  const { width } = useWindowDimensions();
  const tagsStyles = useMemo(() => tagStyles(styles), [styles]);
  return (
    <RichText testID="webview" html={HtmlContent.html} width={width} tagsStyles={tagsStyles} />
  );
});

const grey = Colors.general.neutral[500];
const info = Colors.general.info[0];

function tagStyles(ownSpacing?: TextStyle): TagsStyles {
  // The caller's style comes after the default margin and so replaces it, but before the colour
  // that `p` and the lists set, which it can't change.
  const spacing = { marginVertical: Spacer.spacer12, ...ownSpacing };
  const list = { ...spacing, marginLeft: 0, paddingLeft: 20, color: grey };
  return {
    article: { marginHorizontal: 10 },
    p: { ...spacing, color: grey, fontSize: 14, lineHeight: 20, fontFamily: fontFamilies.body },
    a: {
      color: info,
      textDecorationLine: 'underline',
      textDecorationColor: info,
      fontSize: 14,
      fontFamily: fontFamilies.body,
    },
    ol: list,
    ul: list,
    li: { marginBottom: 12, marginLeft: 4, fontFamily: fontFamilies.body },
    b: { color: grey, fontSize: 14, fontFamily: fontFamilies.strong },
  };
}
