/*
 * Takes a confirmed basket to the screen that charges its card. A run asks about earlier payments
 * first, then for the restaurant's terminal, and only then has the order made, so neither a "no"
 * nor a missing terminal leaves a new order behind. `charge` has the charge agreed on before it
 * navigates. What fails on the way goes to `tell`, unless `isOver` holds for it, and `tell`
 * chooses by the failure's code what people see.
 */
import { useState } from 'react';

import { useRegisterEvent } from '@/core/analytics';
import { handleError } from '@/core/errors';
import { eurosToCents, formatEuros } from '@/core/money';
import { SCREEN_NAMES, useNavigation, useWaitHere } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { isOver, useAppStore } from '@/core/store';
import { agreeToCharge, OPERATION_TYPE_ENUM, payerOf } from '@/features/payments';
import { showAlert } from '@/platform/alert';

import { paymentOrderOf } from '../basket/paymentOrder';
import { basketShop } from '../basket/shop';
import { useBasketActions } from '../basket/useShoppingCart';
import { useTAD } from '../store/accessors';
import { funnelOf } from '../store/funnel';
import { PROMO_REFUSED, PROMO_UNCHECKED } from '../store/modals';
import { BASKET_GONE, type EcommerceOrder, isPaidOrder } from '../commerce';
import { minimumSelector, problemText } from '../cart/minimum';
import { PRICE_CHANGED } from './operations';
import {
  type Confirmation,
  COUPON_REFUSED,
  COUPON_UNCHECKED,
  DOOR_UNKNOWN,
  OTHER_SHOP,
} from './placeOrder';
import { useEarlierPayments } from './useEarlierPayments';
import { useEcommerceBasket } from './useEcommerceBasket';

const { EXECUTE_PURCHASE, EXECUTE_PURCHASE_TOKEN } = OPERATION_TYPE_ENUM;

const paymentError = {
  ...funnelOf(FlowType.DELIVERY, 'confirmacion de compra'),
  errorType: 'ERROR_PAYMENT',
  errorDescription: 'ERROR_PAYMENT',
};

interface PayRun {
  /** Finds the restaurant's terminal; without one no card can be charged. */
  findTerminal: () => Promise<string | undefined>;
}

