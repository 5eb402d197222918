/*
 * Draws one group of filter options as a label above pills that wrap. No selection is held here: a
 * pill takes its look from its option's isSelected, and a press hands the whole option to the
 * parent, which works out the new set.
 */
import { StyleSheet, View } from 'react-native';

import { Pill } from '@/Components/Atoms/Pill';
import { Text } from '@/Components/Atoms/Text';
import { Spacer } from '@/theme';

import { sentenceToUpperCase } from './selection';
import type { FilterOptionData, FilterSegmentData } from './types';

interface FilterSegmentProps<Option extends FilterOptionData> {
  segment: FilterSegmentData<Option>;
  onPress: (option: Option) => void;
  duduv: boolean;
  /**
   * Prefix for the ids below: 'sheet' and an option with id 7 give 'sheet-filter-pill-7'.
   */
  testID: string;
}

/**
 * The pill shows a rewritten label, but onPress gets the option as it came, with its own label.
 * The place in the list stands in for a null or undefined id in the test id.
 */
export const FilterSegment = <Option extends FilterOptionData>({
  segment,
  onPress,
  duduv,
  testID,
}: FilterSegmentProps<Option>) => (
  <View role="group" aria-label={segment.label} testID={`${testID}-filter-segment-`}>
    <Text.Body size="l" strong level={2} style={styles.label}>
      {segment.label}
    </Text.Body>
    <View style={styles.options}>
      {segment.options.map((option, place) => (
        <Pill
          key={option.id}
          label={sentenceToUpperCase(option.label)}
          variant={option.isSelected ? 'filled' : 'outlined'}
          selected={option.isSelected}
          pressable={false}
          disabled={option.disabled}
          duduv={duduv}
          onPress={() => onPress(option)}
          testID={`${testID}-filter-pill-${option.id ?? place}`}
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  label: { marginTop: Spacer.spacer16, marginBottom: Spacer.spacer8 },
  // Rows far enough apart that each pill has 44 points to the touch.
  options: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: Spacer.spacer8,
    rowGap: Spacer.spacer12,
  },
});
