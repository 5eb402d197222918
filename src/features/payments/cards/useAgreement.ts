import { type RefObject, useRef } from 'react';

import { type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';

/** Acts on a yes once its sheet has closed: what follows opens another screen. */
export function useAgreement(sheet: RefObject<BottomSheetHandle | null>, act: () => void) {
  const isAgreed = useRef(false);
  return {
    agree: () => {
      isAgreed.current = true;
      sheet.current?.close();
    },
    onClose: () => {
      if (!isAgreed.current) return;
      isAgreed.current = false;
      act();
    },
  };
}
