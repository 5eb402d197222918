import { Dialog, Notice } from '@/Components/Organisms/Modal';
import { Button } from '@/Components/Atoms/Button';

interface ModalPasswordNeededProps {
  visible: boolean;
  onContinue: () => void;
}

/** The address is confirmed, but an earlier sign-up gave the account another password. */
export const ModalPasswordNeeded = ({ visible, onContinue }: ModalPasswordNeededProps) => (
  <Dialog visible={visible}>
    <Notice
      icon="lock"
      title="Crea una contraseña nueva"
      text="Tu email está confirmado, pero ya te habías dado de alta antes con otra contraseña. Elige una nueva para entrar en tu cuenta."
    >
      <Button duduv label="Continuar" onPress={onContinue} />
    </Notice>
  </Dialog>
);
