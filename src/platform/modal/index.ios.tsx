import { createContext, use, useLayoutEffect, useState } from 'react';
import { Modal as SystemModal, type ModalProps } from 'react-native';

import { hasCome, hasGone, leave, leaveScreen, type Place, want } from './order';

const Around = createContext<Place | undefined>(undefined);

/**
 * iOS shows no modal while another one comes or goes, nor two beside each other, and takes an inner
 * one's outer one away by halves. So each waits for its turn: `order` tells when it is.
 */
export function Modal({
  visible = true,
  animationType,
  onShow,
  onDismiss,
  children,
  ...props
}: ModalProps) {
  const outer = use(Around);
  const [isVisible, setVisible] = useState(false);
  const [hasAppeared, setAppeared] = useState(false);
  const [place] = useState<Place>(() => ({ outer, draw: setVisible }));

  useLayoutEffect(() => want(place, visible), [place, visible]);
  useLayoutEffect(() => () => leave(place), [place]);

  return (
    <SystemModal
      {...props}
      visible={isVisible}
      // Unmounted without a fade, an inner one is gone before its outer one is asked to go.
      animationType={isVisible && hasAppeared ? 'none' : animationType}
      onShow={event => {
        setAppeared(true);
        hasCome(place);
        onShow?.(event);
      }}
      onDismiss={() => {
        setAppeared(false);
        hasGone(place);
        onDismiss?.();
      }}
    >
      <Around value={place}>{children}</Around>
    </SystemModal>
  );
}

export const useOpenModal = () => undefined;

export const usePresentedScreen = (isPresented: boolean) =>
  useLayoutEffect(() => (isPresented ? leaveScreen : undefined), [isPresented]);
