/*
 * Tries out a whole store: how a member's state is emptied, how reducers join a running store, and
 * how services are made. `setUp` registers the reducers and the way to read the member before it
 * creates the store, and hands out `answers`, with which a test settles each read when it chooses.
 * Reducers and service factories are kept per module, so the tests share what they register, while
 * each store holds its own state.
 */
import { createSlice, type UnknownAction } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import {
  addServices,
  addToState,
  createPublicThunk,
  createStore,
  ofMember,
  registerMember,
  useAppSelector,
} from '.';

type Answer = (text: string) => void;

/** A store with a member, their notes, and a state that is nobody's. */
function setUp() {
  const answers: Answer[] = [];
  const read = createPublicThunk(
    'read',
    () => new Promise<string>(resolve => answers.push(resolve)),
  );
  const notes = createSlice({
    name: 'notes',
    initialState: { loading: false, found: [] as string[] },
    reducers: {},
    extraReducers: on => {
      on.addCase(read.pending, state => {
        state.loading = true;
      });
      on.addCase(read.fulfilled, (state, { payload }) => {
        state.loading = false;
        state.found.push(payload);
      });
    },
  });
  const member = createSlice({
    name: 'member',
    initialState: null as number | null,
    reducers: { signIn: (_, { payload }: { payload: number }) => payload, signOut: () => null },
  });
  const added = { who: member.reducer, own: ofMember(notes.reducer), open: notes.reducer };
  addToState(added as never);
  // A guest has to read as undefined. Null would count as a member, and signing in would then
  // empty the state as if somebody had left.
  registerMember(state => (state as never as { who: number | null }).who ?? undefined);
  const store = createStore();
  const state = () => store.getState() as unknown as Record<'own' | 'open', { found: string[] }>;
  return { store, state, answers, read, ...member.actions };
}

it.each(['signing out', 'a change of member'])(
  '%s empties what was theirs, for good',
  async how => {
    const { store, state, answers, read, signIn, signOut } = setUp();
    // Going from guest to member is no departure, so this answer still counts after `signIn(1)`.
    const asGuest = store.dispatch(read());
    store.dispatch(signIn(1));
    answers[0]?.('asked as a guest');
    await asGuest;
    expect(state().own).toEqual({ loading: false, found: ['asked as a guest'] });

    const late = store.dispatch(read());
    store.dispatch(how === 'signing out' ? signOut() : signIn(2));
    expect(state().own).toEqual({ loading: false, found: [] });
    answers[1]?.('late');
    await late;
    expect(state().own).toEqual({ loading: false, found: [] });
    // The bare reducer takes the late answer that `ofMember` turned away: the action does reach
    // the reducers, only marked as late.
    expect(state().open.found).toEqual(['asked as a guest', 'late']);

    const next = store.dispatch(read());
    answers[2]?.('new');
    await next;
    expect(state().own.found).toEqual(['new']);
  },
);

it('takes in state that arrives later, or again, and keeps what it holds', () => {
  const { store, signIn } = setUp();
  store.dispatch(signIn(5));
  const { result } = renderHook(
    () => useAppSelector(state => (state as unknown as { late?: string }).late),
    { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> },
  );
  expect(result.current).toBeUndefined();

  const add = (ending: string) =>
    act(() =>
      addToState({
        late: (held = 'here', { type }: UnknownAction) => (type === 'go' ? held + ending : held),
      } as never),
    );
  // Takes the reducer's default, 'here'. The first 'go' makes it 'here!', and the reducer that
  // replaces this one carries on from there to 'here!?'.
  add('!');
  expect(result.current).toBe('here');
  act(() => void store.dispatch({ type: 'go' }));
  // As when a developer saves a slice while the app runs.
  add('?');
  act(() => void store.dispatch({ type: 'go' }));
  expect(result.current).toBe('here!?');
  expect(store.getState()).toMatchObject({ who: 5 });
});

it('makes a service once, when it is first needed, and none that has a fake', async () => {
  const make = jest.fn(() => ({}));
  addServices({ own: make, faked: make } as never);
  const store = createStore({ services: { faked: 'fake' } as never });
  const read = (name: string) =>
    store.dispatch((_, __, services) => (services as unknown as Record<string, unknown>)[name]);
  expect(make).not.toHaveBeenCalled();
  // Operations reach a service through a new proxy each time, so two reads are equal but not
  // identical. That it was made once shows in the count below.
  expect(read('own')).toEqual(read('own'));
  expect(read('faked')).toBe('fake');
  expect(make).toHaveBeenCalledTimes(1);
  expect(() => read('absent')).toThrow('absent');
});
