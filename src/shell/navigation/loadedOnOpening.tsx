import { type ComponentType, lazy, useEffect, useState } from 'react';

import { useAppDispatch } from '@/core/store';
import { showNoConnectionModal } from '@/core/utils';

import { reportFailure } from '../reportFailure';

/**
 * A screen whose code comes when it first opens. Once loaded it is drawn at once: a suspended
 * one would wait behind the spinner that React keeps up for a moment.
 */
export function loadedOnOpening(load: () => Promise<ComponentType>) {
  let Loaded: ComponentType | undefined;
  const remember = async () => (Loaded ??= await load());
  const awaited = () =>
    lazy(async () => {
      try {
        return { default: await remember() };
      } catch (failure) {
        reportFailure('A screen could not be loaded')(failure);
        return { default: Unreachable };
      }
    });
  let Awaited = awaited();

  function Screen() {
    const [Chosen] = useState(() => Loaded ?? Awaited);
    return <Chosen />;
  }

  /** What a browser shows of a new screen while offline. The dialog leads back; the next visit tries again. */
  function Unreachable() {
    const dispatch = useAppDispatch();
    useEffect(() => {
      Awaited = awaited();
      dispatch(showNoConnectionModal());
    }, [dispatch]);
    return null;
  }
  return { Screen, load: remember };
}
