/*
 * Lets people search for a delivery address, see it on a map and confirm it. The search begins
 * with the address still to be confirmed, or else the current one, and holds a `place` once one is
 * settled. Typing drops that place and brings suggestions, choosing one loads its details, and the
 * confirm button is enabled when a place is there again. Confirming first settles what happens to
 * an open basket, then stores the address and opens its form.
 */
import { useMemo, useRef } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { Pressable } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { LoadView } from '@/Components/Molecules/LoadView';
import { TextInput } from '@/Components/Molecules/TextInput';
import { Header } from '@/Components/Organisms/Header';
import { SCREEN_NAMES, useGoBack, useNavigation, useWaitHere } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { getDeltaCoords, useShownRegion } from '@/features/restaurants';
import { Map } from '@/features/restaurants/components';
import { useBackKey } from '@/platform/backKey';
import { useCovered } from '@/platform/focus';
import { AboveKeyboard } from '@/platform/keyboard';
import { Colors, Spacer } from '@/theme';

import { useBasketActions } from '../basket/useShoppingCart';
import type { ShortAddress } from '../store/shortAddress';
import type { Suggestion } from './places';
import { useAddressSearch } from './useAddressSearch';
import { useDelivery } from './useDelivery';

const { neutral } = Colors.general;

const SHOWN_METRES = 2000;

/** Finds the address to deliver to, and shows it on a map. */
export function NewAddress() {
  const navigation = useNavigation();
  const { address, possibleAddress, onSetAddress, onClearSetPossibleAddress } = useDelivery();
  const { place, text, type, choose, suggestions, details } = useAddressSearch(
    possibleAddress ?? address,
  );
  const { inPlaceOfBasket } = useBasketActions();
  const waitHere = useWaitHere();
  const mapArea = useRef<View>(null);
  // Suggestions, or the details of a chosen one, lie over the map while they exist, including
  // while they load or after they fail. The map stays mounted underneath, so it has to be hidden
  // from screen readers and reported as covered.
  const isMapCovered = !!(suggestions ?? details);
  useCovered(mapArea, isMapCovered);
  const back = useGoBack();
  // Leaving without confirming also discards the proposed address. Otherwise the next visit would
  // begin with it instead of the current address.
  const goBack = () => {
    onClearSetPossibleAddress();
    back();
  };
  useBackKey(goBack);

  // Runs once the basket is no obstacle.
  const goOnWith = (confirmed: ShortAddress) => {
    onSetAddress(confirmed);
    // It has been answered: whoever comes back finds the address that they have confirmed.
    onClearSetPossibleAddress();
    // Pushes rather than navigates, since a form for the basket's address may already lie
    // underneath. The new address needs a page of its own, with its own params and starting
    // values.
    navigation.push(SCREEN_NAMES.MY_ADDRESS, { isNewAddress: true });
  };
  const confirm = () => {
    if (!place) return;
    // Taken before the basket is dealt with, because people may be asked about it first and leave
    // before they answer.
    const isAwaited = waitHere();
    // Another restaurant may deliver there, which doesn't know the basket.
    const shop = { flowType: FlowType.DELIVERY, address: place };
    // The callback holds the `place` of the moment of pressing. If people no longer wait here when
    // it runs, neither the address nor the page changes.
    void inPlaceOfBasket(shop, () => isAwaited() && goOnWith(place));
  };

  return (
    <View style={styles.screen}>
      <Header white logo size="small" title="Nueva dirección" backAction={goBack} />
      <AboveKeyboard>
        <View style={styles.field}>
          <TextInput
            icon="search"
            placeholder="Indica una nueva dirección"
            value={text}
            onChangeText={type}
            actionIcon={text ? 'close' : undefined}
            actionLabel="Borrar la dirección"
            onAction={() => type('')}
            autoCorrect={false}
            autoComplete="off"
            returnKeyType="search"
          />
        </View>
        <View style={styles.area}>
          <View ref={mapArea} aria-hidden={isMapCovered} style={styles.map}>
            <PlaceOnMap place={place} />
          </View>
          {isMapCovered && (
            <ScrollView keyboardShouldPersistTaps="handled" style={styles.found}>
              {details && (
                <LoadView load={details.load} onRetry={details.reload} failed={NOT_FOUND}>
                  {() => null}
                </LoadView>
              )}
              {suggestions && (
                <LoadView
                  load={suggestions.load}
                  onRetry={suggestions.reload}
                  failed={NOT_FOUND}
                  empty="No encontramos esa dirección. Prueba con la calle, el número y la ciudad."
                >
                  {list => <Suggestions list={list} choose={choose} />}
                </LoadView>
              )}
            </ScrollView>
          )}
        </View>
        <View style={styles.confirm}>
          <Button label="Confirmar dirección" disabled={!place} onPress={confirm} />
        </View>
      </AboveKeyboard>
    </View>
  );
}

