import { Notice } from '@/Components/Organisms/Modal';
import { Button } from '@/Components/Atoms/Button';
import { Text } from '@/Components/Atoms/Text';
import { Colors } from '@/theme';

/** The new password is in place. */
export const ModalPasswordChangeSucceded = ({ onButtonPress }: { onButtonPress: () => void }) => (
  <Notice
    icon="check-circle-fill"
    iconColor={Colors.general.success[0]}
    title="Has cambiado tu contraseña"
    text={
      <>
        ¡Enhorabuena! El cambio de contraseña se realizó correctamente. Ya puedes seguir disfrutando
        de <Text.Body strong>Velari</Text.Body>.
      </>
    }
  >
    <Button duduv label="Acceder" onPress={onButtonPress} />
  </Notice>
);
