/*
 * Checks that `latestMiddleware` lets through only the answer to the newest start of a thunk
 * wrapped in `latestOnly`, and leaves a plain thunk alone. `run` puts a function into `answers`
 * for each start, in order of starting, and the test calls these to settle the requests in the
 * order it wants.
 */
import { configureStore, createAsyncThunk, createReducer } from '@reduxjs/toolkit';

import { latestMiddleware, latestOnly } from './latest';

it('drops the answers to earlier starts, and only those', async () => {
  const answers: ((text?: string) => void)[] = [];
  const run = () =>
    new Promise<string>((resolve, reject) =>
      answers.push(text => (text ? resolve(text) : reject(new Error('late')))),
    );
  const search = latestOnly(createAsyncThunk('search', run));
  const plain = createAsyncThunk('plain', run);
  const store = configureStore({
    reducer: createReducer({ loading: false, found: [] as string[] }, on => {
      for (const thunk of [search, plain]) {
        on.addCase(thunk.pending, state => {
          state.loading = true;
        });
        on.addCase(thunk.fulfilled, (state, { payload }) => {
          state.loading = false;
          state.found.push(payload);
        });
        on.addCase(thunk.rejected, state => {
          state.loading = false;
        });
      }
    }),
    middleware: defaults => defaults().concat(latestMiddleware),
  });

  const started = [search, search, search].map(thunk => store.dispatch(thunk()));
  answers[0]?.();
  answers[1]?.('second');
  await Promise.all(started.slice(0, 2));
  // The first start failed and the second succeeded, but neither reached the reducer: `loading`
  // still belongs to the third.
  expect(store.getState()).toEqual({ loading: true, found: [] });
  answers[2]?.('third');
  await started[2];
  expect(store.getState()).toEqual({ loading: false, found: ['third'] });

  const calledOff = store.dispatch(search());
  // Nothing newer has started, so this rejection must pass, or `loading` would stay true for good.
  calledOff.abort();
  await calledOff;
  expect(store.getState().loading).toBe(false);
  const replaced = store.dispatch(search());
  const newest = store.dispatch(search());
  // Here a newer start is waiting, so the rejection is dropped and `loading` stays true until
  // `answers[5]` settles it.
  replaced.abort();
  await replaced;
  expect(store.getState().loading).toBe(true);
  answers[5]?.('sixth');
  await newest;
  expect(store.getState()).toEqual({ loading: false, found: ['third', 'sixth'] });

  // Emptied so that the plain starts are numbered from 0.
  answers.length = 0;
  const plainOnes = [store.dispatch(plain()), store.dispatch(plain())];
  answers[1]?.('second');
  answers[0]?.('first');
  await Promise.all(plainOnes);
  // Both plain answers arrive, in the order they were settled and not that of their starts.
  expect(store.getState().found).toEqual(['third', 'sixth', 'second', 'first']);
});
