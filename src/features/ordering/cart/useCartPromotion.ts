import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useTransition } from 'react';

import { useAppSelector, useAppStore } from '@/core/store';
import { type Coupon, type UsableCoupon } from '@/features/club';

import { useShoppingCart } from '../basket/useShoppingCart';

/** Keeps the order's coupon in step with its lines. */
export function useCartPromotion(coupons: UsableCoupon[], units: number) {
  const store = useAppStore();
  const isFocused = useIsFocused();
  const [isRenewing, startRenewing] = useTransition();
  const cart = useShoppingCart('applyPromo');
  const { promotion } = cart.applyPromo;
  const [discount] =
    useAppSelector(state => state.shoppingCart.data.orderEcommerce?.order_price_adjustments) ?? [];

  const check = (coupon: Coupon, type: string) => {
    const { numeroDeCupon: Codigo, descripcion: Descripcion } = coupon;
    return cart.validatePromo({ type, promo: coupon, Codigo, Descripcion });
  };

  /** Tells whether the order is free of it. */
  const drop = async () => {
    if (discount) return cart.deleteDiscountEcommerce(discount.price_adjustment_id);
    cart.setPromoApply();
    cart.clearTypePromoState();
    return true;
  };

  const counted = useRef(units);
  // The lines may have changed elsewhere: what the coupon takes off them is asked for anew.
  const renew = useEffectEvent(async () => {
    const { type, showPromo } = store.getState().shoppingCart.data.applyPromo;
    const isNew = type === 'validate' && showPromo;
    if (!discount || !promotion || isNew) return;
    counted.current = units;
    if (!(await drop())) return;
    const isTaken = (await check(promotion, 'update')) && (await cart.applyDiscountEcommerce());
    if (isTaken) cart.clearTypePromoState();
    else if (isTaken !== undefined) cart.setPromoApply();
  });
  useEffect(() => {
    if (isFocused) startRenewing(() => renew());
  }, [isFocused]);

  // A basket that was opened again knows only the coupon's number.
  const held = coupons.find(
    ({ numeroDeCupon }) => String(numeroDeCupon) === discount?.promotion_id,
  );
  const restore = useEffectEvent(() => {
    if (isFocused && held && !promotion && !isRenewing) cart.setPromoApply(held);
  });
  useEffect(() => restore(), [held, isFocused, isRenewing]);

  // One that has been used meanwhile, as for a table's bill, lowers no order any more.
  const isUsed = useAppSelector(
    ({ promotions: { isLoaded, promotionsList } }) =>
      !!discount &&
      !promotion &&
      isLoaded &&
      !promotionsList.promos.some(
        ({ numeroDeCupon }) => String(numeroDeCupon) === discount.promotion_id,
      ),
  );
  const giveUp = useEffectEvent(async () => {
    if (await drop()) cart.refusePromo();
  });
  useEffect(() => {
    if (isUsed && isFocused) startRenewing(() => giveUp());
  }, [isUsed, isFocused]);

  const recount = useEffectEvent(() => {
    if (counted.current !== units && promotion && !isRenewing) void drop();
    counted.current = units;
  });
  useEffect(() => recount(), [units]);

  return {
    promotion,
    isRenewing,
    drop,
    /** Whether the restaurant still takes the coupon, if there is one. */
    isStillValid: async () => !promotion || check(promotion, 'revalidate'),
  };
}
