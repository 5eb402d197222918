/*
 * Draws one coupon as a row: a picture on the left and, beside it, optional top content, a title
 * of at most two lines and any further content. The inner part is built once and then wrapped in a
 * pressable or in a plain view, depending on whether a press handler came in. The greyed look has
 * two sources, a filter on the picture's box and, on iOS, a layer laid over the image.
 */
import { type ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Pressable } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { RemoteImage } from '@/Components/Molecules/RemoteImage';
import { BorderRadius, Colors, Spacer } from '@/theme';

interface CardProps {
  title?: string;
  imageUrl?: string;
  /** Least side of the picture. */
  imageSize: number;
  topContent?: ReactNode;
  content?: ReactNode;
  /**
   * Besides greying the picture, it lightens the title from neutral 600 to 400.
   */
  grayscale?: boolean;
  /** Without it the card only shows. */
  onPress?: () => void;
}

const { neutral } = Colors.general;

/** A coupon in a list. */
export function Card({
  title = '',
  imageUrl,
  imageSize,
  topContent,
  content,
  grayscale = false,
  onPress,
}: CardProps) {
  // Given to the box and to the image, so that both keep the same least size. With an imageSize of
  // 94 neither gets smaller than 94 by 94, but the box may stretch with a taller text column, and
  // the image then fills it by its flex.
  const side = { minWidth: imageSize, minHeight: imageSize };
  const inside = (
    <>
      <View style={[styles.picture, side, grayscale && styles.grey]}>
        <RemoteImage
          source={imageUrl}
          contentFit="contain"
          style={[styles.image, side]}
          testID="card-cover"
          placeholder={<Icon iconName="discounts" width={70} height={70} />}
        />
        {grayscale && Platform.OS === 'ios' && <View style={styles.drain} />}
      </View>
      <View style={styles.column}>
        {!!topContent && <View style={styles.top}>{topContent}</View>}
        <Text.Body
          size="l"
          strong
          numberOfLines={2}
          ellipsizeMode="tail"
          color={neutral[grayscale ? 400 : 600]}
        >
          {title.trim()}
        </Text.Body>
        {content}
      </View>
    </>
  );
  // Both branches carry the same testID and style, so a test or a layout finds the card in the
  // same way whether or not it can be pressed.
  if (!onPress) {
    return (
      <View testID="card" style={styles.card}>
        {inside}
      </View>
    );
  }
  return (
    <Pressable testID="card" onPress={onPress} style={styles.card}>
      {inside}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    paddingVertical: Spacer.spacer8,
    borderRadius: BorderRadius.border4,
    borderBottomWidth: 1,
    borderBottomColor: neutral[300],
  },
  picture: { marginLeft: Spacer.spacer12 },
  image: { flex: 1, borderRadius: BorderRadius.border8 },
  grey: { filter: 'grayscale(1)', backgroundColor: neutral.white },
  // iOS has no such filter; a grey layer that takes the colours away looks the same.
  drain: {
    ...StyleSheet.absoluteFill,
    backgroundColor: neutral[500],
    mixBlendMode: 'saturation',
    pointerEvents: 'none',
  },
  column: {
    flex: 1,
    gap: Spacer.spacer2,
    marginLeft: Spacer.spacer12,
    marginTop: Spacer.spacer4,
    marginRight: Spacer.spacer16,
    marginBottom: Spacer.spacer8,
  },
  top: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
