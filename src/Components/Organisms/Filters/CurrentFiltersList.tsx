/*
 * Draws one row with a button that opens the filter sheet and, beside it, the chosen options as
 * pills that can be removed. With an empty list the button carries the word 'Filtros' and the
 * pills are left out. It keeps no state; presses go to the caller's callbacks.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Pressable } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { Colors, Spacer } from '@/theme';

import { FiltersList, type FiltersListProps } from './FiltersList';
import type { FilterOptionData } from './types';

interface CurrentFiltersListProps<
  Option extends FilterOptionData,
> extends FiltersListProps<Option> {
  /**
   * Runs on a press of the sliders button; the opening itself is up to the caller.
   */
  openFiltersBottomSheet: () => void;
}

/** The way to the filter sheet, and the options in force. */
export const CurrentFiltersList = <Option extends FilterOptionData>({
  openFiltersBottomSheet,
  filtersSelected,
  onRemoveFilter,
}: CurrentFiltersListProps<Option>) => (
  <View style={styles.row}>
    <Pressable
      accessibilityLabel="Filtros"
      onPress={openFiltersBottomSheet}
      hitSlop={Spacer.spacer12}
      style={styles.row}
    >
      <Icon iconName="sliders" fill={Colors.general.neutral[500]} />
      {filtersSelected?.length === 0 && (
        <Text.Body size="m" style={styles.none}>
          Filtros
        </Text.Body>
      )}
    </Pressable>
    {filtersSelected?.length !== 0 && (
      <FiltersList filtersSelected={filtersSelected} onRemoveFilter={onRemoveFilter} />
    )}
  </View>
);

/**
 * The row style serves both the whole line and the button in it, so the button is 44 high as well.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  none: { marginLeft: Spacer.spacer8 },
});
