/*
 * Checks how long a running operation may go on and what its answer still reaches when the member,
 * the brand or the newest start changes in between. A test dispatches an operation, causes the
 * change, settles the request by hand through `calls`, and then compares the state, the requests
 * and `written`. The notes reducer is in the state twice, within `ofMember` and bare, which tells
 * what is kept from the member's state from what is kept from all state.
 */
import { createSlice } from '@reduxjs/toolkit';

import { follow } from '../loading';
import {
  addToState,
  type AppThunk,
  createAppThunk,
  createPublicThunk,
  createStore,
  isOver,
  latestInState,
  latestOnly,
  ofMember,
  registerMember,
  whileSame,
} from '.';

interface Notes {
  loading: boolean;
  found: string[];
}

const place = createSlice({
  name: 'place',
  initialState: { member: 1 as number | undefined, brand: 'Kiro' },
  reducers: {
    // `void` drops the assignment's value: Immer refuses a reducer that changes its draft and
    // returns something else as well.
    memberIs: (state, { payload }: { payload: number | undefined }) =>
      void (state.member = payload),
    brandIs: (state, { payload }: { payload: string }) => void (state.brand = payload),
  },
});
const { memberIs, brandIs } = place.actions;

interface Desk {
  desk: { read: (text: string) => Promise<string> };
}

/** Reads something, writes what it has read, and reads on. */
const steps = async (api: { dispatch: unknown; extra: unknown }, text: string) => {
  const { dispatch, extra } = api as {
    dispatch: (action: unknown) => Promise<unknown>;
    extra: Desk;
  };
  const first = await extra.desk.read(`${text} 1`);
  void dispatch(notes.actions.wrote(first));
  written.push(first);
  // This inner operation gets a turn of its own with the outer one as parent, so the second read
  // depends on both.
  await dispatch(async (_: unknown, __: unknown, services: typeof extra) =>
    services.desk.read(`${text} 2`),
  );
  written.push('second');
  return `${text} read`;
};
const written: string[] = [];
const plain = createAppThunk('plain', (text: string, api) => steps(api, text));
const open = createPublicThunk('open', (text: string, api) => steps(api, text));
const newest = latestOnly(createAppThunk('newest', (text: string, api) => steps(api, text)));
const ofBrand = whileSame(
  state => placeOf(state).brand,
  createAppThunk('ofBrand', (text: string, api) => steps(api, text)),
);
const read = latestInState(
  createAppThunk('read', (text: string, { extra }) => (extra as unknown as Desk).desk.read(text)),
);
const placeOf = (state: unknown) =>
  (state as { place: ReturnType<typeof place.getInitialState> }).place;

const notes = createSlice({
  name: 'notes',
  initialState: { loading: false, found: [] } as Notes,
  reducers: {
    wrote: ({ found }, { payload }: { payload: string }) => void found.push(payload),
  },
  extraReducers: on => {
    for (const operation of [plain, open, newest, ofBrand, read])
      follow(on, operation, {
        loading: 'loading',
        done: ({ found }, answer) => void found.push(answer),
        failed: ({ found }, { code }) => void found.push(code),
      });
  },
});

function setUp() {
  addToState({
    place: place.reducer,
    own: ofMember(notes.reducer),
    everybodys: notes.reducer,
  } as never);
  registerMember(state => placeOf(state)?.member);
  // `written` outlives a store, so it is emptied here for each one.
  written.length = 0;
  const calls: { text: string; answer: () => void; fail: () => void }[] = [];
  const read = (text: string) =>
    new Promise<string>((resolve, reject) =>
      calls.push({
        text,
        answer: () => resolve(text),
        fail: () => reject({ code: 'DOWN', message: 'down' }),
      }),
    );
  const store = createStore({ services: { desk: { read } } as never });
  const notesOf = (name: 'own' | 'everybodys') =>
    (store.getState() as unknown as Record<string, Notes>)[name];
  return { store, calls, notesOf };
}
/**
 * Lets all pending promise steps run, so that an operation gets as far as its second request.
 * Without this wait `calls[1]` would not exist yet, its `?.` would skip the answer, and the test
 * would hang.
 */
const settled = () => new Promise(setImmediate);

