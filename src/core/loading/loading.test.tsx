/*
 * Exercises useLoad against a service whose promises the test settles by hand, and follow against
 * a real thunk. In the first part each request is recorded with its abort signal, so a test
 * decides when and in which order answers arrive. In the second, a middleware records the slice's
 * state after each action, and the whole sequence is compared at the end.
 */
import { createSlice } from '@reduxjs/toolkit';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { type PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import type { AppError } from '../errors';
import { createAppThunk, createStore } from '../store';
import { follow, useLoad } from '.';

describe('useLoad', () => {
  // Requests in the order they were made; asked[1] is the second one, whichever is answered first.
  const asked: {
    id: string;
    signal: AbortSignal;
    answer: (text: string) => void;
    fail: () => void;
  }[] = [];
  const cms = {
    getCmsParams: (id: string, signal: AbortSignal) =>
      new Promise<string>((answer, reject) =>
        asked.push({ id, signal, answer, fail: () => reject({ code: 'DOWN', message: 'down' }) }),
      ),
  };
  // createStore runs at each render of the wrapper, so a rerender brings a new store as well as a
  // new id.
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={createStore({ services: { cms: cms as never } })}>{children}</Provider>
  );
  const show = (id?: string) =>
    renderHook(
      ({ wanted }: { wanted?: string }) =>
        useLoad(
          (services, signal) =>
            wanted === undefined
              ? undefined
              : (services.cms as unknown as typeof cms).getCmsParams(wanted, signal),
          [wanted],
        ),
      { wrapper, initialProps: { wanted: id } as { wanted?: string } },
    );
  // Emptied in place, because getCmsParams pushes to this same array.
  beforeEach(() => (asked.length = 0));

  it('keeps the last data while it asks again, and when that fails', async () => {
    const { result } = show('a');
    expect(result.current.load).toEqual({ status: 'pending' });
    await act(async () => asked[0]?.answer('one'));
    expect(result.current.load).toEqual({ status: 'ok', data: 'one' });
    // The effect runs before act returns, so the second request is in asked[1] by the time it is
    // failed below.
    act(() => result.current.reload());
    expect(result.current.load).toEqual({ status: 'pending', last: 'one' });
    await act(async () => asked[1]?.fail());
    const error = { code: 'DOWN', message: 'down' };
    expect(result.current.load).toEqual({ status: 'failed', error, last: 'one' });
  });

  it('never shows what was read for something else', async () => {
    const { result, rerender, unmount } = show();
    // Without an id the read gives undefined, no promise is chained, and the load stays pending.
    expect(asked).toHaveLength(0);
    rerender({ wanted: 'a' });
    rerender({ wanted: 'b' });
    expect(asked.map(({ signal }) => signal.aborted)).toEqual([true, false]);
    // The answer for 'a' arrives last, yet its signal was aborted by the change to 'b', so it is
    // dropped.
    await act(async () => {
      asked[1]?.answer('of b');
      asked[0]?.answer('of a');
    });
    await waitFor(() => expect(result.current.load).toEqual({ status: 'ok', data: 'of b' }));
    rerender({ wanted: 'c' });
    // No `last` here: new dependencies reset the load during render, whereas reload keeps the old
    // data.
    expect(result.current.load).toEqual({ status: 'pending' });
    unmount();
    expect(asked[2]?.signal.aborted).toBe(true);
  });
});

it('follow keeps flag, answer and failure in step, and a request called off is no failure', async () => {
  const run = createAppThunk('run', async (ok: boolean) => {
    if (!ok) throw { code: 'NO', message: 'no' };
    return 'yes';
  });
  // The cast gives `problem` the type that follow demands of an error field; a bare null would not
  // be accepted.
  const initialState = { busy: false, problem: null as AppError | null, data: '' };
  const slice = createSlice({
    name: 'followed',
    initialState,
    reducers: {},
    extraReducers: on =>
      follow(on, run, {
        loading: 'busy',
        error: 'problem',
        done: (state, answer) => {
          state.data = answer;
        },
      }),
  });
  const states: unknown[] = [];
  const store = createStore({
    middleware: [
      () => next => action => {
        // The reducer is run by hand on the last recorded state. For the first action that is
        // undefined, so it starts from initialState.
        states.push(slice.reducer(states.at(-1) as typeof initialState, action as never));
        return next(action);
      },
    ],
  });
  await store.dispatch(run(true));
  await store.dispatch(run(false));
  const calledOff = store.dispatch(run(true));
  // Aborting rejects the thunk with meta.aborted set, which follow turns into a null failure; data
  // keeps the 'yes' of the first run.
  calledOff.abort();
  await calledOff;
  expect(states).toEqual([
    { busy: true, problem: null, data: '' },
    { busy: false, problem: null, data: 'yes' },
    { busy: true, problem: null, data: 'yes' },
    { busy: false, problem: expect.objectContaining({ code: 'NO', message: 'no' }), data: 'yes' },
    { busy: true, problem: null, data: 'yes' },
    { busy: false, problem: null, data: 'yes' },
  ]);
});
