/*
 * Draws a Leaflet map in a div and keeps it in step with the props through effects. The first
 * effect creates the map and puts it in state; the render that follows lets the others set the
 * region, the pins and the user's dot. Their order counts, as pins need a map that already has a
 * view. Pins live in a ref by key, and the user's position in state, where it also decides whether
 * the locate button shows.
 */
import 'leaflet/dist/leaflet.css';

import L from 'leaflet';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';

import { location } from '../location';
import type { MapViewProps, Region } from './types';

/**
 * The deltas are whole spans, half to each side: latitude 40 with a delta of 2 runs from 39 to 41.
 */
const boundsOf = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region) =>
  L.latLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  );

/**
 * The anchor is the pin's tip, where the path starts at 15, 39, so the tip marks the place at
 * every zoom.
 */
const pin = L.divIcon({
  className: '',
  html: `<svg width="30" height="40" viewBox="0 0 30 40" aria-hidden="true">
    <path d="M15 39C12 29 2 24 2 14a13 13 0 0 1 26 0c0 10-10 15-13 25z" fill="#e5392f" stroke="#fff" stroke-width="2"/>
    <circle cx="15" cy="14" r="5" fill="#fff"/>
  </svg>`,
  iconSize: [30, 40],
  iconAnchor: [15, 39],
});

const person = { radius: 8, color: '#fff', weight: 3, fillColor: '#1a73e8', fillOpacity: 1 };

export default function LeafletMap({
  ref,
  region,
  markers,
  onPressMarker,
  showsUserLocation,
  showsMyLocationButton,
  onMapReady,
  onMapLoaded,
  tilesUrl,
  testID,
}: MapViewProps) {
  const box = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<L.Map>();
  const [user, setUser] = useState<L.LatLngTuple>();

  // Listens before the layer is added, so the first load can't be missed, and `once` leaves later
  // loads out. As an effect event it reads the props without making the map's creation depend on
  // them.
  const start = useEffectEvent((created: L.Map) => {
    L.tileLayer(tilesUrl)
      .once('load', () => onMapLoaded?.())
      .addTo(created);
    created.whenReady(() => onMapReady?.());
  });
  useEffect(() => {
    const created = L.map(box.current!, {
      attributionControl: false,
      zoomControl: false,
      markerZoomAnimation: false,
    });
    L.control.zoom({ zoomInTitle: 'Acercar', zoomOutTitle: 'Alejar' }).addTo(created);
    setMap(created);
    start(created);
    // Leaflet remembers its container's size and has to be told when that changes, or it would lay
    // out tiles for the old one.
    const size = new ResizeObserver(() => created.invalidateSize());
    size.observe(box.current!);
    return () => {
      size.disconnect();
      // A zoom under way would end on a map that is no more, and throw.
      Object.assign(created, { _animatingZoom: false });
      created.remove();
    };
  }, []);

  useImperativeHandle(ref, () => ({ animateToRegion: target => map?.fitBounds(boundsOf(target)) }));
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  // Depends on the four numbers, not the object: an equal region in a new object doesn't pull the
  // map back from where the user moved it. It stands before the pins' effect because it gives the
  // map its first view.
  useEffect(() => {
    map?.fitBounds(boundsOf({ latitude, longitude, latitudeDelta, longitudeDelta }));
  }, [map, latitude, longitude, latitudeDelta, longitudeDelta]);

  // A pin outlives changes of the list, so it holds its key, and the index is looked up in the
  // current `markers` when it is pressed.
  const press = useEffectEvent((pressed: string) =>
    onPressMarker(markers.findIndex(({ key }) => key === pressed)),
  );
  // Each takes its time to draw: those that are there already stay.
  const pins = useRef(new Map<string, L.Marker>());
  useEffect(() => {
    if (!map) return;
    const wanted = new Set(markers.map(({ key }) => key));
    for (const [key, marker] of pins.current) {
      if (wanted.has(key)) continue;
      marker.remove();
      pins.current.delete(key);
    }
    for (const { key, latitude, longitude, title } of markers) {
      // Position and title are read when a key's pin is first drawn. Of two markers with the same
      // key, the first gets the pin.
      if (pins.current.has(key)) continue;
      const marker = L.marker([latitude, longitude], { icon: pin, title })
        .on('click', () => press(key))
        .addTo(map);
      // Leaflet makes the element only once the map has a view, which the region's effect has set
      // by now.
      const element = marker.getElement()!;
      element.ariaLabel = title;
      element.onkeydown = event => {
        if (event.key !== 'Enter' && event.key !== ' ') return;
        // Space would scroll the page as well.
        event.preventDefault();
        press(key);
      };
      pins.current.set(key, marker);
    }
  }, [map, markers]);

  useEffect(() => {
    if (!showsUserLocation) return;
    // An answer may come after the cleanup; this flag keeps it from bringing the dot back.
    let gone = false;
    const find = async () => {
      // Only looks whether the permission is there, so showing the map never prompts for it.
      const found = (await location.isAllowed()) && (await location.position());
      if (found && !gone) setUser([found.lat, found.lon]);
    };
    void find();
    return () => {
      gone = true;
      setUser(undefined);
    };
  }, [showsUserLocation]);
  useEffect(() => {
    if (!map || !user) return;
    // The dot lets clicks through to the map, and is drawn anew for each new position.
    const dot = L.circleMarker(user, { ...person, interactive: false }).addTo(map);
    return () => void dot.remove();
  }, [map, user]);

  // The `zIndex` of 0 closes off a stacking context, so Leaflet's high layers and the button don't
  // rise above the rest of the page.
  return (
    <div data-testid={testID} style={{ position: 'absolute', inset: 0, zIndex: 0 }}>
      <div ref={box} role="region" aria-label="Mapa" style={{ height: '100%' }} />
      {user && showsMyLocationButton && (
        <button
          type="button"
          aria-label="Ir a mi ubicación"
          onClick={() => map?.panTo(user)}
          style={locateButton}
        >
          <svg
            aria-hidden
            width="22"
            height="22"
            viewBox="0 0 22 22"
            fill="none"
            stroke="#444"
            strokeWidth="2"
          >
            <circle cx="11" cy="11" r="6" />
            <circle cx="11" cy="11" r="2" fill="#444" />
            <path d="M11 1v4M11 17v4M1 11h4M17 11h4" />
          </svg>
        </button>
      )}
    </div>
  );
}

/**
 * Its `zIndex` lifts the button over Leaflet's map panes.
 */
const locateButton = {
  position: 'absolute',
  top: 10,
  right: 10,
  zIndex: 1000,
  width: 44,
  height: 44,
  display: 'grid',
  placeItems: 'center',
  border: '2px solid rgba(0,0,0,0.2)',
  borderRadius: 4,
  background: '#fff',
  cursor: 'pointer',
} as const;
