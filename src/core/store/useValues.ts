import { shallowEqual, useSelector } from 'react-redux';

import type { RootState } from '.';

type Selectors = Record<string, (state: RootState) => unknown>;
type Values<S extends Selectors> = { [Name in keyof S]: ReturnType<S[Name]> };

/**
 * The selectors' values by name, or those that are named; a screen is drawn again when one of them
 * changes.
 */
export const useValues = <S extends Selectors, Name extends keyof S = keyof S>(
  selectors: S,
  names = Object.keys(selectors) as Name[],
) =>
  useSelector(
    (state: RootState) =>
      Object.fromEntries(names.map(name => [name, selectors[name]?.(state)])) as Pick<
        Values<S>,
        Name
      >,
    shallowEqual,
  );
