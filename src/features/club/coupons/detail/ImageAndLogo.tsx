/*
 * Heads the coupon sheet with the promotion's picture, if it has one, then a row with the logo
 * tile and the member's level. The picture's presence decides the layout of that row: with it the
 * tile climbs over the picture's lower edge, without it the row must make room for the close
 * button.
 */
import { StyleSheet, View } from 'react-native';

import { Badge } from '@/Components/Atoms/Badge';
import { Icon } from '@/Components/Atoms/Icon';
import { Loader } from '@/Components/Atoms/Loader';
import { RemoteImage } from '@/Components/Molecules/RemoteImage';
import { useProfile } from '@/features/account';
import { BorderRadius, Colors, Spacer } from '@/theme';

import { OCIO_CATEGORY } from '../names';
import type { Coupon } from '../types';
import { LogoTile } from './LogoTile';

interface ImageAndLogoProps {
  coupon: Coupon;
  isLeisure: boolean;
}

/**
 * The badge depends on the coupon's own category, whereas the tile follows isLeisure, which the
 * sheet derives from the tab. The two can differ, so one cannot stand in for the other.
 */
export function ImageAndLogo({ coupon, isLeisure }: ImageAndLogoProps) {
  const { tierLevel } = useProfile().loyalty;
  const picture = coupon.imagenPromocion;
  return (
    <>
      {!!picture && (
        <RemoteImage
          source={picture}
          style={styles.picture}
          placeholder={<Loader visible size="medium" />}
          missing={
            <Icon
              iconName="picture-slash"
              width={52}
              height={52}
              fill={Colors.general.neutral[400]}
            />
          }
        />
      )}
      <View style={styles.row}>
        <View style={picture ? styles.overPicture : styles.alone}>
          <LogoTile coupon={coupon} isLeisure={isLeisure} />
        </View>
        {!!tierLevel && coupon.categoria !== OCIO_CATEGORY && (
          <View style={[styles.level, !picture && styles.besideClose]}>
            <Badge outlined label={tierLevel} />
          </View>
        )}
      </View>
    </>
  );
}

/**
 * Half of the 80 that LogoTile measures, so the tile sits half on the picture and half below it.
 * Change both together.
 */
const OVERLAP = 40;

/**
 * The picture's height follows from its width: 400 wide gives 400 / 1.6 = 250 high. besideClose
 * applies only without a picture, when the badge would otherwise lie under the 32 wide close
 * button in the same corner.
 */
const styles = StyleSheet.create({
  picture: {
    width: '100%',
    aspectRatio: 1.6,
    borderTopLeftRadius: BorderRadius.border24,
    borderTopRightRadius: BorderRadius.border24,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    paddingLeft: Spacer.spacer24,
    paddingRight: Spacer.spacer16,
  },
  overPicture: { marginTop: -OVERLAP },
  alone: { marginTop: Spacer.spacer24 },
  level: { marginTop: Spacer.spacer16 },
  besideClose: { marginRight: Spacer.spacer48 },
});
