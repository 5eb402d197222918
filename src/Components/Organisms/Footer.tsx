/*
 * Draws the bar at the foot of a screen: a stepper, then up to two buttons, then a link, each part
 * present only when its prop is given. `KeyboardFoot` wraps the whole bar, and `onLayout` reports
 * from there, so a parent measures the padding too. The bottom padding depends on the safe area
 * and on whether the keyboard is showing.
 */
import { type ComponentProps } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/Components/Atoms/Button';
import { Link } from '@/Components/Atoms/Link';
import { View as Box } from '@/Components/Atoms/View';
import { Stepper } from '@/Components/Molecules/Stepper';
import { KeyboardFoot, useKeyboardVisible } from '@/platform/keyboard';
import { Colors, Spacer } from '@/theme';

/**
 * Leaves out `size`, `duduv` and `loading`, which the footer sets itself so that both buttons
 * match the bar.
 */
type FooterButton = Pick<
  ComponentProps<typeof Button>,
  'label' | 'onPress' | 'disabled' | 'mode' | 'iconLeft' | 'iconRight'
>;

interface FooterProps extends Pick<ViewProps, 'onLayout'> {
  primaryButton?: FooterButton;
  secondaryButton?: FooterButton;
  /** Without one the buttons are stacked with no space between them. */
  direction?: 'row' | 'column';
  link?: { label: string; onPress: () => void };
  stepper?: { length: number; step: number };
  /**
   * Reaches the primary button alone; the secondary one stays pressable meanwhile unless its own
   * `disabled` is set.
   */
  loading?: boolean;
  duduv?: boolean;
  shadow?: boolean;
  /**
   * Drops the white ground, so what lies behind the bar shows through.
   */
  translucent?: boolean;
}

export function Footer(props: FooterProps) {
  const { primaryButton, secondaryButton, direction, link, stepper, duduv } = props;
  const { bottom } = useSafeAreaInsets();
  const keyboardVisible = useKeyboardVisible();
  // The inset replaces the standard padding and isn't added to it. With an inset of 34 the padding
  // is 34 while the keyboard is hidden and `spacer24` while it shows; without an inset it is
  // `spacer24` in both cases.
  const paddingBottom = keyboardVisible || !bottom ? Spacer.spacer24 : bottom;
  // In a row each button's wrapper takes `flex: 1`, so two share the width equally and a single
  // one fills it.
  const row = direction === 'row';

  return (
    <KeyboardFoot onLayout={props.onLayout}>
      <Box
        barShadow={props.shadow}
        style={[styles.area, { paddingBottom }, !props.translucent && styles.white]}
        testID="footer"
      >
        {stepper && (
          <View style={styles.stepper}>
            <Stepper {...stepper} duduv={duduv} />
          </View>
        )}
        {(primaryButton || secondaryButton) && (
          <View style={[row && styles.row, direction && styles.apart]}>
            {primaryButton && (
              <View style={row && styles.half}>
                <Button size="fullWidth" {...primaryButton} duduv={duduv} loading={props.loading} />
              </View>
            )}
            {secondaryButton && (
              <View style={row && styles.half}>
                <Button
                  size="fullWidth"
                  {...secondaryButton}
                  mode={secondaryButton.mode ?? (duduv ? 'text' : 'outlined')}
                  duduv={duduv}
                />
              </View>
            )}
          </View>
        )}
        {link && (
          <View style={[styles.link, (primaryButton || secondaryButton) && styles.linkBelow]}>
            <Link {...link} />
          </View>
        )}
      </Box>
    </KeyboardFoot>
  );
}

const styles = StyleSheet.create({
  area: { paddingHorizontal: Spacer.spacer24, paddingTop: Spacer.spacer24 },
  white: { backgroundColor: Colors.general.neutral.white },
  stepper: { marginBottom: Spacer.spacer24 },
  // The main button comes first to a screen reader and stands on the right.
  row: { flexDirection: 'row-reverse' },
  apart: { gap: Spacer.spacer8 },
  half: { flex: 1 },
  link: { alignItems: 'center' },
  linkBelow: { marginTop: Spacer.spacer24 },
});
