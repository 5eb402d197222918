import { type ReactNode } from 'react';

import { GeneralErrorTemplate } from '../GeneralErrorTemplate';
import { FadingModal } from './FadingModal';
import { ModalTemplate } from './ModalTemplate';

interface DialogProps {
  visible: boolean;
  /** Gives the dialog a close cross; the back key does the same. */
  onClose?: () => void;
  children: ReactNode;
}

/** Stands over its screen until one of its buttons is pressed. */
export const Dialog = ({ visible, onClose, children }: DialogProps) => (
  <FadingModal visible={visible} onRequestClose={onClose}>
    <ModalTemplate hideClose={!onClose} onClosePress={onClose}>
      {children}
    </ModalTemplate>
  </FadingModal>
);

/** The general error. */
export const ErrorDialog = ({ visible, onClose }: { visible: boolean; onClose: () => void }) => (
  <Dialog visible={visible}>
    <GeneralErrorTemplate onButtonPress={onClose} />
  </Dialog>
);
