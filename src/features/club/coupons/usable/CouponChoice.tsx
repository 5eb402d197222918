/*
 * Lists the coupons it is given as cards, under a heading that counts them. With `onChoose` the
 * list is a radio group and a press on a card hands its coupon to the caller; without it the cards
 * only lead to the coupon's detail. The choice isn't kept here: the caller holds it and passes it
 * back as `chosen`.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { formatMadridDay } from '@/core/dates/madridClock';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { Spacer } from '@/theme';

import { PARTNERS } from '../names';
import type { UsableCoupon } from '../types';
import { CuponCard } from './CuponCard';

interface CouponChoiceProps {
  coupons: UsableCoupon[];
  /** What people can do with them. */
  text: string;
  /**
   * Matched with the cards by `id`, so a copy of the coupon counts too. The id joins the
   * promotion's code and the place in the matched list, which tells two coupons of one promotion
   * apart, as P-0 and P-1.
   */
  chosen?: UsableCoupon;
  /** Without it they can only be looked at. */
  onChoose?: (coupon: UsableCoupon) => void;
}

/** The member's coupons that the order or ticket at hand accepts. */
export function CouponChoice({ coupons, text, chosen, onChoose }: CouponChoiceProps) {
  // The detail is opened by the coupon's number as text, 7 as "7", not by the `id` that marks the
  // chosen card.
  const navigation = useNavigation();
  return (
    <View style={styles.area}>
      <View>
        <Text.Body size="l" strong role="heading">
          {`Mis promociones (${coupons.length})`}
        </Text.Body>
        <Text.Body size="m">{text}</Text.Body>
      </View>
      <View
        role={onChoose ? 'radiogroup' : undefined}
        aria-label="Mis promociones"
        style={styles.coupons}
      >
        {coupons.map(coupon => (
          <CuponCard
            key={coupon.id}
            brand={coupon.brand}
            title={coupon.nombrePromocion}
            endDate={formatMadridDay(coupon.fechaHasta)}
            medal={coupon.categoria === PARTNERS && 'Partner'}
            active={coupon.id === chosen?.id}
            onChoose={onChoose && (() => onChoose(coupon))}
            onPress={() =>
              navigation.navigate(SCREEN_NAMES.PROMOTION_PAY_GO, {
                tabName: 'promos',
                id: String(coupon.numeroDeCupon),
              })
            }
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { gap: Spacer.spacer24 },
  coupons: { gap: Spacer.spacer12 },
});
