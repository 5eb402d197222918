import { Modal, type ModalProps } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

import { DialogTitle, useDialogName } from '@/Components/Atoms/dialog';

interface FadingModalProps extends ModalProps {
  /** The dialog's name, where its content has no title. */
  label?: string;
}

/** The toolkit's see-through modal layer over the whole screen. */
export function FadingModal({
  label,
  animationType = 'fade',
  children,
  ...props
}: FadingModalProps) {
  const isStill = useReducedMotion();
  const { titleId, name } = useDialogName(label);
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={isStill ? 'none' : animationType}
      {...name}
      {...props}
    >
      <DialogTitle value={titleId}>{children}</DialogTitle>
    </Modal>
  );
}
