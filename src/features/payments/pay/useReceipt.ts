import { useState } from 'react';

import { config } from '@/core/config';
import { waitHere } from '@/core/navigation';
import { openLink } from '@/platform/links';

import type { PosTicket } from '../ticketsRecords';

/** Opens a paid bill's receipt, which the restaurant writes a moment after the payment. */
export function useReceipt({ Ceco = '', IdTicket = '' }: PosTicket) {
  const [isMissing, setIsMissing] = useState(false);
  const address = `${config('AWS_S3_TICKETS')}/${encodeURIComponent(Ceco)}/${encodeURIComponent(IdTicket)}.pdf`;

  const download = async () => {
    const isAwaited = waitHere();
    try {
      const answer = await fetch(address, { method: 'HEAD' });
      if (!isAwaited()) return;
      if (answer.ok) await openLink(address);
      else setIsMissing(true);
    } catch {
      if (isAwaited()) setIsMissing(true);
    }
  };
  return { isMissing, download: () => void download(), close: () => setIsMissing(false) };
}
