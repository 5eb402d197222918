import { useMemo } from 'react';

import { clock } from '@/core/clock';
import { CURRENT_TICKET, load, remove, RESTAURANT_NAME, save } from '@/core/storage';
import { type AppDispatch, type RootState, useAppDispatch, useValues } from '@/core/store';
import { userSelectors } from '@/features/account';

import type { BillPlace } from '../cards/charges';
import { newOrderId } from '../cards/orderId';
import {
  clearCurrentCard,
  clearMessage,
  clearPaymentData,
  clearPaymentFinished,
  clearPaymentMethod,
  clearTemporalPaymentMethodAction,
  clearTokenizedCard,
} from '../cards/slice';
import { getZorvoId } from '../cards/useDevice';
import {
  type CurrentTicket,
  getServiceTicketsThunk,
  getTicketPayedInfoThunk,
  retryPayThunk,
  setOderID,
  setServiceTicketsThunk,
  syncTicketThunk,
} from './operations';
import {
  isOnTicket,
  isRefused,
  judge,
  type PosTicket,
  SERVICE_CODE,
  type TicketAmounts,
  type TicketMember,
  type TicketProblem,
  type TicketSync,
} from './records';
import { type LinkRequest, requestFor, type TicketRequest } from './service';
import {
  clearTicketError,
  clearTicketPayed,
  clearWasPayedAction,
  resetTicketState,
  setSplitPayment,
  setTicketDiscount,
  setTicketDoomed,
  setTicketPayment,
  setTicketUnit,
  setTicketUnitId,
  setTotalPayment,
} from './slice';
import { loadBillRestaurant } from './usePayAndGo';

const OPEN_FOR_MS = 2 * 60 * 60 * 1000;

const isStillOpen = ({ brand, ceco, createdOn, ticket, unit }: CurrentTicket) =>
  !!(brand && ceco && ticket && unit) &&
  clock.now().getTime() - Date.parse(createdOn) <= OPEN_FOR_MS;

type LinkedTicket =
  | { is: 'open'; ticket: PosTicket }
  /** The diner is no longer on it, and it is forgotten. */
  | { is: 'unlinked' }
  /** It could not be read. */
  | { is: 'genericError' };

interface TicketOrder extends BillPlace {
  descripcion?: string;
  /** A new one where this is absent. */
  order?: string;
}

