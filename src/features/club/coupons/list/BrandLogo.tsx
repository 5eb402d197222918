import { StyleSheet, View } from 'react-native';

import { BorderRadius, Colors } from '@/theme';

import { DIZEREV } from '../names';
import { brandLook } from '../brands';

/** The small chip of a coupon's brand. */
export function BrandLogo({ brand }: { brand?: string }) {
  const look = brandLook(brand);
  return (
    <View style={[styles.chip, look && { backgroundColor: look.ground }]}>
      {look && (
        // Quenta's mark is a plate of its own.
        <View style={[styles.inside, brand !== DIZEREV && styles.padded]}>
          <look.Drawing width="100%" height="100%" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    width: 65,
    height: 22,
    alignItems: 'center',
    overflow: 'hidden',
    borderRadius: BorderRadius.border16,
    backgroundColor: Colors.general.neutral.white,
  },
  inside: { width: '100%', height: '100%' },
  padded: { paddingHorizontal: 8, paddingVertical: 4 },
});
