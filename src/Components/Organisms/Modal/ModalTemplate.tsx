import { type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { KeyboardScrollView } from '@/platform/keyboard';
import { BorderRadius, Colors, Spacer } from '@/theme';

export interface ModalTemplateProps {
  children?: ReactNode;
  onClosePress?: () => void;
  /** No close cross. */
  hideClose?: boolean;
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
    <View accessibilityViewIsModal style={[styles.card, contentStyle]}>
      {!hideClose && (
        <Icon
          iconName="close"
          accessibilityLabel="Cerrar"
          onPress={onClosePress}
          style={styles.close}
        />
      )}
      <KeyboardScrollView bounces={false} style={styles.content}>
        {children}
      </KeyboardScrollView>
    </View>
  </View>
);

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Spacer.spacer32 - Spacer.spacer2,
    paddingVertical: Spacer.spacer48,
    backgroundColor: Colors.general.shade.dark[3],
  },
  card: {
    width: '100%',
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
