import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { View } from '@/Components/Atoms/View';
import { UNREACHABLE_TEXT, UNREACHABLE_TITLE } from '@/Components/Organisms/GeneralErrorTemplate';
import { Modal, type ModalHandle } from '@/Components/Organisms/Modal';
import { navigate, navigationRef, SCREEN_NAMES } from '@/core/navigation';
import { useAppDispatch } from '@/core/store';
import { hideModal } from '@/core/utils';
import { Colors, Spacer } from '@/theme';

interface ModalErrorConectionProps {
  visible?: boolean;
  /** Confirming leaves the screen, where there is one to go back to. */
  canGoBack?: boolean;
  /** It then leaves for the home screen. */
  goBackHome?: boolean;
  /** After the dialog has been confirmed: time to take `visible` back. */
  onConfirm?: () => void;
}

let mounted = 0;
const shown = new Set<number>();

/** Tells that a back end was not reachable. Only its button closes it. */
export function ModalErrorConection({ visible, ...leaving }: ModalErrorConectionProps) {
  const [order] = useState(() => ++mounted);
  return visible ? <ErrorDialog order={order} {...leaving} /> : null;
}

function ErrorDialog({
  order,
  canGoBack,
  goBackHome,
  onConfirm,
}: Omit<ModalErrorConectionProps, 'visible'> & { order: number }) {
  const dispatch = useAppDispatch();
  const modal = useRef<ModalHandle>(null);

  useLayoutEffect(() => {
    shown.add(order);
    return () => void shown.delete(order);
  }, [order]);

  // A screen's own instance knows better than the app's where to go, and is the newer one.
  useEffect(() => {
    const { current } = modal;
    if (order === Math.max(...shown)) current?.open();
    return () => current?.close();
  }, [order]);

  const confirm = () => {
    dispatch(hideModal());
    if (canGoBack && navigationRef.isReady() && navigationRef.canGoBack()) {
      if (goBackHome) navigate(SCREEN_NAMES.HOME);
      else navigate(SCREEN_NAMES.GO_BACK);
    }
    modal.current?.close();
    onConfirm?.();
  };

  return (
    <Modal ref={modal} fixed>
      <View centerItems style={styles.box}>
        <Icon iconName="cloud-slash" fill={neutral[400]} width={75} height={75} />
        <Text.Heading size="s" strong level={1} style={styles.text}>
          {UNREACHABLE_TITLE}
        </Text.Heading>
        <Text.Body size="m" style={styles.text}>
          {UNREACHABLE_TEXT}
        </Text.Body>
        <View onPress={confirm} accessibilityRole="button" centerItems style={styles.button}>
          <Text.Body size="l" strong color={neutral.white}>
            Entendido
          </Text.Body>
        </View>
      </View>
    </Modal>
  );
}

const { neutral } = Colors.general;
const styles = StyleSheet.create({
  box: { padding: Spacer.spacer24, paddingTop: Spacer.spacer32 },
  text: { marginTop: Spacer.spacer16, textAlign: 'center' },
  button: {
    width: '100%',
    height: 44,
    marginTop: Spacer.spacer32,
    borderRadius: 2,
    backgroundColor: neutral[600],
  },
});
