/*
 * Shows a tab's selected options as a row and holds the sheet in which others are chosen. Both
 * read the tab's segments from usePromotions and hand each change back to it, so no selection is
 * kept here. Removing the last option and confirming a choice without options both end in
 * removeFilters.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { CurrentFiltersList, FiltersBottomSheet } from '@/Components/Organisms/Filters';
import { Spacer } from '@/theme';

import { ALL_OCIO, ALL_PROMOS, TAB_PROMOS } from '../names';
import type { FilteredTab } from '../types';
import { usePromotions } from '../usePromotions';

interface CouponFiltersProps {
  tabName: FilteredTab;
  /** Whether there are coupons to filter. A choice in force shows in any case. */
  visible: boolean;
}

/** A tab's filters in force, and the sheet to choose others. Choosing none means all. */
export function CouponFilters({ tabName, visible }: CouponFiltersProps) {
  const sheet = useRef<BottomSheetHandle>(null);
  const { filters, addFilters, removeFilter, removeFilters } = usePromotions();
  const all = tabName === TAB_PROMOS ? ALL_PROMOS : ALL_OCIO;
  const chosen = filters[tabName].segments.flatMap(({ options }) =>
    options.filter(({ isSelected }) => isSelected),
  );
  // Only an option other than the tab's "Todas" narrows the list. With the promos option 10
  // selected the row stays even if visible is false; with option 1 alone it goes.
  const isNarrowed = chosen.some(({ id }) => id !== all);
  // Stands after the hooks, because React needs them to run in the same order on each render.
  if (!visible && !isNarrowed) return null;

  return (
    <View style={styles.row}>
      <CurrentFiltersList
        openFiltersBottomSheet={() => sheet.current?.open()}
        filtersSelected={chosen}
        onRemoveFilter={option =>
          chosen.length > 1 ? removeFilter(option, tabName) : removeFilters(tabName)
        }
      />
      <FiltersBottomSheet
        bottomSheetRef={sheet}
        filters={filters[tabName]}
        testID="filterRestaurantBottomSheet"
        duduv
        toggleSelectWith={all}
        handleFiltersSelected={choice =>
          choice.some(({ options }) => options.length)
            ? addFilters(choice, tabName)
            : removeFilters(tabName)
        }
        clearFilters={() => removeFilters(tabName)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: Spacer.spacer12, paddingVertical: Spacer.spacer4 },
});
