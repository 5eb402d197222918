import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { AppModal, type AppModalHandle, GeneralErrorTemplate } from '@/Components/Organisms/Modal';

/** The general error, over the screen in front until it is read. */
export function ErrorDialog({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const modal = useRef<AppModalHandle>(null);
  // All account screens read the same error, those that lie further down too.
  const isShown = useIsFocused() && visible;
  useEffect(() => {
    if (isShown) modal.current?.open();
    else modal.current?.close();
  }, [isShown]);
  return (
    <AppModal ref={modal} hideClose>
      <GeneralErrorTemplate onButtonPress={onClose} />
    </AppModal>
  );
}
