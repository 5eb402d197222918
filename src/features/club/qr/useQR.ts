/*
 * Gives screens the two QR codes, of member card and coupon, with the actions that ask for them.
 * The actions return nothing: the outcome reaches the screen through the store selectors.
 */
import { useMemo } from 'react';

import { type AppDispatch, useAppDispatch, useAppSelector } from '@/core/store';
import { generatePartnerQrThunk, userSelectors } from '@/features/account';

import {
  errorQRSelector,
  generatepromoQRThunk,
  isLoadingPromoQRSelector,
  qrPromoSelector,
} from '../promotions';

const qrActions = (dispatch: AppDispatch) => ({
  generatePartnerQR: (memberNumber: number) => {
    dispatch(generatePartnerQrThunk(memberNumber));
  },
  generatePromoQR: (partnerId: number, promoId: string | number) => {
    dispatch(generatepromoQRThunk({ partnerId, promoId }));
  },
});

/** The codes that a restaurant scans. Whoever shows one asks for it, and again every 15 minutes. */
export function useQR() {
  const dispatch = useAppDispatch();
  // Keeps the same two functions while dispatch is the same, so effects can list them as
  // dependencies without running at every render. The object that the hook returns is new each
  // time.
  const actions = useMemo(() => qrActions(dispatch), [dispatch]);
  return {
    ...actions,
    isLoadingPartnerQR: useAppSelector(userSelectors.isLoadingPartnerQRSelector),
    isLoadingPromoQr: useAppSelector(isLoadingPromoQRSelector),
    QRPartner: useAppSelector(userSelectors.qrPartnerSelector),
    QRPromo: useAppSelector(qrPromoSelector),
    /** Of the coupon's code only. */
    errorQR: useAppSelector(errorQRSelector),
  };
}
