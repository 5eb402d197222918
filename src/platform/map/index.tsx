/*
 * Shows a phone's map, or a text where none can be drawn. An iPhone gets Google's map with a key
 * and its own without; other platforms need the key. `PhoneMap` then fits the shared props to the
 * native map.
 */
import Constants from 'expo-constants';
import { useImperativeHandle, useRef } from 'react';
import { Platform, StyleSheet, Text } from 'react-native';
import NativeMap, { MarkerAnimated, PROVIDER_GOOGLE } from 'react-native-maps';

import type { MapViewProps } from './types';

export type { MapHandle, MapMarker, MapViewProps, Region } from './types';

/** Whether this build has a key for Google's maps. Drawing one without it ends the app. */
const hasGoogleMaps = (): boolean => Constants.expoConfig?.extra?.GOOGLE_MAPS?.[Platform.OS];

export function MapView(props: MapViewProps) {
  // An iPhone has a map of its own.
  if (Platform.OS === 'ios' || hasGoogleMaps()) return <PhoneMap {...props} />;
  return <Text style={styles.missing}>El mapa no está disponible.</Text>;
}

/**
 * Takes `tilesUrl` out, as it serves the web map alone, and passes what is left on to the native
 * map.
 */
function PhoneMap({ ref, region, markers, onPressMarker, tilesUrl: _, ...props }: MapViewProps) {
  const map = useRef<NativeMap>(null);
  // The handle reads `map.current` at each call, so it needs no dependencies, and does nothing
  // while no map is mounted.
  useImperativeHandle(
    ref,
    () => ({ animateToRegion: target => map.current?.animateToRegion(target) }),
    [],
  );
  // The spread comes first so that the props after it win.
  return (
    <NativeMap
      {...props}
      ref={map}
      provider={hasGoogleMaps() ? PROVIDER_GOOGLE : undefined}
      initialRegion={region}
      region={region}
      loadingEnabled
      style={StyleSheet.absoluteFill}
    >
      {markers.map(({ key, latitude, longitude, title }, index) => (
        <MarkerAnimated
          key={key}
          coordinate={{ latitude, longitude }}
          accessibilityLabel={title}
          onPress={() => onPressMarker(index)}
        />
      ))}
    </NativeMap>
  );
}

const styles = StyleSheet.create({
  missing: {
    margin: 'auto',
    padding: 16,
    textAlign: 'center',
    fontFamily: 'Rubik-Regular',
    fontSize: 16,
    color: '#434343',
  },
});
