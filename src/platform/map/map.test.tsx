/*
 * Renders the map once for each pairing of system and key, with the native map replaced by a plain
 * view, and reads back which provider that view was given. Where no map can be shown, the notice
 * in its place is looked for instead.
 */
import { render, screen } from '@testing-library/react-native';
import Constants from 'expo-constants';
import { Platform } from 'react-native';

import { MapView } from '.';

jest.mock('react-native-maps', () => {
  const { View } = jest.requireActual('react-native');
  return { __esModule: true, default: View, MarkerAnimated: View, PROVIDER_GOOGLE: 'google' };
});

// Puts Platform.OS back; the configuration's extra stays, and each case overwrites it.
afterEach(() => jest.restoreAllMocks());

it.each([
  ['ios', true, 'google'],
  ['ios', false, 'its own'],
  ['android', true, 'google'],
  ['android', false, 'none'],
] as const)('on %s, with a key for Google’s maps: %s, shows the map: %s', (os, hasKey, map) => {
  jest.replaceProperty(Platform, 'OS', os);
  // The flag is set for the system in question alone: 'ios' with true gives { GOOGLE_MAPS: { ios:
  // true } }.
  Constants.expoConfig!.extra = { GOOGLE_MAPS: { [os]: hasKey } };
  render(
    <MapView
      region={{ latitude: 40, longitude: -3, latitudeDelta: 1, longitudeDelta: 1 }}
      markers={[]}
      onPressMarker={jest.fn()}
      showsUserLocation={false}
      showsMyLocationButton={false}
      tilesUrl=""
      testID="map"
    />,
  );
  if (map === 'none') expect(screen.getByText('El mapa no está disponible.')).toBeOnTheScreen();
  else expect(screen.getByTestId('map').props.provider ?? 'its own').toBe(map);
});
