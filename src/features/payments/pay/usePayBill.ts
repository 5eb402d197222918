import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { UNREACHABLE_TEXT, UNREACHABLE_TITLE } from '@/Components/Organisms/GeneralErrorTemplate';
import { eurosToCents, formatEuros } from '@/core/money';
import { SCREEN_NAMES, useNavigation, useWaitHere } from '@/core/navigation';
import { useAppDispatch, useAppStore } from '@/core/store';

import { summaryOf } from '../bills/records';
import { useTickets } from '../bills/useTickets';
import { OPERATION_TYPE_ENUM, type PaymentMethod } from '../cards/types';
import { usePayment } from '../cards/usePayment';
import { agreeToCharge, type BillPlace, payerOf } from '../cards/charges';
import type { ModalMessageData } from '../table/ModalMessage';
import { orderFor, readBill, useShowPayment } from '../table/openBill';
import { ticketMessages } from '../table/useTicketCheck';

const unreachable = { title: UNREACHABLE_TITLE, msg: UNREACHABLE_TEXT, icon: 'cloud-slash' };

/** Reads the bill when the screen shows, and once more before a card is charged. */
export function usePayBill() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { getTerminal, getUserPaymentMethods } = usePayment();
  const { ticket: known, clearOrderID, doomTicket, readOpenTicket } = useTickets('ticket');
  const showPayment = useShowPayment();
  const waitHere = useWaitHere();
  const [isBusy, setIsBusy] = useState(true);
  const [message, setMessage] = useState<ModalMessageData>();
  /** As it was last read: a read that fails takes nothing away. */
  const [ticket, setTicket] = useState(known);
  /** The number of the one that people choose an amount of. */
  const shown = useRef<string>(undefined);

  const leave = async () => {
    setMessage(undefined);
    await doomTicket();
    navigation.popToTop();
  };
  const stay = () => setMessage(undefined);
  const tell = (
    text: Omit<ModalMessageData, 'handleBack'>,
    handleBack: () => void = () => void leave(),
  ) => {
    setIsBusy(false);
    setMessage({ ...text, handleBack });
  };

  /** The bill, if there is something to pay on it; people are told why there isn't. */
  const findBill = async (isAwaited: () => boolean, tellUnreadable: () => void) => {
    const place = await readOpenTicket();
    const bill = place && (await dispatch(readBill(place)));
    if (!isAwaited()) return undefined;
    if (!bill) return tell(ticketMessages.unlinked);
    if (bill.is === 'paid' || bill.is === 'charged') return showPayment(bill);
    if (bill.is === 'genericError') return tellUnreadable();
    if (bill.is === 'noProducts' || bill.is === 'waiting')
      return tell(ticketMessages[bill.is], navigation.popToTop);
    if (bill.is !== 'open') return tell(ticketMessages[bill.is]);
    setTicket(summaryOf(bill.ticket));
    return { ...bill, place, pending: eurosToCents(bill.ticket.TotalPendientePago) };
  };

  const turnTo = ({ brand, unit, ticket: number }: BillPlace) => {
    shown.current = number;
    void getTerminal({ brand, restaurant: unit });
  };

  const open = async () => {
    const isAwaited = waitHere();
    setIsBusy(true);
    setMessage(undefined);
    void getUserPaymentMethods();
    const extra = { title: 'Volver a intentar', onPress: () => void open() };
    const bill = await findBill(isAwaited, () => tell({ ...unreachable, extra }));
    if (!bill) return;
    turnTo(bill.place);
    setIsBusy(false);
  };
  const isFocused = useIsFocused();
  const start = useEffectEvent(() => void open());
  useEffect(() => {
    if (isFocused) start();
  }, [isFocused]);

  /** Charges the amount in cents that people have agreed to, or nothing. */
  const pay = async (amount: number, { idUser, tokenUser }: PaymentMethod) => {
    const isAwaited = waitHere();
    setIsBusy(true);
    const bill = await findBill(isAwaited, () => tell(unreachable, stay));
    if (!bill) return;
    if (bill.place.ticket !== shown.current) {
      // Another window has read another table's code.
      turnTo(bill.place);
      return tell(
        {
          title: 'Tu cuenta es ahora la de otra mesa',
          msg: 'No te hemos cobrado nada: elige de nuevo cómo quieres pagar.',
        },
        stay,
      );
    }
    if (bill.pending < amount) {
      const left = formatEuros(bill.pending / 100);
      return tell(
        {
          title: 'El importe pendiente ha cambiado',
          msg: `Ahora quedan ${left} por pagar. No te hemos cobrado nada: elige de nuevo cómo quieres pagar.`,
        },
        stay,
      );
    }
    // An earlier charge may still be under way: the gateway takes no second one under its order.
    const order = bill.charged ?? (await dispatch(orderFor(bill.place)));
    if (!isAwaited()) return;
    const member = payerOf(store.getState());
    if (!order) return tell(unreachable, stay);
    const next = { name: SCREEN_NAMES.PAYMENT, params: { order } } as const;
    const isKept = await agreeToCharge({ order, member, next, bill: bill.place });
    if (!isAwaited()) return;
    if (!isKept) return tell(unreachable, stay);
    // Whatever comes next, a card entered or another charge, has an order of its own.
    clearOrderID();
    navigation.navigate(SCREEN_NAMES.VALIDATE_CARD, {
      order,
      amount,
      next,
      ...(idUser
        ? { operation: OPERATION_TYPE_ENUM.EXECUTE_PURCHASE_TOKEN, idUser, tokenUser }
        : { operation: OPERATION_TYPE_ENUM.EXECUTE_PURCHASE }),
    });
  };

  return { isBusy, message, ticket, refresh: () => void open(), pay };
}
