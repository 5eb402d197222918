import { type DependencyList, useCallback, useEffect, useState } from 'react';

import { handleError } from '../errors';
import { currentMember, type Services, useAppDispatch, useAppSelector } from '../store';
import { dataOf, type Load } from './load';

/**
 * Data that only the calling screen needs, read when it opens and whenever `dependencies` change.
 * `read` gives nothing while there is nothing to ask for yet.
 */
export function useLoad<Data>(
  read: (services: Services, signal: AbortSignal) => Promise<Data> | undefined,
  dependencies: DependencyList,
): { load: Load<Data>; reload: () => void } {
  const dispatch = useAppDispatch();
  const [load, setLoad] = useState<Load<Data>>({ status: 'pending' });
  const [attempt, setAttempt] = useState(0);
  // What was read for others must not be drawn for these.
  const [asked, setAsked] = useState(dependencies);
  if (dependencies.some((value, place) => !Object.is(value, asked[place]))) {
    setAsked(dependencies);
    setLoad({ status: 'pending' });
  }
  // Nor what a member was told for whoever comes after them.
  const member = useAppSelector(currentMember);
  const [reader, setReader] = useState(member);
  if (member !== reader) {
    setReader(member);
    if (reader !== undefined) {
      setLoad({ status: 'pending' });
      setAttempt(attempt + 1);
    }
  }

  useEffect(() => {
    const request = new AbortController();
    const isWanted = () => !request.signal.aborted;
    dispatch((_, __, services) => read(services, request.signal))?.then(
      data => isWanted() && setLoad({ status: 'ok', data }),
      (failure: unknown) =>
        isWanted() &&
        setLoad(held => ({ status: 'failed', error: handleError(failure), last: dataOf(held) })),
    );
    return () => request.abort();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the linter checks them at each call
  }, [dispatch, attempt, ...dependencies]);

  const reload = useCallback(() => {
    setLoad(held => ({ status: 'pending', last: dataOf(held) }));
    setAttempt(count => count + 1);
  }, []);
  return { load, reload };
}
