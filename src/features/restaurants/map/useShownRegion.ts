import { useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';

import type { MapHandle, Region } from '@/platform/map';

/**
 * Moves a map to a region whenever that changes, and first as soon as it can be moved. `map` is
 * the map's `ref`; the rest are properties of it.
 */
export function useShownRegion(region?: Region) {
  const map = useRef<MapHandle>(null);
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    if (isReady && region) map.current?.animateToRegion(region);
  }, [isReady, region]);
  const onReady = () => setIsReady(true);
  // Android's map can't be moved before it is drawn.
  const ready = Platform.OS === 'android' ? { onMapLoaded: onReady } : { onMapReady: onReady };
  return { map, ...ready };
}
