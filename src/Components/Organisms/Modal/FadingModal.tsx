import { type ModalProps } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

import { DialogTitle, useDialogName } from '@/Components/Atoms/dialog';
import { useIsInFront } from '@/core/navigation';
import { Modal } from '@/platform/modal';

interface FadingModalProps extends ModalProps {
  /** The dialog's name, where its content has no title. */
  label?: string;
}

/** The toolkit's see-through modal layer over the whole screen; one further down shows none. */
export function FadingModal({
  label,
  visible = true,
  animationType = 'fade',
  children,
  ...props
}: FadingModalProps) {
  const isInFront = useIsInFront();
  const isStill = useReducedMotion();
  const { titleId, name } = useDialogName(label);
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={visible && isInFront}
      animationType={isStill ? 'none' : animationType}
      {...name}
      {...props}
    >
      <DialogTitle value={titleId}>{children}</DialogTitle>
    </Modal>
  );
}
