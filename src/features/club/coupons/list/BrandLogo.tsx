/*
 * Draws a brand's mark in a small rounded chip on the brand's own ground. An unlisted or absent
 * brand leaves the chip white and empty, at the same size.
 */
import { StyleSheet, View } from 'react-native';

import { BorderRadius, Colors } from '@/theme';

import { DIZEREV } from '../names';
import { brandLook } from '../brands';

/** The small chip of a coupon's brand. */
export function BrandLogo({ brand }: { brand?: string }) {
  const look = brandLook(brand);
  // This mark is fitted whole to the top of its oversized box, so what the chip cuts off lies at
  // the bottom.
  const isPlate = brand === DIZEREV;
  return (
    <View style={[styles.chip, look && { backgroundColor: look.ground }]}>
      {look && (
        <View style={isPlate ? styles.plate : styles.inside}>
          <look.Drawing
            width="100%"
            height="100%"
            preserveAspectRatio={isPlate ? 'xMidYMin meet' : undefined}
          />
        </View>
      )}
    </View>
  );
}

/**
 * Ordinary marks get 65 - 16 = 49 by 22 - 8 = 14. The plate measures 71.5 by 39.6, and the chip's
 * hidden overflow trims it to the rounded shape.
 */
const styles = StyleSheet.create({
  chip: {
    width: 65,
    height: 22,
    alignItems: 'center',
    overflow: 'hidden',
    borderRadius: BorderRadius.border16,
    backgroundColor: Colors.general.neutral.white,
  },
  inside: { width: '100%', height: '100%', paddingHorizontal: 8, paddingVertical: 4 },
  // Quenta's mark is a plate of its own, which reaches over the chip's edges.
  plate: { position: 'absolute', top: -2, left: '-5%', width: '110%', height: '180%' },
});
