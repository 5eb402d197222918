import { useCallback, useEffect } from 'react';

import { RENEWED_EVERY_MS } from '@/Components/Atoms/QrCode';
import { loadOf } from '@/core/loading';
import { useAppSelector } from '@/core/store';
import { useProfile } from '@/features/account';

import { qrPromoIdSelector } from '../slice';
import { type Coupon } from '../types';
import { useQR } from '../useQR';

/** The code of the coupon on screen, renewed while it stays there; never another coupon's. */
export function useCouponQr({ numeroDeCupon }: Coupon) {
  const memberNumber = Number(useProfile().contact.partnerId);
  const { generatePromoQR, QRPromo, isLoadingPromoQr, errorQR } = useQR();
  const isOwn = useAppSelector(qrPromoIdSelector) === numeroDeCupon;

  const ask = useCallback(() => {
    if (memberNumber > 0) generatePromoQR(memberNumber, numeroDeCupon);
  }, [generatePromoQR, memberNumber, numeroDeCupon]);
  useEffect(() => {
    ask();
    const timer = setInterval(ask, RENEWED_EVERY_MS);
    return () => clearInterval(timer);
  }, [ask]);

  // Restaurants refuse a code that could not be renewed.
  const chain = isOwn && !errorQR ? QRPromo.chain || undefined : undefined;
  return { load: loadOf(isLoadingPromoQr || !isOwn, chain, errorQR), ask };
}
