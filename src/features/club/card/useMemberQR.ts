import { useCallback } from 'react';

import { addServices, useAppDispatch, useAppSelector } from '@/core/store';
import { generatePartnerQrThunk, userSelectors } from '@/features/account';

import { QRService } from './service';

addServices({ qr: () => new QRService() });

/** The code on the member's card. Whoever shows it asks for it, and again every 15 minutes. */
export function useMemberQR() {
  const dispatch = useAppDispatch();
  return {
    generatePartnerQR: useCallback(
      (memberNumber: number) => {
        dispatch(generatePartnerQrThunk(memberNumber));
      },
      [dispatch],
    ),
    isLoadingPartnerQR: useAppSelector(userSelectors.isLoadingPartnerQRSelector),
    QRPartner: useAppSelector(userSelectors.qrPartnerSelector),
  };
}
