/*
 * Shows progress through a number of steps as one row, either numbered circles joined by lines or
 * dots that shrink in long rows. Stepper makes the positions from 1 to length and draws a Circle
 * or a Dot for each, with a line or gap after all but the last. A screen reader gets the row as a
 * single image with one label, not as separate parts.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { BorderRadius, Colors, type Theme, useThemeContext } from '@/theme';

const { general, club } = Colors;

interface StepperProps {
  length: number;
  /** The current step, counted from 1. */
  step: number;
  mode?: 'numbers' | 'bullets';
  /**
   * Puts fixed colours in place of the theme's, and wins over customTheme too.
   */
  duduv?: boolean;
  customTheme?: Theme;
  testID?: string;
}

export function Stepper({
  length,
  step,
  mode = 'numbers',
  duduv = false,
  customTheme,
  testID,
}: StepperProps) {
  const theme = useThemeContext();
  // The context gives the colours themselves, while a custom theme holds them under colors.
  const colors = customTheme?.colors ?? theme;
  const steps = Array.from({ length }, (_, i) => i + 1);

  // The label caps the step, so step 7 of 6 reads "Paso 6 de 6"; the circles then all show a
  // check, as every position lies before the step.
  return (
    <View
      accessible
      role="img"
      aria-label={`Paso ${Math.min(step, length)} de ${length}`}
      style={styles.row}
      testID={testID}
    >
      {mode === 'bullets'
        ? steps.map(position => (
            <Fragment key={position}>
              <Dot
                size={dotSize(position - 1, step, length)}
                color={position === step ? (duduv ? club.primary.blue : colors.primary) : undefined}
              />
              {position < length && <View style={styles.gap} />}
            </Fragment>
          ))
        : steps.map(position => (
            <Fragment key={position}>
              <Circle
                position={position}
                step={step}
                accent={duduv ? general.neutral[600] : colors.stepper}
              />
              {position < length && (
                <View
                  style={[
                    styles.line,
                    position < step && {
                      backgroundColor: duduv ? general.neutral[600] : colors.stepper,
                    },
                  ]}
                />
              )}
            </Fragment>
          ))}
    </View>
  );
}

/** In a long row the dots far from the current one shrink while it is near either end. */
export function dotSize(index: number, step: number, length: number) {
  if (length <= 5) return 8;
  // The index counts from 0 and the step from 1, so this is the distance from the dot after the
  // current one; the current dot itself is at 1.
  const distance = Math.abs(index - step);
  // Distances up to full keep size 8, the next two get 6 and 4, and those beyond get 0. For step 1
  // of 8 the distances 1 0 1 2 3 4 5 6 with full 1 give 8 8 8 6 4 0 0 0.
  const shrink = (full: number) => [8, 6, 4][Math.max(0, distance - full)] ?? 0;
  if (step === 1 || step === 2) return shrink(1);
  // The mirror of the case above: for step 7 of 8 the distances 7 6 5 4 3 2 1 0 with full 3 give 0
  // 0 4 6 8 8 8 8. In a row of 6, step 3 meets neither case and all dots stay at 8.
  if (step === length - 1 || step === length - 2) return shrink(3);
  return 8;
}

/**
 * A size of 0 gives false, which React draws as nothing. Without a colour the neutral one of the
 * style sheet stays.
 */
const Dot = ({ size, color }: { size: number; color?: string }) =>
  size > 0 && (
    <View
      style={[
        styles.dot,
        { width: size, height: size },
        color !== undefined && { backgroundColor: color },
      ]}
    />
  );

function Circle({ position, step, accent }: { position: number; step: number; accent: string }) {
  if (position < step) {
    return (
      <View style={[styles.circle, styles.done, { borderColor: accent }]}>
        <Icon iconName="check" width={12} height={12} fill={accent} />
      </View>
    );
  }
  // Steps already done have returned above with a check, so what is left is the current step,
  // filled with the accent, or one to come, in grey.
  const current = position === step;
  return (
    <View style={[styles.circle, current && { backgroundColor: accent }]}>
      <Text.Body
        size="s"
        strong={current}
        color={current ? general.neutral.white : general.neutral[500]}
        allowFontScaling={false}
      >
        {position}
      </Text.Body>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BorderRadius.border10,
    backgroundColor: general.neutral[300],
  },
  done: { borderWidth: 1, backgroundColor: general.neutral.white },
  line: { width: 16, height: 1, backgroundColor: general.neutral[300] },
  dot: { borderRadius: BorderRadius.border10, backgroundColor: general.neutral[400] },
  gap: { width: 10 },
});
