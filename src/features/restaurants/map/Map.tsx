/*
 * Draws records as pins on a map, with a loader or an empty-search notice where needed. The
 * position passes through `useMap`, which adds the zoom and gives the region to show. Records with
 * coordinates become pins, and a pressed pin's index leads back to its record for the caller.
 * Props not named in the parameters, `ref` and the map's events among them, go straight to
 * MapView.
 */
import { type Ref, useMemo } from 'react';
import { StyleSheet, View as RNView } from 'react-native';

import { Loader } from '@/Components/Atoms/Loader';
import { Pill } from '@/Components/Atoms/Pill';
import { View } from '@/Components/Atoms/View';
import { config } from '@/core/config';
import { type MapHandle, MapView, type Region } from '@/platform/map';
import { Spacer } from '@/theme';

import type { RestaurantRecord } from '../record';
import { defaultPosition } from './geometry';
import { useMap } from './useMap';

interface MapProps<Marked> {
  /** Moves the map. */
  ref?: Ref<MapHandle>;
  position?: Pick<Region, 'latitude' | 'longitude'>;
  markers: Marked[];
  /**
   * When false nothing is drawn, but the hooks still run, so the region is kept for the next time.
   */
  isVisible: boolean;
  /**
   * The loader takes the map's place, so the map is mounted anew afterwards.
   */
  isLoading?: boolean;
  /** Zooms in on the position, and lets the user's own place show. */
  geoLocationPermission: boolean;
  withtMarginTop?: boolean;
  showsUserLocation?: boolean;
  showEmptySearchAlert?: boolean;
  showsMyLocationButton?: boolean;
  onPressMarker?: (record: Marked) => void;
  onMapReady?: () => void;
  onMapLoaded?: () => void;
}

/** Restaurants, or other places, on a map. It fills its parent. */
export function Map<Marked extends Pick<RestaurantRecord, 'latitud' | 'longitud' | 'nombre'>>({
  position = defaultPosition,
  markers,
  isVisible,
  isLoading = false,
  geoLocationPermission,
  withtMarginTop = true,
  showsUserLocation = true,
  showEmptySearchAlert = true,
  showsMyLocationButton = true,
  onPressMarker,
  ...map
}: MapProps<Marked>) {
  const { currentPosition } = useMap(position, geoLocationPermission);
  // Keeps the same pins for as long as `markers` is the same array; a caller that builds a new one
  // at each render undoes this.
  const pins = useMemo(() => {
    const found = markers.flatMap(record => {
      const { latitud: latitude, longitud: longitude, nombre: title = 'Ubicación' } = record;
      // Place and title together: two names at one spot keep two pins, while the same name at the
      // same spot becomes one.
      const key = `${latitude} ${longitude} ${title}`;
      // A coordinate of 0 counts as unknown, like a missing one.
      return latitude && longitude ? [{ key, latitude, longitude, title, record }] : [];
    });
    // Of pins with the same key the last one's record wins, in the first one's place. `globalThis`
    // is needed because `Map` is this component here.
    return [...new globalThis.Map(found.map(pin => [pin.key, pin])).values()];
  }, [markers]);

  // Leaves after the hooks above, since React needs them called in the same order at each render.
  if (!isVisible) return null;
  if (isLoading) return <Loader visible size="large" />;
  // The index that comes back counts `pins`, not `markers`, as records without a place have
  // dropped out. The notice goes by `markers`, so a list in which no place is known shows a bare
  // map without it.
  return (
    <View flex1 marginTop={withtMarginTop ? 'spacer16' : undefined}>
      {currentPosition && (
        <MapView
          {...map}
          region={currentPosition}
          markers={pins}
          onPressMarker={index => onPressMarker?.(pins[index]!.record)}
          showsUserLocation={showsUserLocation && geoLocationPermission}
          showsMyLocationButton={showsMyLocationButton}
          tilesUrl={config('MAP_TILES_URL')}
          testID="Map"
        />
      )}
      {showEmptySearchAlert && markers.length === 0 && (
        <RNView role="status" style={styles.notice}>
          <Pill info label="La búsqueda no ha dado resultados" />
        </RNView>
      )}
    </View>
  );
}

/**
 * The notice lets touches through, so it doesn't get in the way of moving the map.
 */
const styles = StyleSheet.create({
  notice: { marginTop: Spacer.spacer40, pointerEvents: 'none' },
});
