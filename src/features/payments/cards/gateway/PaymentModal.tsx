import { useRef } from 'react';

import { Button } from '@/Components/Atoms/Button';
import { Dialog, Notice } from '@/Components/Organisms/Modal';

export interface PaymentModalProps {
  visible?: boolean;
  icon?: { name: string; fill?: string };
  heading?: string;
  description?: string;
  /** What the button and the close cross do, once. */
  onButtonPress: () => void;
}

/** The message box of the screens that take a payment. */
export const PaymentModal = ({ visible, ...message }: PaymentModalProps) =>
  visible ? <Message {...message} /> : null;

function Message({ icon, heading, description, onButtonPress }: PaymentModalProps) {
  const isClosed = useRef(false);
  const close = () => {
    if (isClosed.current) return;
    isClosed.current = true;
    onButtonPress();
  };
  return (
    <Dialog visible onClose={close}>
      <Notice icon={icon?.name} iconColor={icon?.fill} title={heading} text={description}>
        <Button duduv label="Entendido" onPress={close} />
      </Notice>
    </Dialog>
  );
}
