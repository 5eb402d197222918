import { Dialog, Notice } from '@/Components/Organisms/Modal';
import { Button } from '@/Components/Atoms/Button';
import { Colors } from '@/theme';

/** The new member is in. */
export const ModalSuccess = ({ visible, onStart }: { visible: boolean; onStart: () => void }) => (
  <Dialog visible={visible}>
    <Notice
      icon="check-circle-fill"
      iconColor={Colors.general.success[0]}
      iconSize={100}
      title="¡Enhorabuena!"
      text="Tu cuenta en Velari ya está creada. ¡Descubre todo lo que tenemos para ti!"
    >
      <Button duduv label="Comenzar" onPress={onStart} />
    </Notice>
  </Dialog>
);
