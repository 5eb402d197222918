/*
 * Checks whether a bill's receipt exists at the address built from its Ceco and IdTicket, and
 * opens it if so. One state value drives both the waiting button and the notice that it is
 * missing.
 */
import { useState } from 'react';

import { config } from '@/core/config';
import { isThere } from '@/core/http';
import { useWaitHere } from '@/core/navigation';
import { openLink } from '@/platform/links';

import type { PosTicket } from '../bills/records';

/** Opens a paid bill's receipt, which the restaurant writes a moment after the payment. */
export function useReceipt({ Ceco = '', IdTicket = '' }: PosTicket) {
  const waitHere = useWaitHere();
  const [state, setState] = useState<'idle' | 'asking' | 'missing'>('idle');
  // Encoding keeps a slash or similar character inside an identifier from changing the path.
  const address = `${config('AWS_S3_TICKETS')}/${encodeURIComponent(Ceco)}/${encodeURIComponent(IdTicket)}.pdf`;

  const download = async () => {
    const isAwaited = waitHere();
    setState('asking');
    const isWritten = await isThere(address);
    // Whoever has left the screen meanwhile gets neither a notice nor an opened link.
    if (!isAwaited()) return;
    setState(isWritten ? 'idle' : 'missing');
    if (isWritten) await openLink(address);
  };
  return {
    isAsking: state === 'asking',
    isMissing: state === 'missing',
    download: () => void download(),
    close: () => setState('idle'),
  };
}
