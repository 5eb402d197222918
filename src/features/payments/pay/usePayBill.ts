import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { UNREACHABLE_TEXT } from '@/Components/Organisms/GeneralErrorTemplate';
import { eurosToCents, formatEuros } from '@/core/money';
import { SCREEN_NAMES, useNavigation, waitHere } from '@/core/navigation';

import type { ModalMessageData } from '../table/ModalMessage';
import { useTickets } from '../tickets';
import { paymentOf, type PosTicket } from '../ticketsRecords';
import { OPERATION_TYPE_ENUM, type PaymentMethod } from '../types';
import { usePayment } from '../usePayment';
import { useOpenBill } from './useOpenBill';

const pendingCents = ({ TotalPendientePago = 0 }: PosTicket) => eurosToCents(TotalPendientePago);

/** Reads the bill when the screen shows, and once more before a card is charged. */
export function usePayBill() {
  const navigation = useNavigation();
  const { getTerminal, getUserPaymentMethods } = usePayment();
  const { orderId, doomTicket } = useTickets();
  const { readBill, orderFor } = useOpenBill();
  const [isBusy, setIsBusy] = useState(true);
  const [message, setMessage] = useState<ModalMessageData>();

  const leave = async () => {
    setMessage(undefined);
    await doomTicket();
    navigation.popToTop();
  };
  const stay = () => setMessage(undefined);
  const say = (title: string, msg: string, more: Partial<ModalMessageData> = {}) =>
    setMessage({ title, msg, handleBack: () => void leave(), ...more });

  /** The bill if there is something to pay on it; people are told why there isn't. */
  const findBill = async (unreadable: Partial<ModalMessageData>) => {
    const isAwaited = waitHere();
    setIsBusy(true);
    const bill = await readBill();
    setIsBusy(false);
    if (!isAwaited()) return undefined;
    if (bill.is === 'unlinked') {
      say('El ticket no está vinculado', 'Te invitamos a escanear nuevamente tu ticket.', {
        icon: 'cloud-slash',
      });
    } else if (bill.is === 'unreadable') {
      say('Ha ocurrido un error', UNREACHABLE_TEXT, { icon: 'cloud-slash', ...unreadable });
    } else if (orderId && paymentOf(bill.ticket, orderId)) {
      // Its answer got lost, but this payment has been made.
      navigation.navigate(SCREEN_NAMES.PAYMENT, { order: orderId });
    } else if (pendingCents(bill.ticket) <= 0) {
      say('¡Enhorabuena!', 'Este ticket esta cerrado. Ha sido un placer servirte.', {
        icon: 'thumb-up',
      });
    } else return bill;
    return undefined;
  };

  const open = async () => {
    const retry = { title: 'Volver a intentar', onPress: () => void open() };
    setMessage(undefined);
    void getUserPaymentMethods();
    const bill = await findBill({ extra: retry });
    if (bill) void getTerminal({ brand: bill.place.brand, restaurant: bill.place.unit });
  };
  const isFocused = useIsFocused();
  const start = useEffectEvent(() => void open());
  useEffect(() => {
    if (isFocused) start();
  }, [isFocused]);

  /** Charges the amount that people have agreed to, or nothing. */
  const pay = async (amount: number, card: PaymentMethod) => {
    const bill = await findBill({ handleBack: stay });
    if (!bill) return;
    const pending = pendingCents(bill.ticket);
    if (pending < amount) {
      return say(
        'El importe pendiente ha cambiado',
        `Ahora quedan ${formatEuros(pending / 100)} por pagar. No hemos cobrado nada: vuelve a elegir cómo quieres pagar.`,
        { handleBack: stay },
      );
    }
    const isAwaited = waitHere();
    setIsBusy(true);
    const order = await orderFor(bill.place);
    setIsBusy(false);
    if (!isAwaited()) return;
    if (!order)
      return say('Ha ocurrido un error', UNREACHABLE_TEXT, {
        icon: 'cloud-slash',
        handleBack: stay,
      });
    const { idUser, tokenUser } = card;
    navigation.navigate(SCREEN_NAMES.VALIDATE_CARD, {
      order,
      amount,
      ...(idUser
        ? { operation: OPERATION_TYPE_ENUM.EXECUTE_PURCHASE_TOKEN, idUser, tokenUser }
        : { operation: OPERATION_TYPE_ENUM.EXECUTE_PURCHASE }),
    });
  };

  return { isBusy, message, refresh: () => void open(), pay };
}
