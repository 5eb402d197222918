/*
 * Draws the push button in one of two shapes: a floating button that holds a single icon, or a row
 * of icon, label and icon. buttonColors() supplies the colours for rest and press, the table of
 * sizes the measures, and box gathers what both shapes share. A button that is disabled or loading
 * keeps its place and still takes the tap, but does nothing with it. In the row shape, loading
 * also puts a loader in place of the content.
 */
import { useRef } from 'react';
import { type StyleProp, StyleSheet, View as RNView, type ViewStyle } from 'react-native';

import { useFocusKept } from '@/platform/focus';
import { Spacer, useThemeContext } from '@/theme';

import { Icon } from '../Icon';
import { Loader } from '../Loader';
import { touchSlop } from '../Pressable';
import { Text } from '../Text';
import { View } from '../View';
import { buttonColors, type ButtonMode } from './colors';

export type ButtonSize = 'fullWidth' | 'large' | 'medium' | 'small';

export interface ButtonProps {
  label?: string;
  onPress: () => void;
  mode?: ButtonMode;
  size?: ButtonSize;
  /** Neutral cross-brand colours; they win over the club's. */
  duduv?: boolean;
  /** The club's colours. */
  velari?: boolean;
  rounded?: boolean;
  disabled?: boolean;
  loading?: boolean;
  /** Contained buttons only. */
  shadow?: boolean;
  /** Medium font for a text button; the other modes always have it. */
  strong?: boolean;
  /** Regular font for a small button. */
  lightText?: boolean;
  iconLeft?: string;
  iconRight?: string;
  /** Makes a "fab" a floating button that holds only this icon. */
  iconFab?: string;
  /**
   * The least width of a row, ignored for "fullWidth", but the exact width of a floating button. 0
   * counts as not given.
   */
  width?: number;
  /**
   * Likewise the least height of a row and the exact one of a floating button.
   */
  height?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Spoken in place of the label. */
  accessibilityLabel?: string;
}

/**
 * floating is both width and height of a button that holds iconFab. Two sizes have none, so there
 * only the caller's width and height set it.
 */
const sizes = {
  fullWidth: { height: 44, icon: 24, floating: undefined },
  large: { height: 48, icon: 28, floating: 104 },
  medium: { height: 40, icon: 24, floating: undefined },
  small: { height: 32, icon: 20, floating: 56 },
} as const;

const ignore = () => undefined;

