/*
 * Gives screens one object with the payment state and the actions that change it. Each action
 * wraps a dispatch, and requests that need a terminal get it from the state on the way. Some
 * actions return their outcome for the caller to await, while others return nothing and leave it
 * to the state. The actions are made once per `dispatch`, and the state is read anew with each
 * change to the payment slice.
 */
import { useMemo } from 'react';

import { type AppDispatch, useAppDispatch, useAppSelector } from '@/core/store';
import { userSelectors } from '@/features/account';

import {
  type CardToken,
  createUserPaymentMethodThunk,
  editUserPaymentMethodsThunk,
  getCardOrderInfoThunk,
  getOrderDetailThunk,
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
} from './paymentSlice';
import type { ChargeRequest, FormRequest, PaymentMethod } from './types';

function actionsOf(dispatch: AppDispatch) {
  // Dispatching a function reads the state at the moment of the call. The actions therefore need
  // no state from a render and can stay the same objects. A terminal that arrives later doesn't
  // reach a request already sent.
  const terminal = () => dispatch((_, getState) => getState().payment.terminal);
  return {
    // Each of these gives its outcome: the action with the answer, or with the failure.
    getOrderInfo: (id: string) => dispatch(getPaymentOrderInfoThunk({ id, terminal: terminal() })),
    /** Guests have no saved cards: nothing is asked for them. */
    getUserPaymentMethods: async () => {
      // Read at the time of the call as well, so a login or logout after the screen was rendered
      // is taken into account.
      const member = dispatch((_, getState) =>
        userSelectors.isLoggedInSelector(getState())
          ? userSelectors.userContactSelector(getState()).partnerId
          : undefined,
      );
      // For guests the result is null and not an action, so callers have to tell the two apart
      // before they look at an outcome.
      return member === undefined ? null : dispatch(getUserPaymentMethodsThunk(Number(member)));
    },
    createUserPaymentMethod: (card: PaymentMethod) => dispatch(createUserPaymentMethodThunk(card)),
    // Changing and removing a card go through the same request; `delete` travels along with the
    // card's fields.
    editUserPaymentMethods: (card: PaymentMethod & { delete?: boolean }) =>
      dispatch(editUserPaymentMethodsThunk(card)),
    getPaymentTokenMethod: (order: string) => dispatch(getPaymentTokenMethodThunk(order)),
    getCardOrderInfo: (card: CardToken) =>
      dispatch(getCardOrderInfoThunk({ ...card, terminal: terminal() })),
    // The terminal is left out of the type because callers don't choose it. Spread last, the one
    // in the state would win even if a request carried its own.
    setPayment: (request: Omit<ChargeRequest, 'terminal'>) =>
      dispatch(setPaymentThunk({ ...request, terminal: terminal() })),

    // The state tells how these end.
    /** `brand` is the restaurant's own business line: an order's is `extractDM` of it. */
    getTerminal: (of: { brand: string; restaurant: string }) => void dispatch(getTerminalThunk(of)),
    // `void` drops the promise: awaiting this call tells nothing about whether the form has
    // arrived.
    getPaymentForm: (request: Omit<FormRequest, 'terminal'>) =>
      void dispatch(getPaymentFormThunk({ ...request, terminal: terminal() })),
    getOrderDetail: (order: { id: string }) => void dispatch(getOrderDetailThunk(order)),

    setPaymentMethodSelected: (paymentMethod: PaymentMethod) =>
      dispatch(setPaymentMethod({ paymentMethod })),
    clearPaymentMethodSelected: () => dispatch(clearPaymentMethod()),
    clearServiceMessage: () => dispatch(clearMessage()),
    clearTokenCurrentCard: () => dispatch(clearCurrentCard()),
    clearTokenizedCurrentCard: () => dispatch(clearTokenizedCard()),
    setTemporalPaymentMethod: (card: { data: PaymentMethod }) =>
      dispatch(setTemporalPaymentMethodAction(card)),
    clearTemporalPaymentMethod: () => dispatch(clearTemporalPaymentMethodAction()),
    setAskSaveCard: () => dispatch(setAskSaveCardAction()),
    clearAskSaveCard: () => dispatch(clearAskSaveCardAction()),
    // The amount is text and is passed on as given, with no conversion between euros and cents
    // here.
    setPaymentAmount: (amount: string) => dispatch(setPaymentAmountAction({ amount })),
    clearPaymentAmount: () => dispatch(clearPaymentAmountAction()),
    clearPaymentFullState: () => dispatch(clearPaymentData()),
    clearPaymentFullFinished: () => dispatch(clearPaymentFinished()),
  };
}

/** Cards and card payments, for every screen that charges one. */
export function usePayment() {
  const dispatch = useAppDispatch();
  // Keeps each action the same between renders, so screens can name them as dependencies of
  // effects and callbacks without running those again.
  const actions = useMemo(() => actionsOf(dispatch), [dispatch]);
  // The names taken out here are given back below under clearer ones, and `state` holds the rest.
  // It is spread after the actions, so a state field named like an action would replace it.
  // Selecting the whole slice means that any change to it renders the calling screen again.
  const { data, card, token, orderDetail, ...state } = useAppSelector(({ payment }) => payment);
  return {
    ...actions,
    ...state,
    paymentMethods: data.user,
    orderInfo: data.orderInfo,
    messageEdit: data.message,
    currentCard: card,
    tokenizedPayment: token,
    paymentAmount: state.payment.amount,
    orderDetail: orderDetail.data,
    loadingOrderDetail: orderDetail.loading,
  };
}
