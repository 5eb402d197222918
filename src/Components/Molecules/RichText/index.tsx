import { memo, useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { bodyStyles, Colors } from '@/theme';

import { Blocks } from './Blocks';
import { parseRichText } from './parse';
import { type TagsStyles, TagsStylesContext } from './tagsStyles';

export type { TagsStyles } from './tagsStyles';

interface RichTextProps {
  html?: string;
  /** Laid over the usual look of each tag; text styles pass on to what the tag holds. */
  tagsStyles?: TagsStyles;
  /** The room that it has; by default its parent's. */
  width?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The one way to show HTML from the back ends: as texts, lists and pictures of the app's own. */
export const RichText = memo(function RichText({
  html = '',
  tagsStyles = none,
  width,
  style,
  testID,
}: RichTextProps) {
  const nodes = useMemo(() => parseRichText(html), [html]);
  return (
    <View testID={testID} style={[{ width: width ?? '100%', maxWidth: '100%' }, style]}>
      <TagsStylesContext value={tagsStyles}>
        <Blocks nodes={nodes} text={plain} />
      </TagsStylesContext>
    </View>
  );
});

const none: TagsStyles = {};
const plain = { ...bodyStyles.m, color: Colors.general.neutral[600] };
