/*
 * Decides whether a table's bill can be paid, and gives the screen either the ticket or a message
 * that says why not. A check runs in a fixed order: the ticket kept on the phone, the bill itself,
 * its restaurant, then the payment order. The first obstacle ends it and becomes the problem from
 * which the message is built. Checks can overlap, so after waiting each one asks whether its
 * result is still wanted before it changes anything.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useNavigation, useWaitHere } from '@/core/navigation';
import { useAppDispatch, useAppStore } from '@/core/store';

import { loadBillRestaurant, usePayAndGo } from '../bills/usePayAndGo';
import { useTickets } from '../bills/useTickets';
import type { BillPlace } from '../cards/charges';
import type { ModalMessageData } from './ModalMessage';
import { type BillProblem, orderFor, readBill, useShowPayment } from './openBill';

/** What stands in the way of paying a ticket. */
export const ticketMessages: Record<BillProblem, Omit<ModalMessageData, 'handleBack'>> = {
  unlinked: {
    title: 'El ticket no está vinculado',
    msg: 'Te invitamos a escanear nuevamente tu ticket.',
    icon: 'cloud-slash',
  },
  noPendingPayment: {
    title: '¡Enhorabuena!',
    msg: 'Este ticket esta cerrado. Ha sido un placer servirte.',
    icon: 'thumb-up',
  },
  noProducts: {
    title: 'Aún no hay productos añadidos',
    msg: 'Aún no hay productos añadidos en tu ticket. Contacta con tu camarero/a para realizar un pedido.',
    icon: 'dish',
  },
  waiting: {
    title: 'Espera un momento',
    msg: 'Hay un pago de esta cuenta que todavía no aparece en el ticket. Vuelve a intentarlo más tarde o consulta a tu camarero/a.',
  },
  genericError: {
    title: 'Se ha producido un error',
    msg: 'En este momento no podemos mostrar tu pedido. Vuelve a intentarlo más tarde o contacta con tu camarero/a.',
    icon: 'cloud-slash',
  },
};

/**
 * Reads the open ticket each time that the screen comes to the front, ties a payment order to it,
 * and tells what stands in the way of paying it.
 */
export function useTicketCheck(open: BillPlace | undefined) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const navigation = useNavigation();
  const { restaurant } = usePayAndGo();
  const tickets = useTickets('ticket');
  const { readOpenTicket, setUnit } = tickets;
  const showPayment = useShowPayment();
  const waitHere = useWaitHere();
  // Starts as true, so no ticket is given out as ready before the first check has ended.
  const [isChecking, setIsChecking] = useState(true);
  const [problem, setProblem] = useState<BillProblem>();
  // Taken apart into plain values, which `check` depends on. With the object itself, a new one
  // holding the same values would make a new `check` and run the focus effect again.
  const { brand, unit, ticket: number, ceco } = open ?? {};

  /** Tells whether it can be paid. */
  const check = useCallback(async () => {
    const isAwaited = waitHere();
    setIsChecking(true);
    setProblem(undefined);
    const found = await findProblem();
    // An outdated check leaves the state alone, as a newer one may be using it.
    if (!isAwaited()) return false;
    setProblem(found);
    setIsChecking(false);
    return !found;

    async function findProblem(): Promise<BillProblem | undefined> {
      if (!brand || !unit || !number || !ceco) return 'unlinked';
      const here = { brand, unit, ticket: number, ceco };
      const held = await readOpenTicket();
      // The ticket asked for must be the one kept on the phone, at the same unit. With nothing
      // kept, the first comparison already fails.
      if (held?.ticket !== number || held.unit !== unit) return 'unlinked';
      const isKnown = store.getState().payAndGo.restaurant?.ceco === ceco;
      // Not awaited here, so the restaurant loads while the bill is being read. For a known
      // restaurant this is just `true`, and awaiting it below costs nothing.
      const place = isKnown || dispatch(loadBillRestaurant(ceco));
      const bill = await dispatch(readBill(here));
      await place;
      // Comes before the navigation and the writes below, which must not happen for a screen that
      // was left. The undefined is never taken for success, because `check` asks the same question
      // again.
      if (!isAwaited()) return undefined;
      if (bill.is === 'paid' || bill.is === 'charged') return void showPayment(bill);
      if (bill.is !== 'open') return bill.is;
      // Read again from the store, since loading may have failed or another restaurant may have
      // taken its place.
      const { restaurant: found } = store.getState().payAndGo;
      if (found?.ceco !== ceco) return 'genericError';
      setUnit({ restaurant: found.name, address: found.address });
      // A bill without a tied order counts as an error: a payment made then would not show on it.
      return (await dispatch(orderFor(here))) ? undefined : 'genericError';
    }
  }, [brand, unit, number, ceco, store, dispatch, readOpenTicket, waitHere, showPayment, setUnit]);
  // The braces-free `void` keeps the promise from being returned, as a focus effect may return
  // only a cleanup function.
  useFocusEffect(useCallback(() => void check(), [check]));

  const leave = () => {
    // The other problems can pass, by waiting, ordering or scanning again, so the ticket is kept
    // for them.
    if (problem === 'noPendingPayment' || problem === 'genericError') void tickets.doomTicket();
    navigation.popToTop();
  };
  const message: ModalMessageData | undefined = problem && {
    ...ticketMessages[problem],
    handleBack: leave,
    extra:
      problem === 'genericError'
        ? { title: 'Volver a intentar', onPress: () => void check() }
        : undefined,
  };
  /** Present once it can be paid. */
  const ready = isChecking || problem ? undefined : tickets.ticket;
  return { ticket: ready, restaurant, message, check };
}
