/*
 * Draws a leisure coupon's picture with its name on a coloured strip along the bottom. The cover's
 * layers are positioned absolutely and take no room, so `flex-end` moves the strip alone, and the
 * strip, coming later, lies over the picture.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { BorderRadius, Colors, Spacer } from '@/theme';

import type { Coupon } from '../types';
import { Cover } from './Cover';

interface OcioCardProps {
  item: Coupon;
  /**
   * `memo` compares this by reference: a new object with equal numbers renders the tile again.
   */
  size: { width: number; height: number };
}

/** The wide tile of a leisure discount. */
export const OcioCard = memo(function OcioCard({ item, size }: OcioCardProps) {
  return (
    <View style={[styles.tile, size]}>
      <Cover picture={item.imagenPromocion} />
      <View style={styles.strip}>
        <Text.Heading
          size="m"
          strong
          color={Colors.general.neutral.white}
          numberOfLines={1}
          style={styles.name}
        >
          {item.nombrePromocion}
        </Text.Heading>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  tile: { justifyContent: 'flex-end', overflow: 'hidden', borderRadius: BorderRadius.border8 },
  strip: {
    paddingVertical: Spacer.spacer2,
    paddingHorizontal: Spacer.spacer12,
    backgroundColor: Colors.VL_GRADIENT_BLUE_END,
  },
  name: { textAlign: 'right' },
});
