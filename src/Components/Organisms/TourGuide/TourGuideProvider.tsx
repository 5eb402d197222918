/*
 * Creates the tour that the zones and useTourGuide share through context, and draws the overlay
 * while a step is set. The overlay's code is imported when the first step is to be shown; if that
 * import fails, NoTour takes its place and stops the tour, so that the hooks see it end.
 */
import { lazy, type ReactNode, Suspense, useEffect, useState, useSyncExternalStore } from 'react';

import { Colors, Spacer } from '@/theme';

import { createTour, type Tour, TourContext } from './tour';
import type { TourLook } from './TourOverlay';

// Most starts show no tour.
const TourOverlay = lazy(async () => {
  const loaded = await import('./TourOverlay').catch(() => undefined);
  return { default: loaded?.TourOverlay ?? NoTour };
});

/** Stands in when there is no connection to load the tour over. */
function NoTour({ tour }: { tour: Tour }) {
  useEffect(() => tour.stop(), [tour]);
  return null;
}

type TourGuideProviderProps = Partial<TourLook> & { children?: ReactNode };

export function TourGuideProvider({
  children,
  labels = { previous: 'Anterior', next: 'Siguiente', skip: 'Saltar', finish: '¡Listo!' },
  tooltipPaddingTop = Spacer.spacer24,
  backdropColor = Colors.general.shade.dark[3],
  animationDuration = 300,
}: TourGuideProviderProps) {
  // The initializer runs once per mounted provider, so the context value stays the same and a step
  // change redraws just the store's subscribers.
  const [tour] = useState(createTour);
  return (
    <TourContext value={tour}>
      {children}
      <RunningTour
        tour={tour}
        look={{ labels, tooltipPaddingTop, backdropColor, animationDuration }}
      />
    </TourContext>
  );
}

function RunningTour({ tour, look }: { tour: Tour; look: TourLook }) {
  const { currentStep } = useSyncExternalStore(tour.subscribe, tour.get);
  const zone = currentStep === undefined ? undefined : tour.zone(currentStep);
  return zone ? (
    <Suspense fallback={null}>
      <TourOverlay tour={tour} zone={zone} {...look} />
    </Suspense>
  ) : null;
}
