import { useCallback, useEffect } from 'react';

import { loadOf, useLoad } from '@/core/loading';
import { type AppThunk, type Services, useAppDispatch } from '@/core/store';

/** Starts an operation each time that the calling screen opens. Gives the way to start it again. */
export function useOnOpening(operation: () => AppThunk<unknown>) {
  const dispatch = useAppDispatch();
  const reload = useCallback(() => void dispatch(operation()), [dispatch, operation]);
  useEffect(reload, [reload]);
  return reload;
}

/**
 * One record of a list: at once when `held`, by the screen that leads here; looked up in what
 * `read`, which must stay the same, brings when a link or a reload does. An empty list when it has
 * been withdrawn.
 */
export function useRecord<Item extends { id: string }>(
  id: string,
  held: Item | undefined,
  read: (services: Services, signal: AbortSignal) => Promise<Item[]>,
) {
  const { load, reload } = useLoad(
    (services, signal) =>
      held
        ? undefined
        : read(services, signal).then(items => items.filter(item => item.id === id).slice(0, 1)),
    [held, id, read],
  );
  return { load: held ? loadOf(false, [held]) : load, reload };
}
