/*
 * Puts the search together: field, filters, and the finds as a list or a map. `Purpose` wraps it
 * to set the flow, to order or to visit, from the route. That flow decides which services each
 * search includes. Changes go through `addFilters` to the shared search state, and the finds come
 * back through `useFinds`, which turns them into pending, failed or ok for `LoadView`. Filters are
 * cleared when the screen goes.
 */
import { memo, useCallback, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/Components/Atoms/Loader';
import { LoadView } from '@/Components/Molecules/LoadView';
import { Header } from '@/Components/Organisms/Header';
import { ModalSettings } from '@/Components/Organisms/ModalSettings';
import { config } from '@/core/config';
import type { Load } from '@/core/loading';
import { useGoBack, useRoute } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { useAppDispatch } from '@/core/store';
import { useTAD } from '@/features/ordering';
import { useReservation } from '@/features/reservations';
import { useBackKey } from '@/platform/backKey';
import { Colors, Spacer, useCustomTheme } from '@/theme';
import { useLinkTheme } from '@/theme/useLinkTheme';

import type { RestaurantRecord } from '../record';
import { clearFilters } from '../slice';
import { Purpose } from '../purpose';
import { useRestaurants } from '../useRestaurants';
import { servicesOfFlow } from './filters';
import { List } from './List';
import { RestaurantFilters } from './RestaurantFilters';
import { ResultsMap } from './ResultsMap';
import { SearchRestaurants } from './SearchRestaurants';
import { TakeAwayVisit } from './TakeAwayVisit';
import { useOpenRestaurant } from './useOpenRestaurant';
import { usePosition } from './usePosition';

/**
 * What the guest has searched for. Finds of an earlier visit or of another brand don't show, but
 * those of the last search stay while the next one runs.
 */
function useFinds(): Load<RestaurantRecord[]> {
  const { themeName: brand } = useCustomTheme();
  const { list, error } = useRestaurants();
  // The list found in the store on mounting counts as old, and so does the one there when the
  // brand changes.
  const [outdated, setOutdated] = useState({ list, brand });
  // A failure makes the present list outdated too, so a retry shows as pending and not as the
  // finds from before the failure. The condition is false once the state is set, which ends the
  // rendering anew.
  if (brand !== outdated.brand || (error && list !== outdated.list)) setOutdated({ list, brand });
  if (error) return { status: 'failed', error };
  // Compared by identity: a search that finds the same restaurants again still counts as new if it
  // brings another array.
  return list === outdated.list ? { status: 'pending' } : { status: 'ok', data: list };
}

/** Finds a restaurant by name, place, distance and services, on a list or a map. */
export const SearchScreen = () => (
  <Purpose takesAway={useRoute<'RESTAURANTS'>().params?.takesAway}>
    <Search />
  </Purpose>
);

function Search() {
  const { deepTheme, mapList, validatedPermissions } = useRoute<'RESTAURANTS'>().params ?? {};
  useLinkTheme(deepTheme);
  const dispatch = useAppDispatch();
  const finder = useRestaurants('list');
  const finds = useFinds();
  const { flowType } = useTAD();
  const position = usePosition(validatedPermissions);

  // Undefined until people switch. From then on their choice wins, even if permission for the
  // position comes later.
  const [view, setView] = useState<'list' | 'map'>();
  const isMapFirst = mapList !== 'list' && finder.hasLocationPermission;
  const isMapVisible = view ? view === 'map' : isMapFirst;

  const servicios = servicesOfFlow(flowType);
  const booking = useReservation();
  // An effect event sees the latest values without being a dependency, so this runs on mounting
  // and not at each change of filters. Steps and results of an earlier reservation are cleared
  // along with it.
  const begin = useEffectEvent(() => {
    finder.addFilters({ servicios });
    booking.clearSteps();
    booking.clearCreatedReservation();
    booking.clearReservationStatus();
    booking.clearError();
  });
  useEffect(() => {
    begin();
    // Leaving drops the filters, so the next visit doesn't start with them.
    return () => void dispatch(clearFilters());
  }, [dispatch]);

  // "Reservar", links and a change of the brand lead here also while it is open for the other purpose.
  const turn = useEffectEvent(() => {
    const takeAway = config('TAKE_AWAY_SERVICE');
    const { servicios: chosen } = finder.filters;
    // Acts only if filter and flow disagree, and keeps the other services. With ['x', takeAway]
    // chosen and a turn to visiting, takeAway goes and 'x' stays.
    if (chosen.includes(takeAway) !== (flowType === FlowType.TAKE_AWAY))
      finder.addFilters({ servicios: [...chosen.filter(id => id !== takeAway), ...servicios] });
  });
  // Depends on the flow alone; a change of filters does not set it off.
  useEffect(() => turn(), [flowType]);

  const { addFilters, eraseFilters } = finder;
  // Keeps its identity between renders, without which the memo of `Results` would be of no use.
  // The flow's services are added after the erasing, so that people who order still see only
  // places for that.
  const showAll = useCallback(() => {
    eraseFilters();
    addFilters({ servicios: servicesOfFlow(flowType) });
  }, [eraseFilters, addFilters, flowType]);
  const switchView = () => {
    setView(isMapVisible ? 'list' : 'map');
    // Asks only on the way to the map. The view changes whatever the answer.
    if (!isMapVisible && !finder.hasLocationPermission) position.ask();
  };
  const goBack = useGoBack();
  // The device's back key does the same as the header's arrow.
  useBackKey(goBack);

  return (
    <View style={styles.screen}>
      <Header white logo size="small" title="Restaurantes" backAction={goBack} />
      <View style={styles.content}>
        <SearchRestaurants
          search={finder.keyword}
          handleSearch={keyword => finder.addFilters({ keyword, servicios })}
          clearSearch={showAll}
          isMapVisible={isMapVisible}
          handleSwitchScreen={switchView}
        />
        <RestaurantFilters />
        <LoadView
          load={finds}
          // The same filters, given again, start another search.
          onRetry={() => finder.addFilters({})}
          failed="No hemos podido buscar restaurantes."
          style={styles.place}
        >
          {data => <Results data={data} isMapVisible={isMapVisible} showAll={showAll} />}
        </LoadView>
      </View>
      {flowType === FlowType.TAKE_AWAY && <TakeAwayVisit />}
      {position.isAsking && <ModalSettings getOpenModalSettings={position.answer} />}
    </View>
  );
}

interface ResultsProps {
  /**
   * Has to keep its identity while people type, or the memo below draws the restaurants again.
   */
  data: RestaurantRecord[];
  isMapVisible: boolean;
  showAll: () => void;
}

/** Apart from the search field, so that typing draws no restaurants. */
const Results = memo(function Results({ data, isMapVisible, showAll }: ResultsProps) {
  // What remains in `open` are the callbacks that list and map hand to their cards; `isOpening`
  // covers the screen with a loader meanwhile.
  const { isOpening, ...open } = useOpenRestaurant();
  return (
    <>
      {isMapVisible ? (
        <ResultsMap data={data} {...open} />
      ) : (
        <List data={data} showAll={showAll} {...open} />
      )}
      <Loader visible={isOpening} size="large" fullscreen />
    </>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.general.neutral.white },
  content: { flex: 1, paddingTop: Spacer.spacer16 },
  place: { flex: 1 },
});
