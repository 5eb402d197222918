/*
 * Draws a panel at the foot of a dimmed screen and, where it is animated, moves it with one
 * `Animated.Value` that holds its distance from its place. The entrance starts by itself once the
 * sheet is both animated and visible; the exit runs only when the owner calls `closeWithAnimation`
 * through the ref. The sheet never unmounts itself, and `isVisible` hides nothing: it steers the
 * entrance, the back key and the focus. The cross and the backdrop only report a press, so closing
 * stays with the owner.
 */
import {
  type ReactNode,
  type Ref,
  use,
  useCallback,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { DialogTitle, usePanelDialog } from '@/Components/Atoms/dialog';
import { Icon } from '@/Components/Atoms/Icon';
import { delay } from '@/core/dates';
import { useBackKey } from '@/platform/backKey';
import { useFocusInside } from '@/platform/focus';
import { KeyboardScrollView } from '@/platform/keyboard';
import { BorderRadius, Colors, Spacer } from '@/theme';

const SLIDE_IN_MS = 300;
const SLIDE_OUT_MS = 100;
/**
 * The largest share of the window that a sheet may take: in a window 800 high that is 728 on iOS
 * and 752 elsewhere.
 */
const HIGHEST = Platform.OS === 'ios' ? 0.91 : 0.94;

export interface BottomSheetTemplateHandle {
  /** Slides the sheet out, where it is animated, and then calls back. */
  closeWithAnimation: (callback?: () => void) => Promise<void>;
}

export interface BottomSheetTemplateProps {
  children?: ReactNode;
  /** The sheet's name, where its content has no title. */
  label?: string;
  /** Gives the sheet a close cross. */
  onClosePress?: () => void;
  /** A press beside the sheet. */
  onPressOverlay?: () => void;
  /** A fixed height; otherwise the sheet is as tall as its content. */
  height?: number;
  /**
   * Without it the sheet stands in its place from the first render, and `closeWithAnimation` calls
   * back without waiting.
   */
  animated?: boolean;
  /**
   * Left out, it counts as visible for the back key and the focus but not for the entrance, so an
   * animated sheet needs an explicit `true` to slide into view.
   */
  isVisible?: boolean;
  mainStyle?: StyleProp<ViewStyle>;
  overlayStyle?: StyleProp<ViewStyle>;
  closeButtonStyle?: StyleProp<ViewStyle>;
  /** A close control of the caller's own, where there is no `onClosePress`. */
  renderClose?: () => ReactNode;
  /**
   * When `false`, content taller than the sheet is cut off unless it scrolls by itself.
   */
  withScrollView?: boolean;
  ref?: Ref<BottomSheetTemplateHandle>;
}

/** A sheet at the foot of a dimmed screen. */
export function BottomSheetTemplate({
  children,
  label,
  onClosePress,
  onPressOverlay,
  height,
  animated,
  isVisible,
  mainStyle,
  overlayStyle,
  closeButtonStyle,
  renderClose,
  withScrollView = true,
  ref,
}: BottomSheetTemplateProps) {
  const { height: windowHeight } = useWindowDimensions();
  // Read from the context because the library's hook throws where there is no provider; here the
  // inset is then 0.
  const bottomInset = use(SafeAreaInsetsContext)?.bottom ?? 0;
  const sheet = useRef<View>(null);
  const { titleId, dialog } = usePanelDialog(label);
  const { slide, slideOut } = useSlide(windowHeight, !!animated && !!isVisible);

  useImperativeHandle(
    ref,
    () => ({
      // The callback waits for the end of the exit, so an owner can remove the sheet there without
      // cutting the movement short.
      closeWithAnimation: async callback => {
        if (animated) await slideOut();
        callback?.();
      },
    }),
    [animated, slideOut],
  );
  const isShown = isVisible !== false;
  // The cross's handler comes before the overlay's, and a hidden sheet hands over no handler at
  // all.
  useBackKey(isShown ? (onClosePress ?? onPressOverlay) : undefined);
  useFocusInside(sheet, isShown);

  const content = (
    <View style={[height !== undefined && styles.filling, mainStyle]}>
      <DialogTitle value={titleId}>{children}</DialogTitle>
      {Platform.OS !== 'ios' && <View style={styles.gap} />}
    </View>
  );
  // Without a fixed height the area follows its content and shrinks once the sheet meets
  // `maxHeight`, which leaves the scroll view something to scroll.
  const area = height === undefined ? styles.shrinking : styles.filling;

  return (
    <View style={[styles.overlay, overlayStyle]}>
      <Animated.View
        ref={sheet}
        {...dialog}
        accessibilityViewIsModal
        style={[
          styles.sheet,
          { height, maxHeight: windowHeight * HIGHEST, paddingBottom: bottomInset },
          animated && { transform: [{ translateY: slide }] },
        ]}
      >
        {!onClosePress && renderClose?.()}
        {onClosePress && (
          <>
            <Icon
              iconName="close"
              accessibilityLabel="Cerrar"
              onPress={onClosePress}
              style={[styles.close, closeButtonStyle]}
            />
            <View style={styles.underClose} />
          </>
        )}
        {withScrollView ? (
          <KeyboardScrollView bounces={false} style={area} contentContainerStyle={styles.grow}>
            {content}
          </KeyboardScrollView>
        ) : (
          <View style={area}>{content}</View>
        )}
      </Animated.View>
      <Pressable
        testID="bottom-sheet-backdrop"
        accessible={false}
        tabIndex={-1}
        onPress={onPressOverlay}
        style={styles.backdrop}
      />
    </View>
  );
}

/** How far an animated sheet is pushed down from its place. */
function useSlide(windowHeight: number, isSlidIn: boolean) {
  const isStill = useReducedMotion();
  // Starts a whole window below its place, so an animated sheet isn't seen before its entrance
  // begins.
  const [slide] = useState(() => new Animated.Value(windowHeight));

  // The promise also resolves when another movement interrupts this one, since `start` calls back
  // in both cases; a waiting close can't hang on it.
  const slideTo = useCallback(
    (toValue: number, duration: number) =>
      new Promise<void>(resolve => {
        const timing = { toValue, duration: isStill ? 0 : duration, useNativeDriver: false };
        Animated.timing(slide, timing).start(() => resolve());
      }),
    [isStill, slide],
  );

  // As an effect event it reads the latest window height without making the effect depend on it,
  // so turning the device doesn't replay the entrance.
  const slideIn = useEffectEvent(() => {
    // Puts the sheet back below the screen, as an earlier showing may have left it at 0.
    slide.setValue(windowHeight);
    void slideTo(0, SLIDE_IN_MS);
  });
  useEffect(() => {
    if (isSlidIn) slideIn();
  }, [isSlidIn]);

  const slideOut = useCallback(
    // A sheet that doesn't move takes its time, too: a browser's step back has to end before its screen goes.
    () => (isStill ? delay(SLIDE_OUT_MS) : slideTo(windowHeight, SLIDE_OUT_MS)),
    [isStill, slideTo, windowHeight],
  );
  return { slide, slideOut };
}

/**
 * The backdrop comes after the sheet and covers the whole overlay; the sheet's `zIndex` keeps it
 * on top, so presses on it don't land on the backdrop.
 */
const styles = StyleSheet.create({
  overlay: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    backgroundColor: Colors.general.shade.dark[3],
  },
  sheet: {
    zIndex: 1,
    width: '100%',
    maxWidth: 600,
    overflow: 'hidden',
    borderTopLeftRadius: BorderRadius.border24,
    borderTopRightRadius: BorderRadius.border24,
    backgroundColor: Colors.general.neutral.white,
    boxShadow: '0 0.75px 2px #0000003D',
  },
  close: { position: 'absolute', top: 16, right: 16, zIndex: 999 },
  underClose: { height: Spacer.spacer32 },
  shrinking: { flexGrow: 0, flexShrink: 1 },
  filling: { flex: 1 },
  grow: { flexGrow: 1 },
  gap: { height: Spacer.spacer24 },
  backdrop: { ...StyleSheet.absoluteFill, cursor: 'auto' },
});