it.each([
  ['the member leaves', plain, memberIs(undefined)],
  ['another member signs in', plain, memberIs(2)],
  ['a newer one starts', newest, newest('newer')],
  ['people turn to another brand', ofBrand, brandIs('Pellini')],
])('an operation does nothing more when %s', async (_when, operation, next) => {
  // A failure has to end the same way as an answer: the caller meets the turn's end, not 'DOWN'.
  for (const outcome of ['answer', 'fail'] as const) {
    const { store, calls, notesOf } = setUp();
    const running = store.dispatch(operation('late'));
    void store.dispatch(next as never);
    calls[0]?.[outcome]();
    const { error } = (await running) as { error?: unknown };
    expect(isOver(error)).toBe(true);
    expect(calls.filter(({ text }) => text.startsWith('late'))).toHaveLength(1);
    expect(written).toEqual([]);
    // After a newer start, loading stays true because that one still waits for its answer. An
    // empty `found` also means that no failure code came through.
    expect(notesOf('own')).toEqual({ loading: operation === newest, found: [] });
    expect(notesOf('everybodys')).toEqual({ loading: operation === newest, found: [] });
  }
});

it('only the newest start reaches the state, while each caller gets an answer, where that is asked for', async () => {
  const { store, calls, notesOf } = setUp();
  const running = [store.dispatch(read('first')), store.dispatch(read('second'))];
  // Answered in reverse: 'second' is stored, then 'first' comes too late for the state but still
  // resolves for its caller.
  calls[1]?.answer();
  calls[0]?.answer();
  expect((await Promise.all(running)).map(({ payload }) => payload)).toEqual(['first', 'second']);
  expect(notesOf('own')).toEqual({ loading: false, found: ['second'] });
});

it('what everybody is told goes on without the member, but not into what was theirs', async () => {
  const { store, calls, notesOf } = setUp();
  const running = store.dispatch(open('news'));
  store.dispatch(memberIs(undefined));
  calls[0]?.answer();
  await settled();
  calls[1]?.answer();
  await running;
  // 'news 2' is missing because the inner read only returns it; `steps` stores the first text and
  // its own answer.
  expect(notesOf('everybodys')?.found).toEqual(['news 1', 'news read']);
  expect(notesOf('own')?.found).toEqual([]);
});

it('goes on after what it has changed itself, as do those that wait for it', async () => {
  const { store, calls } = setUp();
  const change = whileSame(state => placeOf(state).brand, (async (dispatch, getState) => {
    dispatch(brandIs('Dorrel'));
    // The operation causes this departure itself, so it is added to the count in its own turn and
    // in that of `outer`. Otherwise both would fail at their next answer.
    dispatch(memberIs(undefined));
    await dispatch(plain('after'));
    return placeOf(getState()).brand;
  }) as AppThunk<Promise<string>>);
  const outer: AppThunk<Promise<string>> = async dispatch => `${await dispatch(change)}!`;
  const running = store.dispatch(outer);
  calls[0]?.answer();
  await settled();
  calls[1]?.answer();
  expect(await running).toBe('Dorrel!');
});

it('does what people answer to it afterwards, unless the member has left', async () => {
  const { store, calls, notesOf } = setUp();
  let answer: () => unknown = () => undefined;
  const asking = latestOnly(
    createAppThunk('asking', async (text: string, { dispatch }) => {
      answer = () => dispatch(notes.actions.wrote(text));
    }),
  );
  await store.dispatch(asking('yes'));
  // Kept before the second start replaces `answer`. The first operation has finished by then, so
  // being outrun no longer stops it; only the member's leaving does.
  const later = answer;
  await store.dispatch(asking('no'));
  later();
  expect(notesOf('own')?.found).toEqual(['yes']);
  store.dispatch(memberIs(undefined));
  expect(later).toThrow(expect.objectContaining({ code: 'TURN_OVER' }));
  expect(calls).toEqual([]);
});

it('ends what it had started, and tells whoever waits', async () => {
  const { store, calls } = setUp();
  const outer: AppThunk<Promise<void>> = async dispatch => {
    // Going on without the member doesn't help here: the brand belongs to the parent's turn, and
    // when that is over, this one is too.
    await dispatch(open('inner')).unwrap();
    written.push('outer');
  };
  const running = store.dispatch(whileSame(state => placeOf(state).brand, outer));
  store.dispatch(brandIs('Pellini'));
  calls[0]?.answer();
  await expect(running).rejects.toMatchObject({ code: 'TURN_OVER' });
  expect(calls).toHaveLength(1);
  expect(written).toEqual([]);
});
