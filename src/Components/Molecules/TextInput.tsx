/*
 * Draws a labelled text field with a frame, an optional leading icon, an action icon and a helper
 * or error text below. The native input sits inside a pressable frame, and both share one ref: a
 * press on the frame focuses the input, whose focus events set the state that thickens the frame.
 * Type "phone" adds a box with the prefix beside the frame, and "pin" leaves out the label,
 * placeholder and action. What is not taken out of the props here goes on to the native input.
 */
import { type Ref, useId, useImperativeHandle, useRef, useState } from 'react';
import {
  type BlurEvent,
  type FocusEvent,
  Platform,
  Pressable as FocusArea,
  type StyleProp,
  StyleSheet,
  TextInput as NativeTextInput,
  type TextInputProps as NativeTextInputProps,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { ICONS } from '@/artwork/icons';
import { Icon } from '@/Components/Atoms/Icon';
import { Pressable, touchSlop } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { BorderRadius, Colors, generalStyles, Spacer } from '@/theme';

const { neutral, danger } = Colors.general;

/**
 * The native style is left out because the look is put together here; a caller can style the outer
 * column through styleContainer.
 */
export interface TextInputProps extends Omit<NativeTextInputProps, 'style'> {
  ref?: Ref<NativeTextInput>;
  label?: string;
  /**
   * Adds an asterisk to the label and a spoken hint; it does not check that something was entered.
   */
  required?: boolean;
  helperText?: string;
  /**
   * Turns the frame and the helper text red and adds an alert icon to that text. The message
   * itself has to come in helperText; without it only the frame changes.
   */
  error?: boolean;
  disabled?: boolean;
  /**
   * Drawn before the text if the name is a known icon, and left out of a field of several lines.
   */
  icon?: string;
  actionIcon?: string;
  /** What pressing the action icon does, for a screen reader. */
  actionLabel?: string;
  onAction?: () => void;
  /** Keeps the action of a disabled field. */
  forceAction?: boolean;
  /**
   * Wins over the usual greys, so with it the icon keeps its colour when the action is disabled.
   */
  fillActionIcon?: string;
  /** "phone" stands behind a fixed +34; "pin" is a large code. */
  type?: 'normal' | 'phone' | 'pin';
  styleContainer?: StyleProp<ViewStyle>;
  /**
   * Meant for the usual text size and multiplied by the font scale: 100 becomes 150 at a scale of
   * 1.5.
   */
  inputMaxWidth?: number;
  alignContent?: 'center' | 'start' | 'end';
}

const alignments = { center: 'center', start: 'flex-start', end: 'flex-end' } as const;
/**
 * The icon props are plain strings, so this narrows them while rendering; a missing or unknown
 * name draws no icon.
 */
const isIcon = (name?: string): name is string => (ICONS as readonly string[]).includes(name ?? '');

export function TextInput({
  ref,
  label,
  required = false,
  placeholder,
  helperText,
  error = false,
  disabled = false,
  icon,
  actionIcon,
  actionLabel,
  onAction,
  forceAction = false,
  fillActionIcon,
  type = 'normal',
  multiline = false,
  numberOfLines = 2,
  styleContainer,
  inputMaxWidth,
  alignContent,
  onFocus,
  onBlur,
  ...field
}: TextInputProps) {
  const input = useRef<NativeTextInput>(null);
  // The frame needs the input as well, so it is kept in a ref of this component's own and the same
  // native object is handed to the caller. By the time this runs React has attached the inner ref,
  // and the input is rendered in every case, which is what the non-null assertion relies on.
  useImperativeHandle(ref, () => input.current!, []);
  const [focused, setFocused] = useState(false);
  // On the web this id ties the input to its helper text through aria-describedby, so it must be
  // the same in both places and differ from field to field.
  const helperId = useId();
  const { fontScale } = useWindowDimensions();

  const pin = type === 'pin';
  // Shared by the typed text and the leading icon, so that they grey out together.
  const color = disabled ? neutral[400] : neutral[600];
  // Decides both whether the action can be pressed and its default colour.
  const canAct = !disabled || forceAction;
  // The input's height is this times the font scale and the number of lines: 20 × 1.5 × 2 = 60 for
  // two lines at a scale of 1.5. The line height itself is given unscaled, as React Native scales
  // it with the text, which it does not do for a height.
  const lineHeight = pin ? 34 : 20;

  // Order matters in two places. Props set before the field spread, such as the label and hint,
  // can be replaced by the caller, while those after it cannot: editable follows disabled alone.
  // In the frame's styles later ones win, so focus changes the width and padding but leaves the
  // red border of an error. The frame is kept out of the tab order and the accessibility tree,
  // which leaves the input itself as the stop there, and pressing its padding still focuses the
  // input.
  return (
    <View
      style={[
        styles.column,
        alignContent && { alignItems: alignments[alignContent] },
        styleContainer,
      ]}
    >
      {!pin && !!label && (
        // The field carries the label itself.
        <View style={styles.label} aria-hidden importantForAccessibility="no-hide-descendants">
          <Text.Body size="m" color={neutral[500]}>
            {label}
            {required && <Text.Body color={danger[0]}>*</Text.Body>}
          </Text.Body>
        </View>
      )}
      <View style={[styles.line, type !== 'phone' && styles.centered]}>
        {type === 'phone' && (
          <View
            style={[
              styles.box,
              styles.prefix,
              focused && styles.focused,
              disabled && styles.disabledBox,
            ]}
          >
            <Text.Body size="m" color={neutral[400]}>
              +34
            </Text.Body>
          </View>
        )}
        <FocusArea
          accessible={false}
          tabIndex={-1}
          onPress={() => input.current?.focus()}
          hitSlop={Spacer.spacer4}
          style={[
            styles.box,
            pin && styles.pinBox,
            disabled && styles.disabledBox,
            { borderColor: error ? danger[0] : disabled ? neutral[400] : neutral[500] },
            focused && styles.focused,
            multiline && styles.top,
            type === 'phone' ? styles.besidePrefix : styles.fullWidth,
            { maxWidth: inputMaxWidth && inputMaxWidth * fontScale },
          ]}
        >
          {isIcon(icon) && !multiline && (
            <View style={styles.icon}>
              <Icon iconName={icon} fill={color} />
            </View>
          )}
          <NativeTextInput
            aria-label={label || placeholder || (pin ? 'Código' : undefined)}
            accessibilityHint={[required && 'Obligatorio', helperText].filter(Boolean).join('. ')}
            {...(Platform.OS === 'web' && {
              'aria-invalid': error,
              'aria-required': required,
              'aria-describedby': helperText ? helperId : undefined,
            })}
            {...field}
            ref={input}
            placeholder={pin ? '' : placeholder}
            placeholderTextColor={neutral[400]}
            editable={!disabled}
            multiline={multiline}
            numberOfLines={multiline ? numberOfLines : undefined}
            textAlignVertical={multiline ? 'top' : 'center'}
            onFocus={(event: FocusEvent) => {
              // Both focus handlers are taken out of the passed-on props, so the caller's own have
              // to be called here beside the state change; left in the spread, they would be
              // replaced by these.
              setFocused(true);
              onFocus?.(event);
            }}
            onBlur={(event: BlurEvent) => {
              onBlur?.(event);
              setFocused(false);
            }}
            style={[
              styles.input,
              pin && styles.pin,
              {
                color,
                lineHeight,
                height: lineHeight * fontScale * (multiline ? numberOfLines : 1),
              },
            ]}
          />
          {isIcon(actionIcon) && !pin && (
            <Pressable
              aria-label={actionLabel ?? label}
              disabled={!canAct}
              onPress={onAction}
              hitSlop={touchSlop(24)}
              style={styles.action}
              testID="text-input-action-icon"
            >
              <Icon
                iconName={actionIcon}
                fill={fillActionIcon ?? (canAct ? neutral[600] : neutral[400])}
              />
            </Pressable>
          )}
        </FocusArea>
      </View>
      {!!helperText && (
        <View
          id={helperId}
          aria-live={error ? 'polite' : 'off'}
          style={[styles.helper, pin && styles.centeredRow]}
        >
          {error && (
            <View style={styles.errorIcon}>
              <Icon iconName="alert-circle" width={16} height={16} fill={danger[0]} />
            </View>
          )}
          <Text.Body
            size="s"
            color={error ? danger[0] : neutral[500]}
            style={alignContent === 'center' ? styles.helperShrunk : styles.helperText}
          >
            {helperText}
          </Text.Body>
        </View>
      )}
    </View>
  );
}

/**
 * Several of these are laid over one another, so their order in the component counts: disabledBox
 * comes after pinBox and its background wins in a disabled code field, and pin comes after input
 * to replace its font size of 14 with 28. The minWidth of 0 lets the input shrink to the room
 * beside the icons, where a browser would otherwise hold it at its own default width.
 */
const styles = StyleSheet.create({
  column: { width: '100%' },
  label: {
    flexDirection: 'row',
    marginHorizontal: Spacer.spacer8,
    marginBottom: Spacer.spacer4,
  },
  line: { width: '100%', flexDirection: 'row', alignItems: 'center' },
  centered: { justifyContent: 'center' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: Spacer.spacer12,
    paddingRight: Spacer.spacer8,
    paddingVertical: Spacer.spacer8,
    borderWidth: 1,
    borderRadius: BorderRadius.border2,
    borderColor: neutral[400],
    backgroundColor: neutral.white,
  },
  // The frame grows inwards, so that the text stays in its place.
  focused: {
    borderWidth: 2,
    paddingLeft: Spacer.spacer12 - 1,
    paddingRight: Spacer.spacer8 - 1,
    paddingVertical: Spacer.spacer8 - 1,
  },
  pinBox: { borderRadius: BorderRadius.border8, backgroundColor: neutral[200] },
  disabledBox: { backgroundColor: neutral[100] },
  top: { alignItems: 'flex-start' },
  prefix: { minWidth: 54 },
  besidePrefix: { width: '82%', flexShrink: 1, marginLeft: Spacer.spacer8 },
  fullWidth: { flex: 1 },
  icon: { marginRight: Spacer.spacer8 },
  input: {
    ...StyleSheet.flatten(generalStyles),
    flex: 1,
    minWidth: 0,
    padding: 0,
    fontSize: 14,
    // The frame shows the focus.
    ...Platform.select({ web: { outlineStyle: 'none' } as object }),
  },
  pin: { fontSize: 28, letterSpacing: 4, textAlign: 'center' },
  // Taller than the line, which keeps its height when the icon comes and goes.
  action: { marginLeft: Spacer.spacer8, marginVertical: -2 },
  helper: { flexDirection: 'row', alignItems: 'flex-start', marginTop: Spacer.spacer4 },
  centeredRow: { justifyContent: 'center' },
  errorIcon: { marginLeft: Spacer.spacer8, marginRight: Spacer.spacer4 },
  helperText: { flex: 1 },
  helperShrunk: { flexShrink: 1 },
});
