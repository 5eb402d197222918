import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useAppSelector } from '@/core/store';

import { couponAtHand, linesAtHand } from '../basket/discount';
import { useShoppingCart } from '../basket/useShoppingCart';

/** Keeps the discount on show in step with the lines. An order doesn't rely on that: it asks for itself. */
export function useCartPromotion() {
  const isFocused = useIsFocused();
  const { applyPromo, renewDiscount } = useShoppingCart('applyPromo');
  const { promotion, chosenFor, isUnchecked } = applyPromo;
  const number = useAppSelector(couponAtHand);
  const lines = useAppSelector(linesAtHand);

  const renew = useEffectEvent(() => {
    if (lines !== chosenFor) void renewDiscount();
  });
  useEffect(() => {
    if (isFocused && lines && number !== undefined) renew();
  }, [isFocused, lines, number]);

  const hasCoupon = number !== undefined;
  return {
    hasCoupon,
    isUnchecked: hasCoupon && !!isUnchecked,
    /** The coupon whose discount the basket has. */
    promotion: String(promotion?.numeroDeCupon) === number ? promotion : undefined,
  };
}
