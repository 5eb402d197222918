import type { AppError } from '../errors';

/** Data on their way. `last` stays on screen while newer ones load, or could not be loaded. */
export type Load<Data> =
  | { status: 'pending'; last?: Data }
  | { status: 'ok'; data: Data }
  | { status: 'failed'; error: AppError; last?: Data };

export const dataOf = <Data>(load: Load<Data>): Data | undefined =>
  load.status === 'ok' ? load.data : load.last;

/** The same out of a slice that keeps a flag, its data and a failure side by side. */
export function loadOf<Data>(
  loading: boolean,
  data: Data | undefined,
  error?: AppError | null,
): Load<Data> {
  if (loading) return { status: 'pending', last: data };
  if (error) return { status: 'failed', error, last: data };
  return data === undefined ? { status: 'pending' } : { status: 'ok', data };
}
