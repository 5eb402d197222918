import type { Ref } from 'react';

/** What a map shows: its middle, with the height and the width of the visible area in degrees. */
export interface Region {
  latitude: number;
  longitude: number;
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapMarker {
  /** Unlike the others'. A marker that keeps it stays as it was drawn. */
  key: string;
  latitude: number;
  longitude: number;
  /** Names the marker for people who can't see it. */
  title: string;
}

export interface MapHandle {
  animateToRegion: (region: Region) => void;
}

export interface MapViewProps {
  ref?: Ref<MapHandle>;
  /** The map moves here when this changes; in between, people move it. */
  region: Region;
  markers: MapMarker[];
  /** Told the marker's place in the list. */
  onPressMarker: (index: number) => void;
  /** Needs the permission to read the position. */
  showsUserLocation: boolean;
  showsMyLocationButton: boolean;
  /** The map can be moved. */
  onMapReady?: () => void;
  /** The map has been drawn. */
  onMapLoaded?: () => void;
  /** Address of the map's pictures, with {z}, {x} and {y}. Phones have a map of their own. */
  tilesUrl: string;
  testID?: string;
}
