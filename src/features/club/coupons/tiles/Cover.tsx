/*
 * Stacks a placeholder icon, a shade that darkens it and the coupon's picture, each later layer
 * over the earlier ones. The picture's background is transparent, so the placeholder shows through
 * until something is drawn over it. An absent or empty `picture` becomes false, and
 * `StackPositioned` makes no layer for it.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { RemoteImage } from '@/Components/Molecules/RemoteImage';
import { BorderRadius, Colors } from '@/theme';

import { StackPositioned } from './StackPositioned';

/** A coupon's picture over the shaded placeholder, which stays when there is none. */
export const Cover = ({ picture }: { picture?: string }) => (
  <StackPositioned>
    <View style={styles.placeholder}>
      <Icon iconName="discounts" width={70} height={70} />
    </View>
    <View style={styles.shade} />
    {!!picture && <RemoteImage source={picture} style={styles.picture} testID="card-cover" />}
  </StackPositioned>
);

const full = { width: '100%', height: '100%' } as const;
const styles = StyleSheet.create({
  placeholder: {
    ...full,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.general.neutral[200],
  },
  shade: { ...full, backgroundColor: Colors.general.shade.dark[4] },
  picture: {
    ...full,
    borderRadius: BorderRadius.border8,
    backgroundColor: Colors.general.neutral.transparent,
  },
});
