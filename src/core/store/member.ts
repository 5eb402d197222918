import { createAction, type Reducer, type Store, type UnknownAction } from '@reduxjs/toolkit';

import { forgetOwnAnswers } from '../http';
import { forgetMember } from '../storage';
import type { RootState } from '.';

type MemberOf = (state: RootState) => string | number | undefined;

let memberOf: MemberOf = () => undefined;

/** Tells the store who is signed in. The account feature does. */
export function registerMember(read: MemberOf) {
  memberOf = read;
}

export const currentMember: MemberOf = state => memberOf(state);

/** The member in the state has signed out, left the club, or given way to another one. */
const memberLeft = createAction('store/memberLeft');

/** Marks the answer to a question that was asked for a member who has left since. */
export const tooLate = (action: UnknownAction): UnknownAction => ({
  ...action,
  meta: { ...(action.meta as object), isLate: true },
});

const isLate = (action: UnknownAction) =>
  (action.meta as { isLate?: boolean } | undefined)?.isLate === true;

/** For state that sees to the member's leaving itself: late answers don't count there either. */
export const withoutLateAnswers =
  <State>(reducer: Reducer<State>): Reducer<State> =>
  (state, action) =>
    state !== undefined && isLate(action) ? state : reducer(state, action);

/** State that belongs to the member: it goes when they do, and late answers don't bring it back. */
export const ofMember = <State>(reducer: Reducer<State>): Reducer<State> =>
  withoutLateAnswers((state, action) =>
    reducer(memberLeft.match(action) ? undefined : state, action),
  );

/** Empties the member's state in the same step in which the member leaves. */
export const forgettingMembers =
  (reducer: Reducer<RootState>): Reducer<RootState> =>
  (state, action) => {
    const next = reducer(state, action);
    const member = state && memberOf(state);
    return member !== undefined && memberOf(next) !== member ? reducer(next, memberLeft()) : next;
  };

/** What the phone keeps for the member goes, too, before anybody who follows the store looks for it. */
export function forgetWithMember({ getState, subscribe }: Store<RootState>) {
  let last = memberOf(getState());
  subscribe(() => {
    const member = memberOf(getState());
    if (member !== last) forgetOwnAnswers();
    if (last !== undefined && member !== last) void forgetMember();
    last = member;
  });
}
