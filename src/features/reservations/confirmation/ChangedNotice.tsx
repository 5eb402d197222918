/*
 * Opens a modal on mount if the route carries dataPrevious, then rewrites the route's params so
 * that the flag is spent.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import { Button } from '@/Components/Atoms/Button';
import { AppModal, type AppModalHandle, Notice } from '@/Components/Organisms/Modal';
import { useNavigation, useRoute } from '@/core/navigation';
import { Colors } from '@/theme';

/** Says once that the booking has been changed; from then on its address alone brings it back. */
export function ChangedNotice({ code }: { code: string }) {
  const navigation = useNavigation();
  const { params } = useRoute<'RESERVE_CONFIRMATION'>();
  const notice = useRef<AppModalHandle>(null);
  // As an effect event it reads the current params and navigation without making them
  // dependencies, so the effect can keep an empty list and run on mount alone.
  const open = useEffectEvent(() => {
    if (params?.dataPrevious === true) notice.current?.open();
    // Runs whether or not the notice opened: code is written into the route and dataPrevious is
    // cleared. If the flag stayed, mounting again would show the notice again.
    navigation.setParams({ code, dataPrevious: undefined });
  });
  useEffect(() => open(), []);
  return (
    <AppModal ref={notice} hideClose onRequestClose={() => notice.current?.close()}>
      <Notice
        icon="check-circle-fill"
        iconColor={Colors.general.success[0]}
        iconSize={48}
        title="Tu reserva ha sido modificada"
      >
        <Button mode="outlined" label="Aceptar" onPress={() => notice.current?.close()} />
      </Notice>
    </AppModal>
  );
}
