import { shallowEqual, useSelector } from 'react-redux';

import type { RootState } from '.';

type Selectors = Record<string, (state: RootState) => unknown>;
type Values<S extends Selectors> = { [Name in keyof S]: ReturnType<S[Name]> };

/** The selectors' values by name; a screen is drawn again when one of them changes. */
export const useValues = <S extends Selectors>(selectors: S) =>
  useSelector(
    (state: RootState) =>
      Object.fromEntries(
        Object.entries(selectors).map(([name, select]) => [name, select(state)]),
      ) as Values<S>,
    shallowEqual,
  );
