import { createSlice } from '@reduxjs/toolkit';

import { addToState, createAppThunk, createStore, ofMember, registerMember } from '.';

type Answer = (text: string) => void;

/** A store with a member, their notes, and a state that is nobody's. */
function setUp() {
  const answers: Answer[] = [];
  const read = createAppThunk('read', () => new Promise<string>(resolve => answers.push(resolve)));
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
  registerMember(state => (state as never as { who: number | null }).who ?? undefined);
  const store = createStore();
  const state = () => store.getState() as unknown as Record<'own' | 'open', { found: string[] }>;
  return { store, state, answers, read, ...member.actions };
}

it.each(['signing out', 'a change of member'])(
  '%s empties what was theirs, for good',
  async how => {
    const { store, state, answers, read, signIn, signOut } = setUp();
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
    expect(state().open.found).toEqual(['asked as a guest', 'late']);

    const next = store.dispatch(read());
    answers[2]?.('new');
    await next;
    expect(state().own.found).toEqual(['new']);
  },
);

it('takes in state that arrives later, and keeps what it holds', () => {
  const { store, state, signIn } = setUp();
  store.dispatch(signIn(5));
  const late = createSlice({ name: 'late', initialState: 'here', reducers: {} });
  addToState({ late: late.reducer } as never);
  expect(state()).toMatchObject({ who: 5, late: 'here' });
});
