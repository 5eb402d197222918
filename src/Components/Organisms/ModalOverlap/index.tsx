/*
 * Draws the modal whose data lies in the app context, inside a TopLayer above the screens. Data
 * comes down from the context, and each close goes through one function that empties the context
 * and then tells the owner. A close can start here, by cross, backdrop or layer request, or from
 * outside by setting handlerClose in the data.
 */
import { useEffect, useEffectEvent } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { TopLayer } from '@/Components/Organisms/Modal/TopLayer';
import { type ModalData, useAppContextProvider } from '@/core/appContext';
import { AboveKeyboard } from '@/platform/keyboard';
import { BorderRadius, Colors, Spacer } from '@/theme';

import { useIsDrawingHost } from './hosts';

/** Shows the modal that the app context holds. Of several hosts on screen, one draws it. */
export function ModalOverlap() {
  const { modalData, cleanModalData } = useAppContextProvider();
  const isDrawingHost = useIsDrawingHost();
  // Only the drawing host answers, so onClose runs once however many hosts are mounted. As a
  // boolean it changes with the request itself, not with the identity of the handler.
  const isAskedToClose = isDrawingHost && !!modalData.handlerClose;

  // Works on the modalData of its own render, so onClose is still at hand after the context has
  // been emptied.
  const close = () => {
    // First, for `onClose` may open the next modal.
    cleanModalData();
    modalData.onClose?.();
  };
  // Reads the latest close without being a dependency. As a dependency, close would be new on each
  // render and could run the effect again for the same request.
  const answerRequest = useEffectEvent(close);
  useEffect(() => {
    if (isAskedToClose) answerRequest();
  }, [isAskedToClose]);

  // A pending request hides the overlay in this same render, before the effect has cleaned the
  // context.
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
  // A fixed modal without a cross ignores the layer's request; with a cross the request does the
  // same as the cross. The backdrop looks at fixed alone, so a fixed modal with a cross still
  // ignores presses beside it.
  return (
    <TopLayer onRequestClose={fixed && !closeButton ? undefined : close}>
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
              {children}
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
    </TopLayer>
  );
}

/**
 * The backdrop fills the layer and comes later in the tree, so the box needs its zIndex to stay
 * above it and receive presses. In a rounded box the content can shrink and scroll; grow lets
 * short content fill the height that the scroll area has.
 */
const styles = StyleSheet.create({
  layer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.general.shade.dark[3],
  },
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