export function Button({
  label,
  onPress,
  mode = 'contained',
  size = 'fullWidth',
  duduv,
  velari,
  rounded,
  disabled,
  loading,
  shadow,
  strong,
  lightText,
  iconLeft,
  iconRight,
  iconFab,
  width,
  height,
  style,
  testID,
  accessibilityLabel = label,
}: ButtonProps) {
  const theme = useThemeContext();
  const control = useRef<RNView>(null);
  // Told of loading alone, not of disabled. It works on the ref that box hands to the View, so
  // both shapes must spread box.
  useFocusKept(control, !!loading);
  // Waiting looks and acts like disabled; only aria-busy tells the two apart.
  const inactive = disabled || loading;
  const colors = buttonColors({ mode, duduv, velari, inactive }, theme);
  const measures = sizes[size];

  // A colour that is missing for the press falls back on the one at rest, and a missing icon
  // colour on the text's colour of that moment. A contained white button with duduv goes from
  // black to white on a press, and its icon follows although no icon colour is given.
  const inks = (pressed: boolean) => {
    const text = (pressed && colors.labelPressed) || colors.label;
    return { text, icon: (pressed ? colors.iconPressed : colors.icon) ?? text };
  };
  const box = {
    ref: control,
    // It stays pressable while it is inactive, so that a tap does not fall through to what is behind.
    onPress: inactive ? ignore : onPress,
    'aria-disabled': inactive,
    'aria-busy': loading,
    accessibilityLabel,
    testID,
    style,
    backgroundColor: colors.ground,
    pressedColor: colors.groundPressed,
    centerItems: true,
  };

  // A "fab" without iconFab goes on to the row below and keeps only its colours and its large
  // corners.
  if (mode === 'fab' && iconFab) {
    // Side of the icon: 24 within the small button's 56, 40 within the large one's 104.
    const side = size === 'small' ? 24 : 40;
    return (
      <View
        {...box}
        shadow
        borderRadius={size === 'small' ? 'border16' : 'border24'}
        width={width || measures.floating}
        height={height || measures.floating}
      >
        {({ pressed }) => (
          <Icon iconName={iconFab} fill={inks(pressed).icon} width={side} height={side} />
        )}
      </View>
    );
  }

  // Rounded buttons have icons of 24 whatever their size.
  const iconSize = rounded ? 24 : measures.icon;
  // The row gets this as a minimum, so a label that wraps can make it taller. The touch margins
  // above and below are reckoned from it.
  const leastHeight = height || measures.height;
  // Icons alone leave a button narrow, too.
  const sideSlop = label ? 0 : touchSlop(32);
  // A fab's corners win over rounded; undefined leaves the choice to rounded.
  const radius = mode === 'fab' ? (size === 'small' ? 'border16' : 'border24') : undefined;
  return (
    <View
      {...box}
      alignSelfCenter
      shadow={shadow && mode === 'contained'}
      borderRadius={radius ?? (rounded ? 'border16' : 'border2')}
      borderWidth={colors.border ? 1 : 0}
      borderColor={colors.border}
      minWidth={size === 'fullWidth' ? '100%' : width || 32}
      minHeight={leastHeight}
      hitSlop={{
        top: touchSlop(leastHeight),
        bottom: touchSlop(leastHeight),
        left: sideSlop,
        right: sideSlop,
      }}
    >
      {({ pressed }) => {
        const { text, icon } = inks(pressed);
        // Only the content changes: the box around the loader keeps its least width and height,
        // its colours and its name.
        if (loading) return <Loader visible size="small" />;
        // Stands on both sides of the label, so a label without icons stays centred. An iconLeft
        // on its own gets no gap, which would push it off centre.
        const gap =
          label || iconRight ? (
            <RNView style={gaps[size === 'fullWidth' ? 'wide' : 'narrow']} />
          ) : null;
        const iconProps = { fill: icon, width: iconSize, height: iconSize };
        return (
          <RNView style={styles.row}>
            {iconLeft ? (
              <Icon {...iconProps} iconName={iconLeft} testID="icon-button-left" />
            ) : null}
            {gap}
            {label ? (
              <Label size={size} color={text} strong={mode !== 'text' || strong} light={lightText}>
                {label}
              </Label>
            ) : null}
            {gap}
            {iconRight ? (
              <Icon {...iconProps} iconName={iconRight} testID="icon-button-right" />
            ) : null}
          </RNView>
        );
      }}
    </View>
  );
}

interface LabelProps {
  size: ButtonSize;
  color: string;
  strong?: boolean;
  light?: boolean;
  children: string;
}

/**
 * The font grows with the size, and light counts for "small" only. There strong must come after
 * the spread, or the value in rest would undo what light does.
 */
function Label({ size, light, ...rest }: LabelProps) {
  if (size === 'large') return <Text.Heading size="s" style={styles.label} {...rest} />;
  if (size !== 'small') return <Text.Body size="l" style={styles.label} {...rest} />;
  return <Text.Body size="m" style={styles.label} {...rest} strong={rest.strong && !light} />;
}

/**
 * The row stretches over the button's full width, which is what the wide gap's 4% is taken of. A
 * long label shrinks and wraps, so the icons beside it keep their room.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'stretch',
  },
  label: { textAlign: 'center', flexShrink: 1 },
});

// A button as wide as its label has no width yet that a share could be taken of.
const gaps = StyleSheet.create({
  wide: { width: '4%' },
  narrow: { width: Spacer.spacer8 },
});
