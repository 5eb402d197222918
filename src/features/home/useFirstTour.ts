import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { useTourGuide } from '@/Components/Organisms/TourGuide';
import { load, save, TUTORIAL } from '@/core/storage';
import { useAppSelector } from '@/core/store';
import { heightStickyBarSelector } from '@/core/utils';

/** Until then the screen may still be sliding in, and the buttons with it. */
const SETTLED = 500;

/** Leads new people around the home screen and its bar, once on each phone. */
export function useFirstTour() {
  const { start, stop } = useTourGuide({ onStart: () => void save(TUTORIAL, true) });
  const hasBar = useAppSelector(heightStickyBarSelector) > 0;
  const isReady = useIsFocused() && hasBar;
  useEffect(() => {
    if (!isReady) return;
    const timer = setTimeout(() => void begin(), SETTLED);
    let isHere = true;
    const begin = async () => {
      const isKnown = await load(TUTORIAL);
      if (isHere && !isKnown) start();
    };
    return () => {
      isHere = false;
      clearTimeout(timer);
      stop();
    };
  }, [isReady, start, stop]);
}
