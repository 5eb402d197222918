import { useIsFocused } from '@react-navigation/native';
import { type ReactNode } from 'react';

import { FadingModal, GeneralErrorTemplate, ModalTemplate } from '@/Components/Organisms/Modal';

interface DialogProps {
  visible: boolean;
  children: ReactNode;
}

/** Stands over its screen until one of its buttons is pressed; a screen further down shows none. */
export function Dialog({ visible, children }: DialogProps) {
  const isFocused = useIsFocused();
  return (
    <FadingModal visible={isFocused && visible}>
      <ModalTemplate hideClose>{children}</ModalTemplate>
    </FadingModal>
  );
}

/** The general error. */
export const ErrorDialog = ({ visible, onClose }: { visible: boolean; onClose: () => void }) => (
  <Dialog visible={visible}>
    <GeneralErrorTemplate onButtonPress={onClose} />
  </Dialog>
);
