import { AlertPopup } from '@/Components/Organisms/AlertPopup';
import { Dialog } from '@/Components/Organisms/Modal';

export interface ModalMessageData {
  title: string;
  msg: string;
  icon?: string;
  /** What the close cross and the main button do. */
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
}

/** A message that has to be answered before anything else. */
export const ModalMessage = ({ modalMessage, isOpen }: ModalMessageProps) =>
  modalMessage ? (
    <Dialog visible={isOpen} onClose={modalMessage.handleBack}>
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
