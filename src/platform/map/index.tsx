import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import NativeMap, { MarkerAnimated, PROVIDER_GOOGLE } from 'react-native-maps';

import type { MapViewProps } from './types';

export type { MapHandle, MapMarker, MapViewProps, Region } from './types';

export function MapView({
  ref,
  region,
  markers,
  onPressMarker,
  tilesUrl: _,
  ...props
}: MapViewProps) {
  const map = useRef<NativeMap>(null);
  useImperativeHandle(
    ref,
    () => ({ animateToRegion: target => map.current?.animateToRegion(target) }),
    [],
  );
  return (
    <NativeMap
      {...props}
      ref={map}
      provider={PROVIDER_GOOGLE}
      initialRegion={region}
      region={region}
      loadingEnabled
      style={StyleSheet.absoluteFill}
    >
      {markers.map(({ latitude, longitude, title }, index) => (
        <MarkerAnimated
          key={`${index} ${title}`}
          coordinate={{ latitude, longitude }}
          accessibilityLabel={title}
          onPress={() => onPressMarker(index)}
        />
      ))}
    </NativeMap>
  );
}
