import { Modal, type ModalProps } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

/** The toolkit's see-through modal layer over the whole screen. */
export function FadingModal(props: ModalProps) {
  const isStill = useReducedMotion();
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={isStill ? 'none' : 'fade'}
      {...props}
    />
  );
}
