/*
 * Finds the coupons that fit the brand and channel at hand, and previews or applies them on a
 * ticket. `usePromotions` brings the member's coupons, `useCouponBrand` the brand, and an effect
 * writes the matching ones to the store, from where they are read back. Uses of the hook in one
 * store thus share the last match. Ticket answers come both from the action's promise and through
 * the slices' selectors.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';

import { getThemeNameByAbbreviation } from '@/core/brands';
import { clock } from '@/core/clock';
import { type AppDispatch, useAppDispatch, useAppSelector, useAppStore } from '@/core/store';
import { useProfile, useUserSession } from '@/features/account';
import { type CurrentTicket, useTickets } from '@/features/payments';
import { useCustomTheme } from '@/theme';

import { promosPayGoSelector, setPromoPayGo } from '../slice';
import { usePromotions } from '../usePromotions';
import { getServicesDiscountPromoThunk, getServicesValidatePromoThunk } from './operations';
import type { TicketRequest } from './requests';
import {
  discountPromoSelectors,
  discountPromoSlice,
  validatePromoSelectors,
  validatePromoSlice,
} from './slices';
import { type CouponChannel, usableCoupons } from './usableCoupons';

/** The brand that coupons must be valid in; nothing until the open ticket has been read. */
function useCouponBrand(channel: CouponChannel, ofOrder?: string) {
  const { theme } = useCustomTheme();
  const { preTicketOnUnit } = useTickets();
  // Undefined means not read yet, while an object without a ticket means that there is none.
  // Without that difference a missing ticket would hold up the matching for good.
  const [open, setOpen] = useState<{ ticket?: CurrentTicket }>();
  useEffect(() => {
    // Keeps an answer that comes after unmounting from setting the state.
    let shown = true;
    void preTicketOnUnit().then(ticket => {
      if (shown) setOpen({ ticket });
    });
    return () => {
      shown = false;
    };
  }, [preTicketOnUnit]);
  if (channel === 'POS' && !open) return undefined;
  // At the POS the ticket alone decides and `ofOrder` is ignored. Elsewhere the order's brand goes
  // before the theme's.
  const line = channel === 'POS' ? open?.ticket?.brand : (ofOrder ?? theme?.brandTypeId);
  const name = getThemeNameByAbbreviation(line);
  return name === 'Default' ? 'Kiro' : name;
}

/**
 * Callers leave out `IdSocio`, which is added here. A failure reaches them as undefined, not as a
 * rejection; the slices' error flags tell that it happened.
 */
const ticketActions = (dispatch: AppDispatch, memberNumber: string) => ({
  // These give the answer, or nothing when there is none.
  getDicountPreview: (request: Omit<TicketRequest, 'IdSocio'>) =>
    dispatch(getServicesValidatePromoThunk({ ...request, IdSocio: memberNumber }))
      .unwrap()
      .catch(() => undefined),
  getDiscount: (request: Omit<TicketRequest, 'IdSocio'>) =>
    dispatch(getServicesDiscountPromoThunk({ ...request, IdSocio: memberNumber }))
      .unwrap()
      .catch(() => undefined),
  clearPreview: () => {
    dispatch(validatePromoSlice.actions.clearPreview());
  },
  clearPromoDiscount: () => {
    dispatch(discountPromoSlice.actions.clearPromo());
  },
  // Clears the preview's error as well as the discount's.
  clearErrorDiscount: () => {
    dispatch(validatePromoSlice.actions.clearError());
    dispatch(discountPromoSlice.actions.clearError());
  },
});

/**
 * Which of the member's coupons the order or ticket at hand accepts, and what they take off it. `brand`
 * is the code of the order's, where that is known.
 */
export function usePromos(channel: CouponChannel, brand?: string) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { isLoggedIn } = useUserSession();
  const memberNumber = String(useProfile().contact.partnerId);
  const { promotions, getPromotions, loading } = usePromotions();
  const themeName = useCouponBrand(channel, brand);

  useEffect(() => {
    // Read from the store when the effect runs, not through selectors: a match that comes out
    // empty then doesn't set off another request, and a second use of the hook sees the load that
    // the first has started.
    const { promosPayGo, isLoading } = store.getState().promotions;
    if (isLoggedIn && !isLoading && !promosPayGo.length) void getPromotions();
  }, [store, isLoggedIn, getPromotions]);

  // Runs when the coupons, the channel or the brand change. The passing of time doesn't run it, so
  // a caller must use `setPromotions` for that.
  const match = useCallback(() => {
    // Until the brand is known, the store keeps the list it had.
    if (!themeName) return;
    const circumstances = { channel, themeName, now: clock.now() };
    dispatch(setPromoPayGo(usableCoupons(promotions.promos, circumstances)));
  }, [dispatch, promotions.promos, channel, themeName]);
  useEffect(match, [match]);
  const usable = useAppSelector(promosPayGoSelector);

  return {
    ...useMemo(() => ticketActions(dispatch, memberNumber), [dispatch, memberNumber]),
    promotions: usable,
    havePromo: isLoggedIn && usable.length > 0,
    loadingPromo: loading,
    /** Matches again, for a time that has moved on. */
    setPromotions: match,
    previewPromo: useAppSelector(validatePromoSelectors.statusPromoSelector),
    previewPromoLoader: useAppSelector(validatePromoSelectors.promoLoaderSelector),
    previewError: useAppSelector(validatePromoSelectors.promoErrorSelector),
    discount: useAppSelector(discountPromoSelectors.discountPromoSelector),
    discountLoader: useAppSelector(discountPromoSelectors.promoLoaderSelector),
    discountError: useAppSelector(discountPromoSelectors.promoErrorSelector),
  };
}
