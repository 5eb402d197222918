import { lazy, Suspense } from 'react';

import { untilLoaded } from '../untilLoaded';
import type { MapViewProps } from './types';

export type { MapHandle, MapMarker, MapViewProps, Region } from './types';

const LeafletMap = lazy(() =>
  untilLoaded(async () => {
    await loadStyles();
    return import('./LeafletMap');
  }),
);

/** The build names the map's styles in the page, and leaves them to be loaded here. */
const loadStyles = () =>
  new Promise((resolve, reject) => {
    const named = document.querySelector<HTMLMetaElement>('meta[name="map-styles"]');
    if (!named) return resolve(undefined);
    const link = document.createElement('link');
    const fail = () => {
      link.remove();
      reject(new Error("The map's styles could not be loaded"));
    };
    // A Wi-Fi sign-in page brings none.
    const onload = () => (link.sheet?.cssRules.length ? resolve(undefined) : fail());
    Object.assign(link, { rel: 'stylesheet', href: named.content, onload, onerror: fail });
    document.head.append(link);
  });

export function MapView(props: MapViewProps) {
  return (
    <Suspense>
      <LeafletMap {...props} />
    </Suspense>
  );
}
