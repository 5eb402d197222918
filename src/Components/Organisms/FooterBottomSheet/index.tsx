/*
 * Shows a panel that slides up and stands `footerHeight` above the bottom edge, leaving the bar
 * below it in view. The outer component only decides whether the panel is mounted; the inner one
 * holds the hooks, so focus and back key handling start when it opens and end when it closes. Long
 * content scrolls inside the panel.
 */
import { type ReactNode, use, useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, type View } from 'react-native';
import Animated, { SlideInDown, SlideOutDown } from 'react-native-reanimated';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { DialogTitle, useDialogName } from '@/Components/Atoms/dialog';
import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { useBackKey } from '@/platform/backKey';
import { useFocusInside } from '@/platform/focus';
import { BorderRadius, Colors, Spacer } from '@/theme';

export interface FooterBottomSheetProps {
  visible?: boolean;
  /** How far above the bottom of the screen the panel stands. */
  footerHeight?: number;
  /** Gives the panel a close cross. */
  onClose?: () => void;
  /**
   * Also drawn as the panel's level 1 heading, inside the scrolling part; an empty string draws
   * none.
   */
  title?: string;
  /** The panel's name, where neither `title` nor its content gives one. */
  label?: string;
  /** Leaves touches that start inside the panel to what lies behind it. */
  ignoreResponder?: boolean;
  children?: ReactNode;
}

/** A panel that slides up above the bottom bar. */
export const FooterBottomSheet = ({ visible, ...panel }: FooterBottomSheetProps) =>
  visible ? <Panel {...panel} /> : null;

/**
 * Unmounting is what starts `SlideOutDown`, so the parent has to stay mounted while `visible`
 * turns false, or the exit may not be seen.
 */
function Panel({
  footerHeight = 0,
  onClose,
  title,
  label,
  ignoreResponder,
  children,
}: Omit<FooterBottomSheetProps, 'visible'>) {
  const { height } = useWindowDimensions();
  // Read from the context directly because `useSafeAreaInsets` throws without a provider; here the
  // inset falls back to 0. It limits the height: on a screen of 800 with a top inset of 47 and a
  // footer of 100, the panel grows to at most 653.
  const topInset = use(SafeAreaInsetsContext)?.top ?? 0;
  const panel = useRef<View>(null);
  const { titleId, name } = useDialogName(label);
  useFocusInside(panel, true);
  useBackKey(onClose);

  return (
    <Animated.View
      ref={panel}
      role="dialog"
      {...name}
      entering={SlideInDown}
      exiting={SlideOutDown}
      onStartShouldSetResponder={() => !ignoreResponder}
      style={[styles.panel, { bottom: footerHeight, maxHeight: height - topInset - footerHeight }]}
    >
      {onClose && (
        <Icon iconName="close" accessibilityLabel="Cerrar" onPress={onClose} style={styles.close} />
      )}
      <ScrollView bounces={false} keyboardShouldPersistTaps="handled">
        <DialogTitle value={titleId}>
          {!!title && (
            <Text.Heading size="s" strong level={1} style={styles.title}>
              {title}
            </Text.Heading>
          )}
          {children}
        </DialogTitle>
      </ScrollView>
    </Animated.View>
  );
}

/**
 * The cross comes before the scroll view in the tree, so it needs its `zIndex` to stay above the
 * content that scrolls under it. `overflow` clips that content to the rounded corners.
 */
const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    zIndex: 998,
    width: '100%',
    overflow: 'hidden',
    borderTopLeftRadius: BorderRadius.border24,
    borderTopRightRadius: BorderRadius.border24,
    backgroundColor: Colors.general.neutral.white,
  },
  close: { position: 'absolute', top: 16, right: 16, zIndex: 999 },
  title: {
    paddingHorizontal: Spacer.spacer24,
    paddingTop: Spacer.spacer32,
    paddingBottom: Spacer.spacer16,
  },
});
