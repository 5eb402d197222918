/*
 * Draws one row of the brand list: the logo on the brand's background, with a frame over it when
 * selected. The row holds no state and takes no presses; both belong to the list around it.
 */
import { memo } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { SvgDrawing } from '@/Components/Atoms/Svg';
import { BorderRadius } from '@/theme';

import { type BrandRow } from './brandRows';
import { SelectedBorder } from './SelectedBorder';

interface BrandItemProps {
  brand: BrandRow;
  selected: boolean;
}

/**
 * The row objects are constants, so memo compares equal ones. When the choice moves from one brand
 * to another, only those two rows draw again.
 */
export const BrandItem = memo(function BrandItem({ brand, selected }: BrandItemProps) {
  return (
    <View style={[styles.row, { backgroundColor: brand.background }]}>
      <View style={styles.drawing}>
        <SvgDrawing xml={brand.xml} />
      </View>
      {selected && <SelectedBorder dizerev={brand.key === 'dizerev'} />}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    height: 96,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: Platform.OS === 'android' ? BorderRadius.border4 : BorderRadius.border2,
  },
  // Wider than the row, the drawing keeps its size and its centre stays in view.
  drawing: { flexShrink: 0, alignItems: 'center' },
});
