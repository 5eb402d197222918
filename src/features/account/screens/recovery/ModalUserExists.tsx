import { Notice } from '@/Components/Organisms/Modal';
import { Button } from '@/Components/Atoms/Button';

interface ModalUserExistsProps {
  primaryButtonAction: () => void;
  secondaryButtonAction: () => void;
}

/** The address of a new sign-up already belongs to a member of a former club. */
export const ModalUserExists = ({
  primaryButtonAction,
  secondaryButtonAction,
}: ModalUserExistsProps) => (
  <Notice
    icon="mail"
    title="Ha ocurrido un error"
    text="El email que has indicado ya estaba inscrito en Club Kiro o Rorederivez."
  >
    <Button duduv label="Ingresar como socio/a" onPress={primaryButtonAction} />
    <Button
      duduv
      mode="outlined"
      label="Darme de alta con otro email"
      onPress={secondaryButtonAction}
    />
  </Notice>
);
