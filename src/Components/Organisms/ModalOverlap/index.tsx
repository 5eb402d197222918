import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

import { DialogTitle, useDialogName } from '@/Components/Atoms/dialog';
import { Icon } from '@/Components/Atoms/Icon';
import { type ModalData, useAppContextProvider } from '@/core/appContext';
import { AboveKeyboard } from '@/platform/keyboard';
import { WindowLayer } from '@/platform/windowLayer';
import { BorderRadius, Colors, Spacer } from '@/theme';

import { useIsDrawingHost } from './hosts';

/** Shows the modal that the app context holds. Of several hosts on screen, one draws it. */
export function ModalOverlap() {
  const { modalData, cleanModalData } = useAppContextProvider();
  const isDrawingHost = useIsDrawingHost();
  const isAskedToClose = isDrawingHost && !!modalData.handlerClose;

  const close = () => {
    // First, for `onClose` may open the next modal.
    cleanModalData();
    modalData.onClose?.();
  };
  const answerRequest = useEffectEvent(close);
  useEffect(() => {
    if (isAskedToClose) answerRequest();
  }, [isAskedToClose]);

  if (!isDrawingHost || !modalData.open || modalData.handlerClose) return null;
  return <Overlay {...modalData} close={close} />;
}

function Overlay({
  children,
  fullScreen,
  fixed,
  closeButton,
  testID,
  close,
}: ModalData & { close: () => void }) {
  const { titleId, name } = useDialogName();
  return (
    <WindowLayer {...name} onRequestClose={fixed && !closeButton ? undefined : close}>
      <Appearing>
        <AboveKeyboard>
          <View style={[styles.layer, !fullScreen && styles.aroundBox]}>
            <View
              testID={testID && `modal-wrapper-${testID}`}
              style={[styles.box, fullScreen ? styles.fullScreen : styles.rounded]}
            >
              {closeButton && (
                <Icon
                  iconName="close"
                  accessibilityLabel="Cerrar"
                  onPress={close}
                  style={styles.close}
                />
              )}
              <ScrollView
                bounces={false}
                keyboardShouldPersistTaps="handled"
                style={!fullScreen && styles.content}
                contentContainerStyle={styles.grow}
              >
                <DialogTitle value={titleId}>{children}</DialogTitle>
              </ScrollView>
            </View>
            <Pressable
              testID="modal-backdrop"
              accessible={false}
              tabIndex={-1}
              onPress={fixed ? undefined : close}
              style={styles.backdrop}
            />
          </View>
        </AboveKeyboard>
      </Appearing>
    </WindowLayer>
  );
}

const spring = { mass: 1, stiffness: 100, damping: 15, overshootClamping: true };

function Appearing({ children }: { children: ReactNode }) {
  const opacity = useSharedValue(0);
  useEffect(() => opacity.set(withSpring(1, spring)), [opacity]);
  const animated = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <Animated.View style={[styles.dimmed, animated]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  dimmed: { flex: 1, backgroundColor: Colors.general.shade.dark[3] },
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  aroundBox: { paddingHorizontal: Spacer.spacer32, paddingVertical: Spacer.spacer48 },
  box: {
    zIndex: 1,
    width: '100%',
    overflow: 'hidden',
    backgroundColor: Colors.general.neutral.white,
  },
  rounded: {
    minHeight: 100,
    maxWidth: 480,
    maxHeight: '100%',
    borderRadius: BorderRadius.border8,
  },
  fullScreen: { flex: 1 },
  content: { flexGrow: 0, flexShrink: 1 },
  grow: { flexGrow: 1 },
  close: { position: 'absolute', top: 16, right: 16, zIndex: 1 },
  backdrop: { ...StyleSheet.absoluteFill, cursor: 'auto' },
});
