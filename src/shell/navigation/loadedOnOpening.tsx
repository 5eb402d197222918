import { type ComponentType, lazy, useEffect, useState } from 'react';

import { useAppDispatch } from '@/core/store';
import { hideModal, showNoConnectionModal } from '@/core/utils';
import { untilLoaded } from '@/platform/untilLoaded';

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
  let arrive: (screen: ComponentType<Props>) => void;
  const arrival = new Promise<ComponentType<Props>>(resolve => (arrive = resolve));
  const load = async () => {
    const [screens] = await Promise.all([module(), import('../startUp/neighbours')]);
    modules.set(module, screens);
    arrive(screens[name]);
  };
  const loaded = () =>
    (modules.get(module) as Record<Name, ComponentType<Props>> | undefined)?.[name];

  /** Waits for a connection, however long that takes. Whoever else calls `load` brings it, too. */
  const Standing = lazy(async () => {
    void untilLoaded(load);
    return { default: await arrival };
  }) as ComponentType<Props>;
  const awaited = () =>
    lazy(async () => {
      try {
        await load();
        return { default: await arrival };
      } catch (failure) {
        reportFailure('A screen could not be loaded')(failure);
        return { default: Unreachable };
      }
    });
  let Awaited = awaited();

  /**
   * What a browser shows of a new screen while offline: a dialog that leads back, over its frame.
   * Once the screen comes, there is nothing left to tell.
   */
  function Unreachable(props: Props) {
    const dispatch = useAppDispatch();
    const [isTold, setIsTold] = useState(false);
    useEffect(() => {
      // The next visit tries at once, and tells again.
      Awaited = awaited();
      dispatch(showNoConnectionModal());
      setIsTold(true);
      let isLeft = false;
      void arrival.then(() => !isLeft && dispatch(hideModal()));
      return () => {
        isLeft = true;
      };
    }, [dispatch]);
    return isTold && <Standing {...props} />;
  }

  const drawnBy = (late: () => unknown) =>
    function Screen(props: Props) {
      const [Chosen] = useState(() => (loaded() ?? late()) as ComponentType<Props>);
      return <Chosen {...props} />;
    };
  return {
    Screen: drawnBy(() => Awaited),
    /** For what stands beside the screens all the time, and keeps nobody from them. */
    Standing: drawnBy(() => Standing),
    load,
  };
}