/**
 * Shared by both load views, so a failed search and failed details read the same. Each has its own
 * retry.
 */
const NOT_FOUND = 'No hemos podido buscar la dirección.';

/**
 * Draws the map with a marker on the place, or without any marker when there is no place.
 */
function PlaceOnMap({ place }: { place?: ShortAddress }) {
  // Keeps the same region object as long as `place` is the same, so that rendering again for each
  // typed letter doesn't hand on a new region.
  const region = useMemo(
    () => place && getDeltaCoords(place.geometry.lat, place.geometry.lng, SHOWN_METRES),
    [place],
  );
  // The ref is taken out because it goes to `ref`. The other values are spread last on the map, so
  // they win over props of the same name set above them.
  const { map, ...shown } = useShownRegion(region);
  const markers = useMemo(
    () =>
      place
        ? [
            {
              latitud: place.geometry.lat,
              longitud: place.geometry.lng,
              nombre: place.formatted_address,
            },
          ]
        : [],
    [place],
  );
  return (
    <Map
      ref={map}
      isVisible
      // Begins with a town rather than the whole country.
      geoLocationPermission
      markers={markers}
      showEmptySearchAlert={false}
      withtMarginTop={false}
      showsUserLocation={false}
      showsMyLocationButton={false}
      {...shown}
    />
  );
}

interface SuggestionsProps {
  list: Suggestion[];
  choose: (suggestion: Suggestion) => void;
}

/**
 * Needs a list that has loaded, which `LoadView` hands over. `place_id` serves as the key, so it
 * must be unique within the list.
 */
const Suggestions = ({ list, choose }: SuggestionsProps) =>
  list.map(suggestion => (
    <Pressable
      key={suggestion.place_id}
      onPress={() => {
        // The scroll view passes taps on to the rows while the keyboard is up, so a single tap
        // chooses. For the same reason the tap doesn't close the keyboard, which has to be done
        // here.
        Keyboard.dismiss();
        choose(suggestion);
      }}
      style={styles.suggestion}
    >
      <Icon iconName="pin" fill={neutral[600]} />
      <Text.Body size="m" style={styles.description}>
        {suggestion.description}
      </Text.Body>
    </Pressable>
  ));

/**
 * `found` fills `area` absolutely and has an opaque background, so the list hides the map without
 * changing the layout.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: neutral.white },
  field: {
    minHeight: Spacer.spacer64,
    justifyContent: 'center',
    paddingHorizontal: Spacer.spacer16,
  },
  area: { flex: 1, borderTopWidth: 1, borderTopColor: neutral[400] },
  map: { flex: 1 },
  confirm: { padding: Spacer.spacer24, paddingTop: Spacer.spacer16 },
  found: { ...StyleSheet.absoluteFill, backgroundColor: neutral.white },
  suggestion: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacer.spacer12,
    minHeight: Spacer.spacer48,
    paddingHorizontal: Spacer.spacer24,
    paddingVertical: Spacer.spacer12,
    borderBottomWidth: 1,
    borderBottomColor: neutral[200],
  },
  description: { flex: 1 },
});
