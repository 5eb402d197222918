import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';

import { FadingModal } from './FadingModal';
import { ModalTemplate } from './ModalTemplate';

export interface AppModalHandle {
  open: () => void;
  close: () => void;
  toggle: () => void;
  isOpen: boolean;
}

export interface AppModalProps {
  children?: ReactNode;
  /** The dialog's name, where its content has no title. */
  label?: string;
  /** No close cross, and the back key does nothing unless `onRequestClose` says otherwise. */
  hideClose?: boolean;
  /** After the guest has closed the dialog; closing it through the handle runs nothing. */
  onClose?: () => void;
  /** Once the dialog has gone from the screen. */
  onDismiss?: () => void;
  /** What the back key, or Escape in a browser, does; by default the same as the close cross. */
  onRequestClose?: () => void;
  ref?: Ref<AppModalHandle>;
}

export function AppModal({
  children,
  label,
  hideClose,
  onClose,
  onDismiss,
  onRequestClose,
  ref,
}: AppModalProps) {
  const [visible, setVisible] = useState(false);
  useImperativeHandle(ref, () => ({
    open: () => setVisible(true),
    close: () => setVisible(false),
    toggle: () => setVisible(shown => !shown),
    isOpen: visible,
  }));

  const close = () => {
    setVisible(false);
    onClose?.();
  };

  return (
    <FadingModal
      visible={visible}
      label={label}
      onDismiss={onDismiss}
      onRequestClose={onRequestClose ?? (hideClose ? undefined : close)}
    >
      <ModalTemplate hideClose={hideClose} onClosePress={close}>
        {children}
      </ModalTemplate>
    </FadingModal>
  );
}
