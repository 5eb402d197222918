/*
 * Draws one news item as a card: picture, title, formatted summary, and a row with the date and a
 * link to the full item. The card loads nothing and leaves navigation to onPressMore. The link's
 * text comes from the remote configuration.
 */
import { StyleSheet, View } from 'react-native';

import { Link } from '@/Components/Atoms/Link';
import { Text } from '@/Components/Atoms/Text';
import { FullViewImage } from '@/Components/Molecules/FullViewImage';
import { RichText, type TagsStyles } from '@/Components/Molecules/RichText';
import { remoteValue } from '@/core/remoteConfig';
import { decodeReferences } from '@/core/text';
import { bodyStyles, Colors, headingStyles, Spacer } from '@/theme';

const { neutral, info } = Colors.general;

/**
 * Without an imageUrl, or with an empty one, the card starts with the title.
 */
interface NewsCardProps {
  imageUrl?: string;
  title: string;
  /** HTML, whose markup may be written as character references. */
  description: string;
  /**
   * Shown exactly as given; no formatting is done here.
   */
  date: string;
  onPressMore: () => void;
}

export function NewsCard({ imageUrl, title, description, date, onPressMore }: NewsCardProps) {
  // Without this text the link is left out, and the date takes the whole row. Its accessibility
  // label adds the title, as every card has the same visible text.
  const { readMore } = remoteValue('about').newsCard;
  return (
    <View style={styles.card} testID="card-news">
      {!!imageUrl && <FullViewImage source={imageUrl} />}
      <Text.Body size="l" strong level={3} numberOfLines={3}>
        {title}
      </Text.Body>
      <RichText html={`<div>${decodeReferences(description)}</div>`} tagsStyles={tagsStylesNews} />
      <View style={styles.row}>
        <Text.Body size="s" numberOfLines={1} style={styles.half} testID="card-date">
          {date}
        </Text.Body>
        {!!readMore && (
          <View style={[styles.half, styles.more]}>
            <Link
              label={readMore}
              accessibilityLabel={`${readMore}: ${title}`}
              rightIcon="chevron-right"
              underlined={false}
              onPress={onPressMore}
              testID="read-more-link"
            />
          </View>
        )}
      </View>
    </View>
  );
}

const color = neutral[600];
/**
 * Shared by the list tags, which add only their indent. The margins come after the spread, so they
 * win over any in bodyStyles.m.
 */
const list = { ...bodyStyles.m, color, marginTop: 0, marginBottom: Spacer.spacer12 };
/**
 * Styles for the tags of the summary once its character references are decoded. Colour is repeated
 * for each tag so that all of the text but the links looks alike.
 */
const tagsStylesNews: TagsStyles = {
  h2: {
    ...headingStyles.s,
    color,
    marginTop: Spacer.spacer12,
    marginBottom: Spacer.spacer12,
  },
  strong: { color },
  p: { ...bodyStyles.m, color, marginTop: 0, marginBottom: Spacer.spacer8 },
  ol: { ...list, paddingLeft: 0 },
  ul: { ...list, paddingLeft: Spacer.spacer16 },
  li: { ...list, paddingLeft: 0 },
  a: { ...bodyStyles.m, fontWeight: 'bold', color: info[0], textDecorationColor: info[0] },
};

/**
 * With both parts of the row present, `half` splits it evenly and `more` moves the link to the
 * right edge.
 */
const styles = StyleSheet.create({
  card: {
    gap: Spacer.spacer12,
    paddingBottom: Spacer.spacer16,
    borderBottomWidth: 1,
    borderColor: neutral[300],
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1 },
  more: { alignItems: 'flex-end' },
});
