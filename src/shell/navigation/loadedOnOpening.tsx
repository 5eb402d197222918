import { type ComponentType, lazy, useEffect, useState } from 'react';

import { useAppDispatch } from '@/core/store';
import { showNoConnectionModal } from '@/core/utils';

import { reportFailure } from '../reportFailure';

/** The modules that have come. Several screens may stand in one. */
const modules = new Map<unknown, object>();

/**
 * A screen whose code comes when it first opens. Once its module has come it is drawn at once: a
 * suspended one would wait behind the spinner that React keeps up for a moment.
 */
export function loadedOnOpening<Name extends string, Props extends object>(
  module: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
) {
  const load = async (): Promise<ComponentType<Props>> => {
    const [screens] = await Promise.all([module(), import('../startUp/neighbours')]);
    modules.set(module, screens);
    return screens[name];
  };
  const loaded = () =>
    (modules.get(module) as Record<Name, ComponentType<Props>> | undefined)?.[name];
  const awaited = () =>
    lazy<ComponentType<Props>>(async () => {
      try {
        return { default: await load() };
      } catch (failure) {
        reportFailure('A screen could not be loaded')(failure);
        return { default: Unreachable };
      }
    });
  let Awaited = awaited();

  function Screen(props: Props) {
    const [Chosen] = useState(() => (loaded() ?? Awaited) as ComponentType<Props>);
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
  return { Screen, load };
}
