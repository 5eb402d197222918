import { useEffect } from 'react';

import { RENEWED_EVERY_MS } from '@/Components/Atoms/QrCode';
import { useAppSelector } from '@/core/store';
import { useProfile } from '@/features/account';

import { type Coupon } from '../../promotions';
import { useQR } from '../../qr';

/**
 * The code of the coupon on screen, renewed while it stays there. Nothing for a coupon that has
 * none; never another coupon's.
 */
export function useCouponQr({ numeroDeCupon }: Coupon, hasCode: boolean) {
  const memberNumber = Number(useProfile().contact.partnerId);
  const { generatePromoQR, QRPromo, isLoadingPromoQr, errorQR } = useQR();
  const isOwn = useAppSelector(({ promotions }) => promotions.qrPromoId === numeroDeCupon);
  const isAsked = hasCode && memberNumber > 0;

  useEffect(() => {
    if (!isAsked) return;
    const ask = () => generatePromoQR(memberNumber, numeroDeCupon);
    ask();
    const timer = setInterval(ask, RENEWED_EVERY_MS);
    return () => clearInterval(timer);
  }, [generatePromoQR, isAsked, memberNumber, numeroDeCupon]);

  if (!isAsked) return undefined;
  if (!isOwn) return { loading: true, chain: '' };
  if (errorQR || (!isLoadingPromoQr && !QRPromo.chain)) return undefined;
  return { loading: isLoadingPromoQr, chain: QRPromo.chain };
}
