import { useEffect, useState } from 'react';

import { Loader } from '@/Components/Atoms/Loader';
import { QrCode } from '@/Components/Atoms/QrCode';
import { neighbours } from '@/Components/neighbours';

const RENEWED_EVERY_MS = 900_000;

/** The member's QR code: a fresh one when it appears, and again while it stays. */
export function MemberCode({ member }: { member: number }) {
  const { generatePartnerQR, isLoadingPartnerQR, QRPartner } = neighbours.useQR();
  const [isRenewal, setIsRenewal] = useState(false);

  useEffect(() => {
    generatePartnerQR(member);
    const timer = setInterval(() => {
      setIsRenewal(true);
      generatePartnerQR(member);
    }, RENEWED_EVERY_MS);
    return () => clearInterval(timer);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each member
  }, [member]);

  const { chain } = QRPartner;
  if (isLoadingPartnerQR && !(isRenewal && chain)) return <Loader visible size="small" />;
  return chain ? (
    <QrCode value={chain} size={144} accessibilityLabel="Código QR de socio/a" />
  ) : null;
}
