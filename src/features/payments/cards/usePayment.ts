/*
 * Gives components one hook for acting on cards and payments and for reading their state. Actions
 * dispatch operations or slice actions, and those that need the gateway's terminal or the member's
 * number take it from the store when called. Operations resolve to their answer, or to undefined
 * on failure, so callers check the result instead of catching. Components name the values they
 * want, and each name stands for one selector.
 */
import { useMemo } from 'react';

import { type AppDispatch, type RootState, useAppDispatch, useValues } from '@/core/store';
import { userSelectors } from '@/features/account';

import {
  type CardToken,
  createUserPaymentMethodThunk,
  editUserPaymentMethodsThunk,
  getCardOrderInfoThunk,
  getPaymentFormThunk,
  getPaymentOrderInfoThunk,
  getPaymentTokenMethodThunk,
  getTerminalThunk,
  getUserPaymentMethodsThunk,
  setPaymentThunk,
} from './operations';
import {
  clearAskSaveCardAction,
  clearCurrentCard,
  clearMessage,
  clearPaymentAmountAction,
  clearPaymentData,
  clearPaymentFinished,
  clearPaymentMethod,
  clearTemporalPaymentMethodAction,
  clearTokenizedCard,
  setAskSaveCardAction,
  setPaymentAmountAction,
  setPaymentMethod,
  setTemporalPaymentMethodAction,
} from './slice';
import type { ChargeRequest, FormRequest, PaymentMethod } from './types';

/** What an operation answers; nothing when it fails, which the state tells as well. */
const answerOf = <Answer>(outcome: { unwrap: () => Promise<Answer> }) =>
  outcome.unwrap().catch(() => undefined);

/**
 * Needs nothing but `dispatch`, so the actions can be built once and still see the current state.
 */
function actionsOf(dispatch: AppDispatch) {
  // Dispatches a small thunk just to get at `getState`. The terminal is thus the one at the moment
  // of the call, even if it changed after the last render.
  const terminal = () => dispatch((_, getState) => getState().payment.terminal);
  return {
    getOrderInfo: (id: string) =>
      answerOf(dispatch(getPaymentOrderInfoThunk({ id, terminal: terminal() }))),
    /** Guests have no saved cards: nothing is asked for them. */
    getUserPaymentMethods: async () => {
      // Undefined for a guest, and likewise for a member whose profile has no number yet.
      const member = dispatch((_, getState) =>
        userSelectors.isLoggedInSelector(getState())
          ? userSelectors.userContactSelector(getState()).partnerId
          : undefined,
      );
      // Null means that nothing was asked, while a failed read gives undefined.
      if (member === undefined) return null;
      return answerOf(dispatch(getUserPaymentMethodsThunk(Number(member))));
    },
    // A "KO" is still an answer and is returned as such; only a failed operation gives undefined.
    createUserPaymentMethod: (card: PaymentMethod) =>
      answerOf(dispatch(createUserPaymentMethodThunk(card))),
    editUserPaymentMethods: (card: PaymentMethod & { delete?: boolean }) =>
      answerOf(dispatch(editUserPaymentMethodsThunk(card))),
    getPaymentTokenMethod: (order: string) => answerOf(dispatch(getPaymentTokenMethodThunk(order))),
    // The terminal is spread in last, here and in the requests below, so the state's value is the
    // one sent. It is undefined while a lookup runs or after one has failed.
    getCardOrderInfo: (card: CardToken) =>
      answerOf(dispatch(getCardOrderInfoThunk({ ...card, terminal: terminal() }))),
    setPayment: (request: Omit<ChargeRequest, 'terminal'>) =>
      answerOf(dispatch(setPaymentThunk({ ...request, terminal: terminal() }))),
    getPaymentForm: (request: Omit<FormRequest, 'terminal'>) =>
      answerOf(dispatch(getPaymentFormThunk({ ...request, terminal: terminal() }))),
    /** `brand` is the restaurant's own business line: an order's is `extractDM` of it. */
    getTerminal: (of: { brand: string; restaurant: string }) =>
      answerOf(dispatch(getTerminalThunk(of))),

    setPaymentMethodSelected: (paymentMethod: PaymentMethod) =>
      dispatch(setPaymentMethod({ paymentMethod })),
    clearPaymentMethodSelected: () => dispatch(clearPaymentMethod()),
    clearServiceMessage: () => dispatch(clearMessage()),
    // Empties `card`, what the gateway told of the card; the next action empties `token`, what the
    // back office told of the order.
    clearTokenCurrentCard: () => dispatch(clearCurrentCard()),
    clearTokenizedCurrentCard: () => dispatch(clearTokenizedCard()),
    setTemporalPaymentMethod: (card: { data: PaymentMethod }) =>
      dispatch(setTemporalPaymentMethodAction(card)),
    clearTemporalPaymentMethod: () => dispatch(clearTemporalPaymentMethodAction()),
    setAskSaveCard: () => dispatch(setAskSaveCardAction()),
    clearAskSaveCard: () => dispatch(clearAskSaveCardAction()),
    setPaymentAmount: (amount: string) => dispatch(setPaymentAmountAction({ amount })),
    clearPaymentAmount: () => dispatch(clearPaymentAmountAction()),
    // Clears `data` alone, despite the wide name: the payment's result goes with the next action.
    clearPaymentFullState: () => dispatch(clearPaymentData()),
    clearPaymentFullFinished: () => dispatch(clearPaymentFinished()),
  };
}

/**
 * The keys are the names that `usePayment` accepts, so a new value becomes available by adding it
 * here.
 */
const values = {
  loading: ({ payment }: RootState) => payment.loading,
  error: ({ payment }: RootState) => payment.error,
  paymentMethods: ({ payment }: RootState) => payment.data.user,
  orderInfo: ({ payment }: RootState) => payment.data.orderInfo,
  message: ({ payment }: RootState) => payment.message,
  // The answer to a removal, as against `message`, which is the answer to a saving.
  messageEdit: ({ payment }: RootState) => payment.data.message,
  challengeUrl: ({ payment }: RootState) => payment.challengeUrl,
  loadingChallengeURL: ({ payment }: RootState) => payment.loadingChallengeURL,
  currentCard: ({ payment }: RootState) => payment.card,
  tokenizedPayment: ({ payment }: RootState) => payment.token,
  payment: ({ payment }: RootState) => payment.payment,
  // Part of `payment`, so it returns to "0,00" when a charge starts or the finished payment is
  // cleared.
  paymentAmount: ({ payment }: RootState) => payment.payment.amount,
  paymentMethodSelected: ({ payment }: RootState) => payment.paymentMethodSelected,
  temporalPaymentMethod: ({ payment }: RootState) => payment.temporalPaymentMethod,
  askSaveCard: ({ payment }: RootState) => payment.askSaveCard,
  terminal: ({ payment }: RootState) => payment.terminal,
  loadingTerminal: ({ payment }: RootState) => payment.loadingTerminal,
};

/** All that can be done with cards and card payments, with what is named of them. */
export function usePayment<Name extends keyof typeof values = never>(...names: Name[]) {
  const dispatch = useAppDispatch();
  // The actions keep their identity as long as `dispatch` does, so effects can depend on them.
  // Called without names, the hook offers the actions and selects no values.
  return {
    ...useMemo(() => actionsOf(dispatch), [dispatch]),
    ...useValues(values, names),
  };
}
