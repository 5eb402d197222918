/*
 * Holds the state of cards and card payments and registers it, with its services, in the store.
 * Most operations run through `keep`, which empties an answer's place at the start, fills it on
 * success and sets `error` on failure. The terminal is followed separately, with a loading flag of
 * its own. Plain actions set or clear what people choose, type or enter, and several clearing
 * actions reset the shared `loading` and `error` too. A chosen card is checked against the list
 * whenever saved cards arrive.
 */
import {
  type ActionReducerMapBuilder,
  type AsyncThunk,
  createSlice,
  type PayloadAction,
} from '@reduxjs/toolkit';

import { config } from '@/core/config';
import { follow } from '@/core/loading';
import { addServices, addToState, ofMember, type ThunkTypes } from '@/core/store';

import {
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
import { PaycometService, PaymentMethodsService, PaymentService } from './services';
import { isSameCard } from './shownCards';
import type {
  CardInfo,
  PaymentMethod,
  PreauthResult,
  SavedCardAnswer,
  TokenizedPayment,
} from './types';

export interface PaymentState {
  /** An operation of the card flows runs. The one that settles last decides, as it does for `error`. */
  loading: boolean;
  error: boolean;
  data: {
    /** The member's saved cards. */
    user?: PaymentMethod[];
    orderInfo?: unknown;
    /** The answer to the last removal of a card. */
    message?: SavedCardAnswer;
  };
  /** The gateway's card form. */
  challengeUrl?: string;
  loadingChallengeURL: boolean;
  /** The answer to the last saving of a card. */
  message?: SavedCardAnswer;
  /** What the back office tells of the payment order. */
  token?: TokenizedPayment;
  /** The card just entered. */
  card?: CardInfo;
  /** Until the gateway has answered, `amount` holds what was typed: "12,50". */
  payment: PreauthResult & { amount: string };
  paymentMethodSelected?: PaymentMethod;
  /** Entered in this visit and not saved. */
  temporalPaymentMethod?: PaymentMethod;
  /** The member has still to be asked whether to save it. */
  askSaveCard: boolean;
  /** The merchant's or a restaurant's terminal at the gateway. */
  terminal?: string;
  loadingTerminal: boolean;
}

declare module '@/core/store' {
  interface RootState {
    payment: PaymentState;
  }
}

/**
 * Shared by the initial state and the resets. Immer copies on write, so setting
 * `state.payment.amount` never changes this object.
 */
const noPayment = { amount: '0,00' };

/**
 * A function, so the terminal is read from the configuration again whenever the reducer starts
 * without a state.
 */
const initialState = (): PaymentState => ({
  loading: false,
  error: false,
  data: {},
  loadingChallengeURL: false,
  payment: noPayment,
  askSaveCard: false,
  terminal: config('PAYCOMET_MERCHANT_TERMINAL'),
  loadingTerminal: false,
});

/**
 * Clears the flags that operations share. It cancels nothing: an operation still under way goes on
 * and reports later.
 */
const settle = (state: PaymentState) => {
  state.error = false;
  state.loading = false;
};

/** Follows an operation; `put` keeps its answer, and empties the place when it starts. */
function keep<Answer, Argument>(
  on: ActionReducerMapBuilder<PaymentState>,
  operation: AsyncThunk<Answer, Argument, ThunkTypes>,
  put: (state: PaymentState, answer?: Answer) => void,
  loading: 'loading' | 'loadingChallengeURL' = 'loading',
) {
  // `error` is cleared before `put` runs, because `put` may set it again, as it does for a "KO" on
  // saving.
  const take = (state: PaymentState, answer?: Answer) => {
    state.error = false;
    put(state, answer);
  };
  follow(on, operation, {
    loading,
    // Calling `put` without an answer empties the place, so an earlier result can't pass for the
    // new one. Each `put` must therefore cope with undefined.
    started: state => take(state),
    done: (state, answer) => take(state, answer),
    // The place stays as the start left it, so a failure shows as `error` with no answer.
    failed: state => {
      state.error = true;
    },
  });
}

export const paymentSlice = createSlice({
  name: 'payment',
  initialState,
  reducers: {
    setTerminal: (state, { payload }: PayloadAction<{ terminal: string }>) => {
      state.terminal = payload.terminal;
    },
    setTemporalPaymentMethodAction: (
      state,
      { payload }: PayloadAction<{ data: PaymentMethod }>,
    ) => {
      state.temporalPaymentMethod = payload.data;
    },
    // The question whether to save concerns the entered card, so it goes together with it.
    clearTemporalPaymentMethodAction: state => {
      state.temporalPaymentMethod = undefined;
      state.askSaveCard = false;
    },
    setAskSaveCardAction: state => {
      state.askSaveCard = true;
    },
    clearAskSaveCardAction: state => {
      state.askSaveCard = false;
    },
    // Writes into the same `payment` that holds the gateway's answer, and leaves its other fields
    // alone.
    setPaymentAmountAction: (state, { payload }: PayloadAction<{ amount: string }>) => {
      state.payment.amount = payload.amount;
    },
    clearPaymentAmountAction: state => {
      state.payment.amount = noPayment.amount;
    },
    setPaymentMethod: (state, { payload }: PayloadAction<{ paymentMethod: PaymentMethod }>) => {
      state.paymentMethodSelected = payload.paymentMethod;
    },
    clearPaymentMethod: state => {
      state.paymentMethodSelected = undefined;
    },
    clearMessage: state => {
      state.message = undefined;
      settle(state);
    },
    clearCurrentCard: state => {
      state.card = undefined;
      settle(state);
    },
    clearTokenizedCard: state => {
      state.token = undefined;
      settle(state);
    },
    clearPaymentFinished: state => {
      state.payment = noPayment;
      settle(state);
    },
    // Drops the saved cards, the order's information and the answer to a removal at once. The
    // chosen and the entered card lie outside `data` and stay.
    clearPaymentData: state => {
      state.data = {};
      settle(state);
    },
  },
  extraReducers: on => {
    // At the start `cards` is undefined: the list empties, but the choice is kept until there is
    // something to compare it with. If the answer then holds only token "t1" and the choice is
    // "t2", the choice survives only while "t2" is also the entered card.
    keep(on, getUserPaymentMethodsThunk, (state, cards) => {
      state.data.user = cards;
      const { paymentMethodSelected: selected, temporalPaymentMethod: entered } = state;
      // It may have been deleted on another phone.
      if (cards && ![...cards, entered].some(card => isSameCard(card, selected)))
        state.paymentMethodSelected = undefined;
    });
    keep(on, createUserPaymentMethodThunk, (state, answer) => {
      state.message = answer;
      // A "KO" comes in a request that succeeded, so `error` has to be set here. The entered card
      // is kept then, and dropped only on "OK".
      if (answer?.message === 'KO') state.error = true;
      if (answer?.message === 'OK') state.temporalPaymentMethod = undefined;
    });
    // Kept apart from the answer to a saving, so `clearMessage` doesn't touch it;
    // `clearPaymentData` does.
    keep(on, editUserPaymentMethodsThunk, (state, answer) => {
      state.data.message = answer;
    });
    keep(on, getPaymentOrderInfoThunk, (state, info) => {
      state.data.orderInfo = info;
    });
    keep(on, getPaymentTokenMethodThunk, (state, details) => {
      state.token = details;
    });
    keep(on, getCardOrderInfoThunk, (state, card) => {
      state.card = card;
    });
    keep(on, setPaymentThunk, (state, result) => {
      // At the start there is no result, so this leaves "0,00" alone: the typed amount is gone
      // from the state once a charge begins. Later the answer's own fields win over that default.
      state.payment = { ...noPayment, ...result };
    });
    keep(
      on,
      getPaymentFormThunk,
      (state, address) => {
        state.challengeUrl = address;
      },
      'loadingChallengeURL',
    );
    // Goes past `keep`, so looking up a terminal changes neither `loading` nor `error`.
    follow(on, getTerminalThunk, {
      loading: 'loadingTerminal',
      // Emptied before the answer comes, and nothing puts the old value back on failure. Otherwise
      // a charge could go to the terminal of the restaurant before.
      started: state => {
        state.terminal = undefined;
      },
      done: (state, { terminal }) => {
        state.terminal = terminal;
      },
    });
  },
});
// The key has to match the one declared in `RootState`, by which the selectors and `terminal()` in
// `usePayment` read it.
addToState({ payment: ofMember(paymentSlice.reducer) });
addServices({
  cardGateway: () => new PaycometService(),
  savedCards: () => new PaymentMethodsService(),
  payments: () => new PaymentService(),
});

export const {
  setTerminal,
  setTemporalPaymentMethodAction,
  clearTemporalPaymentMethodAction,
  setAskSaveCardAction,
  clearAskSaveCardAction,
  setPaymentAmountAction,
  clearPaymentAmountAction,
  setPaymentMethod,
  clearPaymentMethod,
  clearMessage,
  clearCurrentCard,
  clearTokenizedCard,
  clearPaymentFinished,
  clearPaymentData,
} = paymentSlice.actions;
