import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useNavigation, useWaitHere } from '@/core/navigation';
import { useAppDispatch, useAppStore } from '@/core/store';
import { getRestaurantByIdThunk } from '@/features/restaurants';

import { usePayAndGo } from '../bills/usePayAndGo';
import { useTickets } from '../bills/useTickets';
import type { BillPlace } from '../cards/charges';
import type { ModalMessageData } from './ModalMessage';
import { orderFor, readBill, useShowPayment } from './openBill';

type Problem = 'unlinked' | 'closed' | 'noProducts' | 'waiting' | 'error';

/** What stands in the way of paying a ticket. */
export const ticketMessages: Record<Problem, Omit<ModalMessageData, 'handleBack'>> = {
  unlinked: {
    title: 'El ticket no está vinculado',
    msg: 'Te invitamos a escanear nuevamente tu ticket.',
    icon: 'cloud-slash',
  },
  closed: {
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
  error: {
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
  const tickets = useTickets();
  const { readOpenTicket, setUnit } = tickets;
  const showPayment = useShowPayment();
  const waitHere = useWaitHere();
  const [isChecking, setIsChecking] = useState(true);
  const [problem, setProblem] = useState<Problem>();
  const { brand, unit, ticket: number, ceco } = open ?? {};

  /** Tells whether it can be paid. */
  const check = useCallback(async () => {
    const isAwaited = waitHere();
    setIsChecking(true);
    setProblem(undefined);
    const found = await findProblem();
    if (!isAwaited()) return false;
    setProblem(found);
    setIsChecking(false);
    return !found;

    async function findProblem(): Promise<Problem | undefined> {
      if (!brand || !unit || !number || !ceco) return 'unlinked';
      const here = { brand, unit, ticket: number, ceco };
      const held = await readOpenTicket();
      if (held?.ticket !== number || held.unit !== unit) return 'unlinked';
      const isKnown = store.getState().payAndGo.restaurant?.ceco === ceco;
      const place = isKnown || dispatch(getRestaurantByIdThunk({ id: ceco, callMenuData: false }));
      const bill = await dispatch(readBill(here));
      await place;
      if (bill.is === 'unlinked' || bill.is === 'error' || bill.is === 'waiting') return bill.is;
      if (!isAwaited()) return undefined;
      const { payAndGo } = store.getState();
      const { data } = store.getState().tickets;
      if (!data || payAndGo.restaurant?.ceco !== ceco) return 'error';
      if (bill.is !== 'open') return void showPayment(bill);
      if (!data.products.length) return 'noProducts';
      if (data.payment.pending <= 0) return 'closed';
      const { name, address } = payAndGo.restaurant;
      setUnit({ restaurant: name, address });
      return (await dispatch(orderFor(here))) ? undefined : 'error';
    }
  }, [brand, unit, number, ceco, store, dispatch, readOpenTicket, waitHere, showPayment, setUnit]);
  useFocusEffect(useCallback(() => void check(), [check]));

  const leave = () => {
    if (problem === 'closed' || problem === 'error') void tickets.doomTicket();
    navigation.popToTop();
  };
  const message: ModalMessageData | undefined = problem && {
    ...ticketMessages[problem],
    handleBack: leave,
    extra:
      problem === 'error' ? { title: 'Volver a intentar', onPress: () => void check() } : undefined,
  };
  /** Present once it can be paid. */
  const ready = isChecking || problem ? undefined : tickets.ticket;
  return { ticket: ready, restaurant, message, check };
}
