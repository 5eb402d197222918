/*
 * Shows a list of actions that slides up from the bottom of the screen over a dark backdrop, with
 * a cancel row below them. The cancel row is appended to the caller's actions and drawn by the
 * same loop, so position alone tells the rows apart. Cancelling by the row, by the backdrop or by
 * the modal's own close request leads to the same callback.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/Components/Atoms/Pressable';
import { FadingModal } from '@/Components/Organisms/Modal/FadingModal';
import { Colors, fontFamilies, Spacer } from '@/theme';

export interface ActionItem {
  id: number | string;
  label: string;
  onPress: () => void;
}

interface ActionSheetProps {
  actionItems?: ActionItem[];
  visible?: boolean;
  /**
   * Gets the literal `false`, so an owner can pass its state setter for `visible` directly.
   */
  onCancel?: (visible: false) => void;
  actionTextColor?: string;
}

/** The sheet never hides itself: its owner sets `visible`. */
export function ActionSheet({
  actionItems = [],
  visible = false,
  onCancel,
  actionTextColor,
}: ActionSheetProps) {
  // The height that the system keeps for itself at the bottom edge. The sheet's margin is the
  // larger of this and `spacer24`: 34 gives 34, and 0 gives 24.
  const { bottom } = useSafeAreaInsets();
  const cancel = () => onCancel?.(false);
  // Cancel has to stay last, since the loop recognises it by its position.
  const items = [...actionItems, { id: '#cancel', label: 'Cancelar', onPress: cancel }];

  return (
    <FadingModal visible={visible} label="Opciones" animationType="slide" onRequestClose={cancel}>
      <View style={styles.layer}>
        <ScrollView
          bounces={false}
          style={[styles.options, { marginBottom: Math.max(Spacer.spacer24, bottom) }]}
        >
          {items.map(({ label, onPress }, position) => {
            // With three actions there are four rows: 0 has the rounded top, 2 the rounded bottom,
            // and 3 is cancel. A single action is both first and last and gets all four corners.
            // With no actions, cancel is row 0 and no row counts as last.
            const isCancel = position === items.length - 1;
            return (
              <Pressable
                key={position}
                dimmed={false}
                onPress={onPress}
                style={({ pressed }) => [
                  styles.option,
                  position === 0 && styles.first,
                  position === items.length - 2 && styles.last,
                  isCancel && styles.cancel,
                  pressed && styles.pressed,
                ]}
              >
                <Text
                  allowFontScaling={false}
                  style={[
                    styles.text,
                    actionTextColor !== undefined && { color: actionTextColor },
                    isCancel && styles.cancelText,
                  ]}
                >
                  {label}
                </Text>
              </Pressable>
            );
          })}
        </ScrollView>
        {/* After the options, so that a browser's focus starts at the first of them. */}
        <Pressable
          accessible={false}
          tabIndex={-1}
          aria-hidden
          onPress={cancel}
          style={styles.backdrop}
        />
      </View>
    </FadingModal>
  );
}

/**
 * Shared by the scroll area and the rows, so that their corners match.
 */
const radius = 12;

/**
 * The negative `zIndex` of `backdrop` puts it behind the options, although it is written after
 * them and would otherwise cover them and catch their presses.
 */
const styles = StyleSheet.create({
  layer: { flex: 1, justifyContent: 'flex-end', paddingTop: Spacer.spacer48 },
  backdrop: { ...StyleSheet.absoluteFill, zIndex: -1, backgroundColor: 'rgba(0,0,0,0.5)' },
  options: { flexGrow: 0, marginHorizontal: Spacer.spacer8, borderRadius: radius },
  option: {
    flexDirection: 'row',
    justifyContent: 'center',
    paddingVertical: Spacer.spacer16,
    paddingHorizontal: Spacer.spacer8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#DBDBDB',
    backgroundColor: Colors.general.neutral.white,
  },
  first: { borderTopLeftRadius: radius, borderTopRightRadius: radius },
  last: { borderBottomLeftRadius: radius, borderBottomRightRadius: radius },
  cancel: { marginTop: Spacer.spacer8, borderBottomWidth: 0, borderRadius: radius },
  pressed: { backgroundColor: '#f7f7f7' },
  text: {
    fontFamily: fontFamilies.body,
    fontSize: 16,
    color: 'rgb(0,98,255)',
    textAlign: 'center',
  },
  cancelText: { color: '#fa1616' },
});
