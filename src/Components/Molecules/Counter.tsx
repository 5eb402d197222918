/*
 * Shows a number between a minus and a plus button. Each press stores the new count and then
 * reports it to the parent, and the limits work by disabling the button that would pass them.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Text } from '@/Components/Atoms/Text';
import { Spacer } from '@/theme';

import { useOwnCopy } from './useOwnCopy';

interface CounterProps {
  minValue?: number;
  /**
   * Without it there is no upper limit. A limit of 0 does count, because the plus button tests for
   * undefined and not for a falsy value.
   */
  maxValue?: number;
  initialValue?: number;
  onChange?: (count: number) => void;
}

export function Counter({ minValue = 0, maxValue, initialValue, onChange }: CounterProps) {
  // A missing initial value, or 0, starts the count at minValue.
  const [count, setCount] = useOwnCopy(initialValue || minValue);

  // Checks no limits itself. With limits 0 and 10, minus is disabled at 0 and plus at 10, so next
  // stays between them.
  const change = (next: number) => {
    setCount(next);
    onChange?.(next);
  };

  return (
    <View style={styles.row} testID="container-view">
      <Button
        mode="outlined"
        size="small"
        iconLeft="minus"
        accessibilityLabel="Quitar uno"
        disabled={count <= minValue}
        onPress={() => change(count - 1)}
        testID="minValue-button"
      />
      <Text.Heading size="m" strong aria-live="polite" style={styles.count} testID="counter-text">
        {count}
      </Text.Heading>
      <Button
        mode="outlined"
        size="small"
        iconLeft="plus"
        accessibilityLabel="Añadir uno"
        disabled={maxValue !== undefined && count >= maxValue}
        onPress={() => change(count + 1)}
        testID="maxValue-button"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  count: { minWidth: 30, marginHorizontal: Spacer.spacer12, textAlign: 'center' },
});
