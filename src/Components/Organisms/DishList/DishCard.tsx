import { Platform, StyleSheet, View } from 'react-native';

import { Badge } from '@/Components/Atoms/Badge';
import { Pressable } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { RemoteImage } from '@/Components/Molecules/RemoteImage';
import { BorderRadius, Colors, Spacer } from '@/theme';

const { neutral } = Colors.general;
const PICTURE = 90;

export interface DishCardProps {
  title: string;
  description?: string;
  price?: string;
  picture?: string;
  /** How many of it are in the basket. */
  count?: number;
  /** Lines that the title may take. */
  titleLines?: 1 | 2;
  onPress: () => void;
}

/** A dish in a list. */
export const DishCard = ({
  title,
  description,
  price,
  picture,
  count = 0,
  titleLines = 1,
  onPress,
}: DishCardProps) => (
  <Pressable
    accessibilityLabel={[title, count && `${count} en el carrito`, price, description]
      .filter(Boolean)
      .join(', ')}
    onPress={onPress}
    style={styles.card}
    testID="card-menu"
  >
    <View style={styles.texts}>
      <View style={styles.head}>
        <Text.Body
          size="l"
          strong
          color={neutral[600]}
          numberOfLines={titleLines}
          ellipsizeMode="tail"
          style={styles.title}
        >
          {title}
        </Text.Body>
        {count > 0 && <Badge label={count} color="kiro" borderRadius="border10" />}
      </View>
      {!!description && (
        <Text.Body size="s" numberOfLines={price ? 2 : 3} style={styles.description}>
          {description}
        </Text.Body>
      )}
      {!!price && (
        <Text.Body size="m" strong numberOfLines={1}>
          {price}
        </Text.Body>
      )}
    </View>
    {!!picture && (
      <RemoteImage
        source={picture}
        contentFit="contain"
        // A shimmering one is too much work for a list that people fling.
        placeholder={<View style={styles.waiting} />}
        missing={null}
        style={styles.picture}
        testID="card-cover"
      />
    )}
  </Pressable>
);

/** Its texts outgrow the picture once letters are large. */
export function dishCardHeight(fontScale: number, titleLines = 1, isPlain = false) {
  const title = 22 * titleLines * fontScale;
  const all = Math.max(PICTURE, title + 52 * fontScale + Spacer.spacer4);
  return (isPlain ? title : all) + Spacer.spacer12 + 1;
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    flexDirection: 'row',
    marginHorizontal: Spacer.spacer24,
    borderBottomWidth: 1,
    borderColor: neutral[300],
    // What a keyboard reaches in a browser comes out from under the tools of the list.
    ...Platform.select({ web: { scrollMarginTop: 160 } as object }),
  },
  texts: { flex: 2, marginRight: Spacer.spacer12 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacer.spacer8 },
  title: { flexShrink: 1 },
  description: { marginTop: Spacer.spacer4 },
  picture: {
    width: PICTURE,
    height: PICTURE,
    borderRadius: BorderRadius.border8,
    // Without a picture nothing shows.
    backgroundColor: 'transparent',
  },
  waiting: { ...StyleSheet.absoluteFill, backgroundColor: neutral[200] },
});
