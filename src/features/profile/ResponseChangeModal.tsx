/*
 * Shows a success notice with one button for as long as the caller says so; it keeps no state and
 * gives the dialog no close handler, so onPress has to end the visibility or leave the screen.
 */
import { Button } from '@/Components/Atoms/Button';
import { Dialog, Notice } from '@/Components/Organisms/Modal';
import { Colors } from '@/theme';

interface ResponseChangeModalProps {
  visible: boolean;
  title: string;
  description: string;
  buttonLabel: string;
  onPress: () => void;
}

/** Says that something has been saved. */
export const ResponseChangeModal = (props: ResponseChangeModalProps) => (
  <Dialog visible={props.visible}>
    <Notice
      icon="check-circle-fill"
      iconColor={Colors.general.success[0]}
      title={props.title}
      text={props.description}
    >
      <Button duduv label={props.buttonLabel} onPress={props.onPress} />
    </Notice>
  </Dialog>
);
