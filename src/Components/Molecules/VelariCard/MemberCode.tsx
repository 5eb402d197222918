import { useEffect, useState } from 'react';

import { Link } from '@/Components/Atoms/Link';
import { Loader } from '@/Components/Atoms/Loader';
import { QrCode, RENEWED_EVERY_MS } from '@/Components/Atoms/QrCode';
import { neighbours } from '@/Components/neighbours';

/** The member's QR code: a fresh one when it appears, and again while it stays. */
export function MemberCode({ member }: { member: number }) {
  const { generatePartnerQR, isLoadingPartnerQR, QRPartner } = neighbours.useQR();
  const [requests, setRequests] = useState(0);

  useEffect(() => {
    const ask = () => {
      setRequests(count => count + 1);
      generatePartnerQR(member);
    };
    ask();
    const timer = setInterval(ask, RENEWED_EVERY_MS);
    return () => clearInterval(timer);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each member
  }, [member]);

  const { chain } = QRPartner;
  // The code of an earlier showing may have run out; one that is being renewed has not.
  const isRenewal = requests > 1 && !!chain;
  if (!requests || (isLoadingPartnerQR && !isRenewal)) return <Loader visible size="small" />;
  return chain ? (
    <QrCode value={chain} size={144} accessibilityLabel="Código QR de socio/a" />
  ) : (
    <Link label="Volver a intentar" onPress={() => generatePartnerQR(member)} />
  );
}
