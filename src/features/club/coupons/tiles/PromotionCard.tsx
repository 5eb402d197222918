/*
 * Draws a square coupon tile from three layers: the cover, the brand's logo at the top left and
 * the name at the bottom right. Their order is the drawing order, so the cover has to come first
 * or it would hide the other two.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { BorderRadius, Spacer } from '@/theme';

import type { Coupon } from '../types';
import { Cover } from './Cover';
import { PromotionLogo } from './PromotionLogo';
import { PromotionName } from './PromotionName';
import { StackPositioned } from './StackPositioned';

interface PromotionCardProps {
  item: Coupon;
  /** Of each side. */
  size: number;
}

/** The square tile of a coupon of the brands. */
export const PromotionCard = memo(function PromotionCard({ item, size }: PromotionCardProps) {
  return (
    <View style={[styles.tile, { width: size, height: size }]}>
      <StackPositioned>
        <Cover picture={item.imagenPromocion} />
        <View style={styles.logo}>
          <PromotionLogo brand={item.marca} />
        </View>
        <View style={styles.name}>
          <PromotionName brand={item.marca} name={item.nombrePromocion} />
        </View>
      </StackPositioned>
    </View>
  );
});

/**
 * Logo and name each get a box as large as the tile and differ only in alignment, so a long name
 * can't push the logo away.
 */
const corner = {
  width: '100%',
  height: '100%',
  paddingTop: Spacer.spacer8,
  paddingLeft: Spacer.spacer8,
} as const;
const styles = StyleSheet.create({
  tile: { overflow: 'hidden', borderRadius: BorderRadius.border8 },
  logo: { ...corner, alignItems: 'flex-start' },
  name: { ...corner, alignItems: 'flex-end', justifyContent: 'flex-end' },
});
