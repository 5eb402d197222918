/*
 * Draws one line of a dish sheet inside a single Pressable: texts on the left, a picture of 80 by
 * 80 on the right. It keeps no state; the caller hands in finished strings and the result of
 * useFirstImage, whose loadingImage and showImage flags bring up the placeholder or the picture.
 * With neither flag set, the texts take the full width.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { ProductThumbnailPlaceholder } from '@/Components/Atoms/Placeholders';
import { Pressable } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import type { useFirstImage } from '@/Components/Molecules/useImage';
import { BorderRadius, Colors, Spacer } from '@/theme';

interface DetailRowProps {
  title: string;
  description?: string;
  /**
   * An empty string counts like undefined here: no line is drawn for it. The price rules return ''
   * for a price that isn't to show.
   */
  price?: string;
  picture: ReturnType<typeof useFirstImage>;
  /** A component's name and description keep to one and two lines. */
  short?: boolean;
  /** Absent where there is nothing more to see. */
  onPress?: () => void;
}

/** A part of a dish, or one of its options. */
export function DetailRow({ title, description, price, picture, short, onPress }: DetailRowProps) {
  // Empty parts are dropped from the label, so "Salsa", "" and "Casera" are read out as "Salsa,
  // Casera". The picture stays out of accessibility, as this label already speaks for the whole
  // row.
  return (
    <Pressable
      accessibilityLabel={[title, price, description].filter(Boolean).join(', ')}
      onPress={onPress}
      style={styles.row}
    >
      <View style={styles.texts}>
        <Text.Body
          size="l"
          strong
          numberOfLines={short ? 1 : undefined}
          style={short && styles.name}
        >
          {title}
        </Text.Body>
        {!!description && (
          <Text.Body size="s" numberOfLines={short ? 2 : undefined}>
            {description}
          </Text.Body>
        )}
        {!!price && (
          <Text.Body size="m" strong style={short ? styles.closePrice : styles.price}>
            {price}
          </Text.Body>
        )}
      </View>
      {picture.loadingImage && <ProductThumbnailPlaceholder />}
      {picture.showImage && (
        <Image
          source={picture.address}
          accessible={false}
          accessibilityLabel=""
          contentFit="contain"
          priority="high"
          style={styles.picture}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacer.spacer12,
    minHeight: 96,
    paddingVertical: Spacer.spacer8,
    borderBottomWidth: 1,
    borderColor: Colors.general.neutral[300],
  },
  texts: { flex: 1 },
  name: { textTransform: 'capitalize' },
  price: { marginTop: Spacer.spacer8 },
  closePrice: { marginTop: Spacer.spacer4 },
  picture: { width: 80, height: 80, borderRadius: BorderRadius.border8 },
});
