/*
 * Shows the toolkit's modal and reports it as open, with its close handler, for the browser's step
 * back.
 */
import { Modal as PageModal, type ModalProps } from 'react-native';

import { useOpenModal } from '../backKey/openModals';

export { useOpenModal };

export const usePresentedScreen = () => undefined;

export function Modal(props: ModalProps) {
  // Left out, visible counts as true, as it does for the modal itself.
  useOpenModal(props.visible !== false, props.onRequestClose as (() => void) | undefined);
  return <PageModal {...props} />;
}
