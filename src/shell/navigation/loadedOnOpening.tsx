import { type ComponentType, lazy, useState } from 'react';

/**
 * A screen whose code comes when it first opens. Once loaded it is drawn at once: a suspended
 * one would wait behind the spinner that React keeps up for a moment.
 */
export function loadedOnOpening(load: () => Promise<ComponentType>) {
  let Loaded: ComponentType | undefined;
  const remember = async () => (Loaded ??= await load());
  const Awaited = lazy(async () => ({ default: await remember() }));
  function Screen() {
    const [Chosen] = useState(() => Loaded ?? Awaited);
    return <Chosen />;
  }
  return { Screen, load: remember };
}
