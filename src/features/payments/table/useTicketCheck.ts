import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';

import { useNavigation } from '@/core/navigation';
import { useAppDispatch, useAppStore } from '@/core/store';
import { getRestaurantByIdThunk } from '@/features/restaurants';

import { usePayAndGo } from '../payAndGo';
import { useTickets } from '../tickets';
import type { CurrentTicket } from '../ticketsOperations';
import type { ModalMessageData } from './ModalMessage';

type Problem = 'unlinked' | 'closed' | 'noProducts' | 'error';

const messages: Record<Problem, Omit<ModalMessageData, 'handleBack'>> = {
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
export function useTicketCheck(
  open: Pick<CurrentTicket, 'brand' | 'unit' | 'ticket' | 'ceco'> | undefined,
) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const navigation = useNavigation();
  const { restaurant } = usePayAndGo();
  const tickets = useTickets();
  const { readOpenTicket, checkTicketLinked, syncTicketWithOrderId, setUnit } = tickets;
  const [isChecking, setIsChecking] = useState(true);
  /** An earlier check tells nothing any more, nor does one of a screen that was left. */
  const newest = useRef(0);
  const [problem, setProblem] = useState<Problem>();
  const { brand, unit, ticket: number, ceco } = open ?? {};

  /** Tells whether it can be paid. */
  const check = useCallback(async () => {
    const own = ++newest.current;
    const isAwaited = () => own === newest.current;
    setIsChecking(true);
    setProblem(undefined);
    const found = await findProblem();
    if (!isAwaited()) return false;
    setProblem(found);
    setIsChecking(false);
    return !found;

    async function findProblem(): Promise<Problem | undefined> {
      if (!brand || !unit || !number || !ceco) return 'unlinked';
      if ((await readOpenTicket())?.ticket !== number) return 'unlinked';
      const isKnown = store.getState().payAndGo.restaurant?.ceco === ceco;
      const place = isKnown || dispatch(getRestaurantByIdThunk({ id: ceco, callMenuData: false }));
      const link = await new Promise<Problem | undefined>(resolve => {
        void checkTicketLinked({
          brand,
          data: { IdTienda: unit, IdFactura: number, Socios: [] },
          isLinkedCallback: () => resolve(undefined),
          clearTicketCallback: () => resolve('unlinked'),
          errorCallback: () => resolve('error'),
        });
      });
      await place;
      if (link || !isAwaited()) return link;
      const { payAndGo } = store.getState();
      const { data, orderID, ticketSync } = store.getState().tickets;
      if (!data || payAndGo.restaurant?.ceco !== ceco) return 'error';
      if (!data.products.length) return 'noProducts';
      if (data.payment.pending <= 0) return 'closed';
      const { name, address } = payAndGo.restaurant;
      setUnit({ restaurant: name, address });
      // A payment under any other order would never show on this ticket.
      const isTied =
        !!orderID && ticketSync?.OrderId === orderID && ticketSync.IdFactura === number;
      if (isTied) return undefined;
      const sync = await syncTicketWithOrderId({ brand, ceco, ticket: number, unit });
      return sync.meta.requestStatus === 'fulfilled' ? undefined : 'error';
    }
  }, [
    brand,
    unit,
    number,
    ceco,
    store,
    dispatch,
    readOpenTicket,
    checkTicketLinked,
    syncTicketWithOrderId,
    setUnit,
  ]);
  useFocusEffect(
    useCallback(() => {
      void check();
      return () => {
        newest.current++;
      };
    }, [check]),
  );

  const leave = () => {
    if (problem === 'closed' || problem === 'error') void tickets.doomTicket();
    navigation.popToTop();
  };
  const message: ModalMessageData | undefined = problem && {
    ...messages[problem],
    handleBack: leave,
    extra:
      problem === 'error' ? { title: 'Volver a intentar', onPress: () => void check() } : undefined,
  };
  /** Present once it can be paid. */
  const ready = isChecking || problem ? undefined : tickets.ticket;
  return { ticket: ready, restaurant, message, check };
}
