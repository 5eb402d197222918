import { type ComponentType, lazy, useEffect, useState } from 'react';

import { useAppDispatch } from '@/core/store';
import { showNoConnectionModal } from '@/core/utils';

import { reportFailure } from '../reportFailure';

/**
 * A screen whose code comes when it first opens. Once loaded it is drawn at once: a suspended
 * one would wait behind the spinner that React keeps up for a moment.
 */
export function loadedOnOpening<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let Loaded: ComponentType<Props> | undefined;
  const remember = async () => {
    const [screen] = await Promise.all([load(), import('../startUp/neighbours')]);
    return (Loaded ??= screen);
  };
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

  function Screen(props: Props) {
    const [Chosen] = useState(() => (Loaded ?? Awaited) as ComponentType<Props>);
    return <Chosen {...props} />;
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
