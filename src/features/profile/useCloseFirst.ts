import { type RefObject, useRef } from 'react';

import { type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { delay } from '@/core/dates';

/** iOS shows no dialog over a sheet that is going, and what follows can fail at once. */
const CLOSING = 500;

/** Closes a sheet, and goes on once it has gone. A second press meanwhile does nothing. */
export function useCloseFirst(sheet: RefObject<BottomSheetHandle | null>) {
  const isClosing = useRef(false);
  return async (then: () => void) => {
    if (isClosing.current) return;
    isClosing.current = true;
    sheet.current?.close();
    await delay(CLOSING);
    isClosing.current = false;
    then();
  };
}
