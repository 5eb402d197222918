import { useState } from 'react';

/** A copy that the component may change on its own until its owner gives another value. */
export function useOwnCopy<T>(given: T) {
  const [held, setHeld] = useState({ given, own: given });
  const current = Object.is(held.given, given) ? held : { given, own: given };
  if (current !== held) setHeld(current);
  return [current.own, (own: T) => setHeld({ given, own })] as const;
}
