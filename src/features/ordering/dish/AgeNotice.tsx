/*
 * Shows the legal notice on alcohol with a button for either answer, and leaves it to the caller
 * to act on the answer and to take `visible` back.
 */
import { Button } from '@/Components/Atoms/Button';
import { FadingModal, ModalTemplate, Notice } from '@/Components/Organisms/Modal';
import { Colors } from '@/theme';

interface AgeNoticeProps {
  visible: boolean;
  onConfirm: () => void;
  onRefuse: () => void;
  /**
   * The modal's close request and the template's close press both end here; it is no answer,
   * neither yes nor no.
   */
  onClose: () => void;
}

/** Asks whether the buyer may have alcohol. */
export const AgeNotice = ({ visible, onConfirm, onRefuse, onClose }: AgeNoticeProps) => (
  <FadingModal visible={visible} label="Mayoría de edad" onRequestClose={onClose}>
    <ModalTemplate onClosePress={onClose}>
      <Notice
        icon="alert-triangle"
        iconSize={100}
        iconColor={Colors.general.warning[0]}
        text="Por ley, se prohibe la venta, adquisición, suministro y consumo de bebidas alcohólicas a menores de 18 años."
      >
        <Button label="Confirmo que soy mayor de edad" onPress={onConfirm} />
        <Button mode="outlined" label="Soy menor" onPress={onRefuse} />
      </Notice>
    </ModalTemplate>
  </FadingModal>
);
