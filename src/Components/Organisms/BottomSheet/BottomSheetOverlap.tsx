import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppContextProvider } from '@/core/appContext';

import { BottomSheet, type BottomSheetHandle } from './BottomSheet';

/** Shows the sheet that the app context holds. */
export function BottomSheetOverlap() {
  const { bsData, cleanBSData } = useAppContextProvider();
  const { children, open, handlerClose, testID, beforeClose, onClose } = bsData;
  const sheet = useRef<BottomSheetHandle>(null);

  const follow = useEffectEvent(() => {
    if (open) sheet.current?.open();
    if (handlerClose) sheet.current?.close();
  });
  useEffect(() => follow(), [bsData]);

  const onDismiss = () => {
    // A sheet that the guest has closed leaves its data to whoever asked for it.
    if (!handlerClose) return;
    cleanBSData();
    onClose?.();
  };

  return (
    <BottomSheet ref={sheet} testID={testID} beforeClose={beforeClose} onDismiss={onDismiss}>
      {children}
    </BottomSheet>
  );
}
