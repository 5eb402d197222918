/*
 * Draws the square that tells who gives a coupon. The first match wins: the partner's logo, then a
 * neutral icon for leisure coupons, then the brand's drawing on its plate, and the same icon when
 * no brand is named.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Loader } from '@/Components/Atoms/Loader';
import { RemoteImage } from '@/Components/Molecules/RemoteImage';
import { Colors } from '@/theme';

import { DIZEREV, VELARI } from '../names';
import type { Coupon } from '../types';
import { brandLook } from '../brands';

const { neutral } = Colors.general;
/**
 * One element shared by the cases without a mark, including a partner logo that cannot be shown.
 */
const unknown = <Icon iconName="discounts" width={52} height={52} fill={neutral[400]} />;

/** Who gives the coupon: its partner, or else its brand. */
export function LogoTile({ coupon, isLeisure }: { coupon: Coupon; isLeisure: boolean }) {
  const { logo, marca } = coupon;
  if (logo) {
    return (
      <RemoteImage
        source={logo}
        contentFit="contain"
        style={[styles.tile, styles.framed]}
        placeholder={<Loader visible size="small" />}
        missing={unknown}
      />
    );
  }
  if (isLeisure) return <View style={styles.tile}>{unknown}</View>;

  const look = brandLook(marca);
  // DIZEREV takes its own colour here instead of the white ground that brandLook gives it for the
  // chip. An unlisted brand falls back to white.
  const backgroundColor =
    marca === DIZEREV ? Colors.dizerev.neutral[0] : (look?.ground ?? neutral.white);
  return (
    <View style={[styles.tile, styles.framed]}>
      {marca ? (
        <View style={[styles.brand, { backgroundColor, padding: marca === VELARI ? 5 : 4 }]}>
          {look && <look.Drawing width="100%" height="100%" />}
        </View>
      ) : (
        unknown
      )}
    </View>
  );
}

/**
 * The border counts within the 80, which leaves 72 for the plate. A padding of 4 then gives the
 * drawing 64, and VELARI's padding of 5 gives it 62.
 */
const styles = StyleSheet.create({
  tile: {
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: neutral[200],
  },
  framed: { borderWidth: 4, borderColor: neutral.white },
  brand: { width: '100%', height: '100%', overflow: 'hidden' },
});
