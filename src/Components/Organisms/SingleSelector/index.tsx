/*
 * Draws labelled chips and keeps the chosen option in its own state, so later props cannot replace
 * a choice. A default is looked for during render until something is chosen, and is reported from
 * an effect; a press is stored and reported in its handler.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Chip } from '@/Components/Atoms/Chip';
import { Text } from '@/Components/Atoms/Text';
import { Colors, Spacer } from '@/theme';

export interface SelectorOption<Value> {
  /**
   * Identifies the chosen chip, so it has to differ between options.
   */
  label: string;
  value: Value;
}

export interface SingleSelectorProps<Value> {
  options?: readonly SelectorOption<Value>[];
  label: string;
  onSelectOption: (value: Value) => void;
  /** Chosen as soon as an option has this value, unless the user has chosen before. */
  defaultSelected?: Value;
  onDefaultSelection?: (value: Value) => void;
}

/** A row of chips of which at most one is chosen. */
export function SingleSelector<Value>({
  options,
  label,
  onSelectOption,
  defaultSelected,
  onDefaultSelection,
}: SingleSelectorProps<Value>) {
  const [chosen, setChosen] = useState<SelectorOption<Value>>();
  const [isDefault, setIsDefault] = useState(false);

  // Setting state during render makes React render again at once, and the test of chosen stops a
  // second round. Options that arrive late still get their default this way.
  if (!chosen && Array.isArray(options)) {
    const option = options.find(({ value }) => value === defaultSelected);
    if (option) {
      setChosen(option);
      setIsDefault(true);
    }
  }
  // Reads the latest choice and callback without making them dependencies, so a new callback on a
  // later render does not report the default again.
  const reportDefault = useEffectEvent(() => {
    if (chosen) onDefaultSelection?.(chosen.value);
  });
  useEffect(() => {
    if (isDefault) reportDefault();
  }, [isDefault]);

  // Stands below the hooks, which must run in the same order with or without options.
  if (!Array.isArray(options)) return null;
  return (
    <View>
      <Text.Body size="m" color={Colors.general.neutral[500]} style={styles.label}>
        {label}
      </Text.Body>
      <View role="group" accessibilityLabel={label} style={styles.row}>
        {options.map((option: SelectorOption<Value>, i) => (
          <View key={i} style={styles.cell}>
            <Chip
              isSelected={option.label === chosen?.label}
              mainStyle={styles.chip}
              onPress={() => {
                setChosen(option);
                onSelectOption(option.value);
              }}
            >
              {option.label}
            </Chip>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginHorizontal: Spacer.spacer8, marginBottom: Spacer.spacer4 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacer.spacer4 },
  cell: { flex: 1 },
  chip: { paddingHorizontal: Spacer.spacer8 },
});
