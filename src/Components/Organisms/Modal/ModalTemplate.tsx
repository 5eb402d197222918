/*
 * Lays out a dialog as nested boxes: a dimmed backdrop, an area that AboveKeyboard manages, a
 * centring row and the card with its cross and scrolling content. It has no state, and the
 * backdrop has no press handler, so closing is left to the cross and to the caller.
 */
import { type ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { AboveKeyboard } from '@/platform/keyboard';
import { BorderRadius, Colors, Spacer } from '@/theme';

export interface ModalTemplateProps {
  children?: ReactNode;
  /**
   * Without it the cross is still drawn, but a press has nothing to call.
   */
  onClosePress?: () => void;
  /** No close cross. */
  hideClose?: boolean;
  /**
   * Comes after the card's own style, so it wins where both set the same property.
   */
  contentStyle?: StyleProp<ViewStyle>;
}

/** A white card in the middle of a dimmed screen; content taller than the screen scrolls. */
export const ModalTemplate = ({
  children,
  onClosePress,
  hideClose,
  contentStyle,
}: ModalTemplateProps) => (
  <View style={styles.backdrop}>
    <AboveKeyboard>
      <View style={styles.around}>
        <View accessibilityViewIsModal style={[styles.card, contentStyle]}>
          {!hideClose && (
            <Icon
              iconName="close"
              accessibilityLabel="Cerrar"
              onPress={onClosePress}
              style={styles.close}
            />
          )}
          <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={styles.content}>
            {children}
          </ScrollView>
        </View>
      </View>
    </AboveKeyboard>
  </View>
);

/**
 * In the row, flex: 1 gives the card its width, up to 480, while its height follows the content up
 * to 100%. The content may shrink but not grow: short text makes a low card, and long text scrolls
 * where overflow would otherwise cut it off.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: Colors.general.shade.dark[3] },
  around: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: Spacer.spacer48,
  },
  card: {
    flex: 1,
    marginHorizontal: Spacer.spacer32 - Spacer.spacer2,
    maxWidth: 480,
    maxHeight: '100%',
    overflow: 'hidden',
    borderRadius: BorderRadius.border8,
    backgroundColor: Colors.general.neutral.white,
    boxShadow: '0 0.75px 2px #0000003D',
  },
  close: { alignSelf: 'flex-end', marginTop: Spacer.spacer24, marginRight: Spacer.spacer24 },
  content: { flexGrow: 0, flexShrink: 1 },
});
