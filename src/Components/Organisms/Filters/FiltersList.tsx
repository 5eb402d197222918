import { FlatList, StyleSheet } from 'react-native';

import { Pill } from '@/Components/Atoms/Pill';
import { Spacer } from '@/theme';

import type { FilterOptionData } from './types';

export interface FiltersListProps<Option extends FilterOptionData> {
  filtersSelected?: Option[];
  onRemoveFilter: (option: Option) => void;
}

/** The chosen options in a row; a press takes one away. */
export const FiltersList = <Option extends FilterOptionData>({
  filtersSelected,
  onRemoveFilter,
}: FiltersListProps<Option>) => (
  <FlatList
    horizontal
    showsHorizontalScrollIndicator={false}
    data={filtersSelected}
    // By place: the focus of a pill that goes falls to the one that takes its place.
    keyExtractor={(_, place) => String(place)}
    renderItem={({ item }) => (
      <Pill
        label={item.label}
        variant="outlined"
        rightIconName="close"
        pressable={false}
        duduv
        accessibilityLabel={`Quitar el filtro ${item.label}`}
        onPress={() => onRemoveFilter(item)}
      />
    )}
    style={styles.list}
    contentContainerStyle={styles.pills}
  />
);

const styles = StyleSheet.create({
  list: { marginLeft: Spacer.spacer4 },
  pills: { alignItems: 'center', gap: Spacer.spacer4, paddingVertical: 7 },
});
