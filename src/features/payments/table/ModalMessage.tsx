import { AlertPopup } from '@/Components/Organisms/AlertPopup';
import { Dialog } from '@/Components/Organisms/Modal';

export interface ModalMessageData {
  title: string;
  msg: string;
  icon?: string;
  /** What the main button does, and the close cross. */
  handleBack: () => void;
  btnText?: string;
  /** A second button. */
  extra?: { title: string; onPress: () => void };
  /** Buttons in the colours of no brand. */
  duduv?: boolean;
}

interface ModalMessageProps {
  modalMessage?: ModalMessageData;
  isOpen: boolean;
  /** What the close cross does, where that is not what the main button does. */
  onClose?: () => void;
}

/** A message that has to be answered before anything else. */
export const ModalMessage = ({ modalMessage, isOpen, onClose }: ModalMessageProps) =>
  modalMessage ? (
    <Dialog visible={isOpen} onClose={onClose ?? modalMessage.handleBack}>
      <AlertPopup
        iconName={modalMessage.icon ?? 'info'}
        heading={modalMessage.title}
        description={modalMessage.msg}
        btnText={modalMessage.btnText}
        onPress={modalMessage.handleBack}
        extraButton={modalMessage.extra}
        duduv={modalMessage.duduv}
      />
    </Dialog>
  ) : null;
