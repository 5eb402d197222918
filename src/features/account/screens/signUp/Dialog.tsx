import { type ReactNode } from 'react';

import { FadingModal, ModalTemplate } from '@/Components/Organisms/Modal';

/** Stands over the screen until one of its buttons is pressed. */
export const Dialog = ({ visible, children }: { visible: boolean; children: ReactNode }) => (
  <FadingModal visible={visible}>
    <ModalTemplate hideClose>{children}</ModalTemplate>
  </FadingModal>
);
