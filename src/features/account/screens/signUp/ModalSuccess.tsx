/*
 * Congratulates the new member in a dialog whose visibility the caller decides; the entry is
 * handed on whole to the start buttons, so they act on the same state that the caller watches.
 */
import { Dialog, Notice } from '@/Components/Organisms/Modal';
import { Colors } from '@/theme';

import { StartButtons } from '../StartButtons';
import type { useFirstEntry } from '../useFirstEntry';

/** The new member is in. */
export const ModalSuccess = ({
  visible,
  entry,
}: {
  visible: boolean;
  entry: ReturnType<typeof useFirstEntry>;
}) => (
  <Dialog visible={visible}>
    <Notice
      icon="check-circle-fill"
      iconColor={Colors.general.success[0]}
      iconSize={100}
      title="¡Enhorabuena!"
      text="Tu cuenta en Velari ya está creada. ¡Descubre todo lo que tenemos para ti!"
    >
      <StartButtons {...entry} />
    </Notice>
  </Dialog>
);
