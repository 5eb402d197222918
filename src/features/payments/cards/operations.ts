/*
 * Defines the asynchronous operations behind cards and card payments, each handing its argument to
 * one of the services in `extra`. The slice follows them to keep answers, and `usePayment`
 * dispatches them. The two that change saved cards go without `latestInState`, which wraps the
 * others.
 */
import { createAppThunk, latestInState } from '@/core/store';

import type { ChargeRequest, FormRequest, PaymentMethod } from './types';

/**
 * Keeps counting across reads, so a list read again shares no id with the earlier one: two cards
 * get "1" and "2", then "3" and "4".
 */
let lastCardId = 0;

export const getUserPaymentMethodsThunk = latestInState(
  createAppThunk('payment/get-user-methods', async (memberNumber: number, { extra }) => {
    const cards = await extra.savedCards.findPaymentMethods(memberNumber);
    return cards.map(card => ({ ...card, id: String(++lastCardId) }));
  }),
);

export const createUserPaymentMethodThunk = createAppThunk(
  'payment/create-payment-method',
  (card: PaymentMethod, { extra }) => extra.savedCards.createPaymentMethod(card),
);

/**
 * `delete` is a reserved word and can't name a variable, so it becomes `remove` and travels apart
 * from the card's own fields.
 */
export const editUserPaymentMethodsThunk = createAppThunk(
  'payment/edit-user-methods',
  ({ delete: remove, ...card }: PaymentMethod & { delete?: boolean }, { extra }) =>
    extra.savedCards.editPaymentMethods(card, remove),
);

export const getPaymentOrderInfoThunk = latestInState(
  createAppThunk(
    'payment/get-payment-info',
    ({ id, terminal }: { id: string; terminal?: string }, { extra }) =>
      extra.cardGateway.getPaymentInfo(id, terminal),
  ),
);

export const getPaymentTokenMethodThunk = latestInState(
  createAppThunk('payment/get-payment-token', (order: string, { extra }) =>
    extra.payments.getDetails(order),
  ),
);

export interface CardToken {
  idUser?: string;
  tokenUser?: string;
}

export const getCardOrderInfoThunk = latestInState(
  createAppThunk(
    'payment/get-card-info',
    ({ idUser, tokenUser, terminal }: CardToken & { terminal?: string }, { extra }) =>
      extra.cardGateway.getCardInfo(terminal, idUser, tokenUser),
  ),
);

export const setPaymentThunk = latestInState(
  createAppThunk('payment/set-payment', (request: ChargeRequest, { extra }) =>
    extra.cardGateway.preauthPayment(request),
  ),
);

export const getPaymentFormThunk = latestInState(
  createAppThunk('payment/get-payment-form', async (request: FormRequest, { extra }) => {
    const { challengeUrl } = await extra.cardGateway.getForm(request);
    // The request itself succeeded, so only this throw makes the operation fail and sets `error`
    // in the state.
    if (!challengeUrl) throw { message: 'The gateway gave no card form' };
    return challengeUrl;
  }),
);

export const getTerminalThunk = latestInState(
  createAppThunk(
    'payment/get-terminal',
    ({ brand, restaurant }: { brand: string; restaurant: string }, { extra }) =>
      extra.payments.getTPV(brand, restaurant),
  ),
);
