import { useCallback } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/store';

import { useMemberQR } from '../card';
import {
  errorQRSelector,
  generatepromoQRThunk,
  isLoadingPromoQRSelector,
  qrPromoSelector,
} from './slice';

/** The codes that a restaurant scans: the member's own and a coupon's. */
export function useQR() {
  const dispatch = useAppDispatch();
  return {
    ...useMemberQR(),
    generatePromoQR: useCallback(
      (partnerId: number, promoId: string | number) => {
        dispatch(generatepromoQRThunk({ partnerId, promoId }));
      },
      [dispatch],
    ),
    isLoadingPromoQr: useAppSelector(isLoadingPromoQRSelector),
    QRPromo: useAppSelector(qrPromoSelector),
    /** Of the coupon's code only. */
    errorQR: useAppSelector(errorQRSelector),
  };
}
