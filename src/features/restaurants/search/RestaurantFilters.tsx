/*
 * Shows the filters in force as a row of options that can be removed, and opens a sheet to choose
 * others. Both parts read the same filters through `useRestaurants` and write them back with
 * `addFilters`, so neither has to tell the other of a change. The outer component owns the sheet's
 * ref, which the row uses to open it.
 */
import { type RefObject, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { CurrentFiltersList, FiltersBottomSheet } from '@/Components/Organisms/Filters';
import { config } from '@/core/config';
import { useNavigation } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { useTAD } from '@/features/ordering';
import { Spacer } from '@/theme';

import { useRestaurants } from '../useRestaurants';
import { chosenInSheet, chosenOptions, filterSet, servicesOfFlow, withoutOption } from './filters';

/** The filters in force, and the way to others. */
export function RestaurantFilters() {
  const sheet = useRef<BottomSheetHandle>(null);
  const { services, loadingService, getServices } = useRestaurants('filters');
  const open = () => {
    // They may have failed to come with the search.
    if (!services.length && !loadingService) getServices();
    // Doesn't wait for the services: the sheet works out its options again when they arrive.
    sheet.current?.open();
  };
  return (
    <View style={styles.row}>
      <CurrentRestaurantsFilters openFiltersBottomSheet={open} />
      <FilterRestaurantsBottomSheet bottomRef={sheet} />
    </View>
  );
}

function CurrentRestaurantsFilters({
  openFiltersBottomSheet,
}: {
  openFiltersBottomSheet: () => void;
}) {
  // The options depend on the services as well as on the filters, so they are worked out again
  // once the catalogue comes.
  const { filters, services, addFilters } = useRestaurants('filters');
  const { flowType } = useTAD();
  return (
    <CurrentFiltersList
      openFiltersBottomSheet={openFiltersBottomSheet}
      filtersSelected={useMemo(() => chosenOptions(filters, services), [filters, services])}
      onRemoveFilter={option => addFilters(withoutOption(filters, option, flowType))}
    />
  );
}

function FilterRestaurantsBottomSheet({
  bottomRef,
}: {
  /**
   * Made by the parent, since the button that opens the sheet lies outside it.
   */
  bottomRef: RefObject<BottomSheetHandle | null>;
}) {
  const { filters, services, hasLocationPermission, addFilters } = useRestaurants('filters');
  const navigation = useNavigation();
  const { flowType, onSetFlowType } = useTAD();
  return (
    <FiltersBottomSheet
      bottomSheetRef={bottomRef}
      filters={useMemo(
        () => filterSet(filters, services, hasLocationPermission),
        [filters, services, hasLocationPermission],
      )}
      testID="filterRestaurantBottomSheet"
      handleFiltersSelected={choice => {
        const chosen = chosenInSheet(choice);
        // Ticking take away among the services changes the purpose of the whole screen and not
        // just the filter. The flow is set, and the route's `takesAway` with it, because `Purpose`
        // takes the flow it shows from that parameter.
        if (chosen.servicios.includes(config('TAKE_AWAY_SERVICE'))) {
          onSetFlowType(FlowType.TAKE_AWAY);
          navigation.setParams({ takesAway: true });
        }
        // Runs for every choice, with take away or without.
        addFilters(chosen);
      }}
      clearFilters={() => addFilters({ distance: [], servicios: servicesOfFlow(flowType) })}
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: Spacer.spacer16 },
});