/** From the confirmed basket to the charge of its card. */
export function usePayRun({ findTerminal }: PayRun) {
  const store = useAppStore();
  const navigation = useNavigation();
  const waitHere = useWaitHere();
  const { registerEvent } = useRegisterEvent();
  const { addPaymentAttemps } = useTAD();
  const { onOpenModalShoppingCart } = useBasketActions();
  const { placeOrder } = useEcommerceBasket();
  const mayPay = useEarlierPayments();
  const [isRunning, setIsRunning] = useState(false);

  const charge = async (made: EcommerceOrder, { card, comment, contact, total }: Confirmation) => {
    const { idUser, tokenUser } = card;
    // Read from the store here, since `placeOrder` has been awaited since the last look and a
    // render's values could be old.
    const { deliveryTakeaway, shoppingCart } = store.getState();
    const { paymentAttemps } = deliveryTakeaway;
    const { flowType } = basketShop(store.getState());
    const { basketId = '' } = shoppingCart.data;
    const paymentId = await paymentOrderOf(basketId);
    const order = {
      ...made,
      flow: flowType === FlowType.TAKE_AWAY ? flowType : FlowType.DELIVERY,
    };
    // One destination for both ways: an order already paid goes there directly, while for a charge
    // it is handed to `agreeToCharge` and to the card screen.
    const next = {
      name: SCREEN_NAMES.PROCESS_PAYMENT_TAD_SCREEN,
      params: { order, paymentId, comment, email: contact.email, basketId },
    } as const;
    // An earlier charge has paid it, whose end nobody could tell.
    if (isPaidOrder(made)) return navigation.navigate(next.name, next.params);
    // `paymentAttemps` was read before `addPaymentAttemps` raises it. The first attempt finds 0
    // and gives false; a second one finds 1 and gives true, until the count is reset.
    const isKept = await agreeToCharge({
      order: paymentId,
      member: payerOf(store.getState()),
      next,
      wasRefused: paymentAttemps > 0,
    });
    // Ends the run before the attempt is counted and before the card screen opens, so no card is
    // charged without a kept record.
    if (!isKept) throw { message: 'The phone can keep no charge' };
    addPaymentAttemps();
    // The amount is the total that people confirmed, not one read from the order. A card with an
    // `idUser` is charged by its token; without one the plain purchase is used.
    navigation.navigate(SCREEN_NAMES.VALIDATE_CARD, {
      order: paymentId,
      ...(idUser
        ? { operation: EXECUTE_PURCHASE_TOKEN, idUser, tokenUser }
        : { operation: EXECUTE_PURCHASE }),
      amount: eurosToCents(total),
      next,
      failure: flowType === FlowType.DELIVERY ? paymentError : undefined,
    });
  };

  // Goes from the particular codes to the general case. Each particular case returns, so only what
  // is left at the end is registered as an error event.
  const tell = (failure: unknown) => {
    const { code } = handleError(failure);
    const state = store.getState();
    const total = state.shoppingCart.data.orderEcommerce?.order_total;
    // The message names the new total, read from the basket's document as it stands after the
    // failure. Without a total, or with 0, there is nothing to agree to and the cases below
    // decide.
    if ((code === PRICE_CHANGED || code === COUPON_REFUSED) && total)
      return showAlert({
        title: code === COUPON_REFUSED ? PROMO_REFUSED : 'El precio ha cambiado',
        message: `El total de tu pedido es ahora de ${formatEuros(total)}. Confirma el pago de nuevo si estás de acuerdo.`,
        buttons: [{ text: 'Entendido' }],
      });
    if (code === COUPON_UNCHECKED)
      return showAlert({
        title: PROMO_UNCHECKED,
        message: 'No te hemos cobrado nada. Vuelve a intentarlo en un momento.',
        buttons: [{ text: 'Entendido' }],
      });
    if (code === DOOR_UNKNOWN)
      return showAlert({
        title: 'Completa tu dirección',
        message: 'Nos falta el piso y la puerta para entregar tu pedido.',
        buttons: [
          {
            text: 'Continuar',
            onPress: () => navigation.push(SCREEN_NAMES.MY_ADDRESS, { isOfBasket: true }),
          },
        ],
      });
    const problem = problemText(code, minimumSelector(state));
    if (problem)
      return showAlert({
        ...problem,
        buttons: [
          {
            text: 'Volver al carrito',
            onPress: () => navigation.navigate(SCREEN_NAMES.SHOPPING_CART),
          },
        ],
      });
    // A basket that is gone and one of another shop are still registered here; only the modal is
    // left out for them.
    registerEvent('error', paymentError);
    // People have been told already.
    if (code !== BASKET_GONE && code !== OTHER_SHOP) onOpenModalShoppingCart('ERROR_PAYMENT');
  };

  const handleConfirmPayment = async (confirmed: Confirmation) => {
    if (isRunning) return;
    setIsRunning(true);
    // Taken before the first wait, so that leaving during any of the steps below is noticed.
    const isAwaited = waitHere();
    try {
      if (!(await mayPay()) || !isAwaited()) return;
      if (!(await findTerminal())) throw { message: 'The restaurant has no terminal' };
      const order = await placeOrder(confirmed);
      // Nobody pays for what they have turned away from.
      if (isAwaited()) await charge(order, confirmed);
    } catch (failure) {
      if (!isOver(failure)) tell(failure);
    } finally {
      // Runs after the early returns too, so people can confirm again after saying no to a
      // payment.
      setIsRunning(false);
    }
  };

  return { isRunning, handleConfirmPayment };
}
