/*
 * Shows a short text beside whatever it wraps once that is pressed. The press flips `visible` and
 * measures the wrapped element in the window; the modal then mounts, the tooltip reports its own
 * size through `onLayout`, and `placeTooltip` turns both measurements, the window size and the
 * wanted side into a position. Before a first size is known, the tooltip is laid out with opacity
 * 0, so it isn't seen at a wrong place.
 */
import { type ReactNode, useRef, useState } from 'react';
import {
  Pressable as Backdrop,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { Pressable } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { FadingModal } from '@/Components/Organisms/Modal/FadingModal';
import { BorderRadius, Colors, Spacer } from '@/theme';

import { type Box, type Placement, placeTooltip } from './place';

export interface TooltipAppProps {
  /** What a press shows the tooltip of. */
  children: ReactNode;
  info: string;
  placement?: Placement;
  /** Of the box that holds the text. */
  contentStyle?: StyleProp<ViewStyle>;
  /** Of the tooltip around that box. */
  tooltipStyle?: StyleProp<ViewStyle>;
  /** Of the layer behind the tooltip. */
  backgroundColor?: string;
}

const nowhere: Box = { x: 0, y: 0, width: 0, height: 0 };

export function TooltipApp({
  children,
  info,
  placement = 'bottom',
  contentStyle,
  tooltipStyle,
  backgroundColor = Colors.general.neutral.transparent,
}: TooltipAppProps) {
  // A rotation or resize renders again with new numbers: the text box takes 48 % of the width
  // (187.2 of 390) and the position is worked out anew.
  const screen = useWindowDimensions();
  const anchor = useRef<View>(null);
  const [visible, setVisible] = useState(false);
  // Holds the last measurement, which is replaced after each toggle because the element may have
  // scrolled since.
  const [element, setElement] = useState(nowhere);
  // Outlives a closing, so a later opening starts from the previous size until `onLayout` reports
  // again.
  const [size, setSize] = useState<{ width: number; height: number }>();

  // Also run by the backdrop and by the modal's close request. The measurement comes through a
  // callback, so the tooltip can render once with the earlier `element` before it moves.
  const toggle = () => {
    setVisible(shown => !shown);
    anchor.current?.measureInWindow((x, y, width, height) => setElement({ x, y, width, height }));
  };

  return (
    <>
      <Pressable
        ref={anchor}
        aria-expanded={visible}
        hitSlop={10}
        onPress={toggle}
        style={styles.anchor}
      >
        {children}
      </Pressable>
      {visible && (
        <FadingModal label="Información" animationType="none" onRequestClose={toggle}>
          <Backdrop
            accessibilityRole="button"
            accessibilityLabel="Cerrar"
            testID="tooltip-backdrop"
            onPress={toggle}
            style={[StyleSheet.absoluteFill, { backgroundColor }]}
          />
          <View
            pointerEvents="none"
            accessibilityLiveRegion="polite"
            onLayout={({ nativeEvent: { layout } }) => setSize(layout)}
            style={[
              styles.tooltip,
              size ? placeTooltip(element, size, screen, placement) : styles.unplaced,
              tooltipStyle,
            ]}
          >
            <View style={[styles.content, { width: screen.width * 0.48 }, contentStyle]}>
              <Text.Body size="xs" color={Colors.general.neutral.white}>
                {info}
              </Text.Body>
            </View>
          </View>
        </FadingModal>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  anchor: { flexGrow: 0 },
  tooltip: { position: 'absolute' },
  unplaced: { opacity: 0 },
  content: {
    padding: Spacer.spacer8,
    borderRadius: BorderRadius.border4,
    backgroundColor: Colors.general.neutral[600],
  },
});