export const ticketActions = (dispatch: AppDispatch) => {
  const read = <T>(from: (state: RootState) => T) => dispatch((_, getState) => from(getState()));
  const memberNumber = () =>
    read(userSelectors.isLoggedInSelector)
      ? String(read(userSelectors.userContactSelector).partnerId)
      : '';

  /** Who pays, as the point of sale knows them; nothing for a guest on a device without an id. */
  const findDiner = async (): Promise<(TicketMember & { Tarjeta: string }) | undefined> => {
    const { email, partnerId } = read(userSelectors.userContactSelector);
    const { firstName, lastName } = read(userSelectors.userProfileSelector);
    const isMember = read(userSelectors.isLoggedInSelector);
    const Tarjeta = isMember ? String(partnerId) : await getZorvoId();
    if (!Tarjeta) return undefined;
    return {
      Codigo: String(isMember ? SERVICE_CODE.MEMBER : SERVICE_CODE.ZORVO),
      Nombre: isMember ? `${firstName} ${lastName}` : '',
      Email: isMember ? email : '',
      Tarjeta,
      Observaciones: '',
      IdCRM: null,
    };
  };

  const getTicket = (request: TicketRequest) => dispatch(getServiceTicketsThunk(request));
  const setTicket = (request: LinkRequest) => dispatch(setServiceTicketsThunk(request));

  const createOrderID = () => {
    const id = newOrderId();
    dispatch(setOderID(id));
    return id;
  };

  /** The open ticket that the phone keeps, however old. */
  const preTicketOnUnit = async () => (await load<CurrentTicket>(CURRENT_TICKET)) ?? undefined;

  /** Forgets the open ticket, and the cards and promotions that were chosen for it. */
  const doomTicket = async () => {
    await remove(CURRENT_TICKET);
    await remove(RESTAURANT_NAME);
    for (const clear of [
      resetTicketState,
      clearPaymentData,
      clearPaymentFinished,
      clearTemporalPaymentMethodAction,
      clearTokenizedCard,
      clearPaymentMethod,
      clearCurrentCard,
      clearMessage,
      clearWasPayedAction,
    ])
      dispatch(clear());
  };

  /** Nothing once its time is over. */
  const readOpenTicket = async () => {
    const open = await preTicketOnUnit();
    return open && isStillOpen(open) ? open : undefined;
  };

  return {
    // Each of these gives its outcome: the action with the answer, or with the failure.
    getTicket,
    setTicket,
    getTicketPayed: (request: TicketRequest) => dispatch(getTicketPayedInfoThunk(request)),
    setSyncTicket: (record: TicketSync) => dispatch(syncTicketThunk(record)),
    /** Waits until a payment shows on its ticket. */
    retryPay: (charged: Parameters<typeof retryPayThunk>[0]) => dispatch(retryPayThunk(charged)),

    /** Gives the new id. */
    createOrderID,
    clearOrderID: () => dispatch(setOderID(undefined)),
    setUnit: (unit: { restaurant?: string; address?: string }) => dispatch(setTicketUnit(unit)),
    setTicketUnitID: (ids: { idTicket: string; idUnidad: string }) =>
      dispatch(setTicketUnitId(ids)),
    setTicketDoom: (isDoomed: boolean) => dispatch(setTicketDoomed(isDoomed)),
    totalPayment: (isTotal: boolean) => dispatch(setTotalPayment(isTotal)),
    splitPayment: (isSplit: boolean) => dispatch(setSplitPayment(isSplit)),
    setPayment: (payment: TicketAmounts) => dispatch(setTicketPayment(payment)),
    setTicketWithDiscount: (ticket: Parameters<typeof setTicketDiscount>[0]) =>
      dispatch(setTicketDiscount(ticket)),
    clearTicketAfterPayed: () => dispatch(clearTicketPayed()),
    clearError: () => dispatch(clearTicketError()),
    clearTicket: () => dispatch(resetTicketState()),
    startTicket: (ticket: Omit<CurrentTicket, 'createdOn'>) =>
      save(CURRENT_TICKET, { ...ticket, createdOn: clock.now().toISOString() }),
    preTicketOnUnit,
    readOpenTicket,
    doomTicket,

    /** Puts the diner on a ticket whose code was read; tells why not, if there is nothing to pay on it. */
    runTicketValidation: async (place: BillPlace): Promise<TicketProblem | undefined> => {
      const ticket = await getTicket(requestFor(place))
        .unwrap()
        .catch(() => undefined);
      if (!ticket) return 'genericError';
      const { problem } = judge(ticket);
      if (problem) return problem;

      const diner = await findDiner().catch(() => undefined);
      if (!diner) return 'genericError';
      if (isOnTicket(ticket, diner.Tarjeta)) return undefined;
      const linked = await setTicket({
        ceco: ticket.Ceco ?? '',
        IdFactura: ticket.IdTicket ?? place.ticket,
        IdTienda: ticket.IdTienda ?? place.unit,
        LineaDeNegocio: place.brand,
        Socios: [diner],
      })
        .unwrap()
        .catch(() => undefined);
      const isLinked = linked && !isRefused(linked) && isOnTicket(linked, diner.Tarjeta);
      return isLinked ? undefined : 'genericError';
    },

    /** Reads the open ticket, and checks that the diner is still on it. */
    checkTicketLinked: async (place: BillPlace): Promise<LinkedTicket> => {
      const ticket = await getTicket(requestFor(place))
        .unwrap()
        .catch(() => undefined);
      const diner = ticket && (await findDiner().catch(() => undefined));
      // An answer that tells of no diners doesn't tell that this one has gone.
      if (!diner || isRefused(ticket) || !ticket.Socios) return { is: 'genericError' };
      if (isOnTicket(ticket, diner.Tarjeta)) return { is: 'open', ticket };
      await doomTicket();
      return { is: 'unlinked' };
    },

    /** Ties a payment order to the ticket, and gives the outcome. */
    syncTicketWithOrderId: (tied: TicketOrder) => {
      const { brand, ceco, ticket, unit, descripcion = '', order = newOrderId() } = tied;
      dispatch(setOderID(order));
      return dispatch(
        syncTicketThunk({
          LineaDeNegocio: brand,
          OrderId: order,
          IdSocio: memberNumber(),
          CECO: ceco,
          IdFactura: ticket,
          IdTienda: unit,
          Descripcion: descripcion,
        }),
      );
    },

    /**
     * Takes up the ticket that was open when the app closed, and gives it. One whose time is over is
     * forgotten.
     */
    checkTicket: async () => {
      const kept = await preTicketOnUnit();
      const open = kept && isStillOpen(kept) ? kept : undefined;
      if (kept && !open) await doomTicket();
      if (open && !read(({ tickets }) => tickets.data)) {
        void dispatch(loadBillRestaurant(open.ceco));
        dispatch(setTicketDoomed(false));
      }
      return open;
    },
  };
};

const values = {
  ticket: ({ tickets }: RootState) => tickets.data,
  loading: ({ tickets }: RootState) => tickets.loading,
  error: ({ tickets }: RootState) => tickets.error,
  ticketIsDoomed: ({ tickets }: RootState) => tickets.isDoomed,
  willSplitPlayment: ({ tickets }: RootState) => tickets.splitPayment,
  willPayTotal: ({ tickets }: RootState) => tickets.totalPayment,
  ticketId: ({ tickets }: RootState) => tickets.idTicket,
  unitId: ({ tickets }: RootState) => tickets.idUnidad,
  ticketPayed: ({ tickets }: RootState) => tickets.ticketPayed,
  ticketSync: ({ tickets }: RootState) => tickets.ticketSync,
  ticketPayment: ({ tickets }: RootState) => tickets.data?.payment,
  orderId: ({ tickets }: RootState) => tickets.orderID,
  wasPayed: ({ tickets }: RootState) => tickets.wasPayed,
};

/** All that can be done with the table's bill, from its QR code to its payment, with what is named of it. */
export function useTickets<Name extends keyof typeof values = never>(...names: Name[]) {
  const dispatch = useAppDispatch();
  return {
    ...useMemo(() => ticketActions(dispatch), [dispatch]),
    ...useValues(values, names),
  };
}
