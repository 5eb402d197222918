import { delay } from '@/core/dates';
import { formatEuros } from '@/core/money';
import { useAppDispatch, useAppStore } from '@/core/store';
import { askAbout, type Charge, ownCharges, payerOf, useShowCharge } from '@/features/payments';
import { showAlert } from '@/platform/alert';

import { orderMade } from '../basket/changeBasket';
import { paymentOrderOf } from '../basket/paymentOrder';
import { purchaseOf } from './orderDetail';

/** So long people wait for what the back office knows. */
const LONGEST_MS = 10_000;

const texts = {
  paid: (which: string) => ({
    title: 'Ya has pagado otro pedido',
    message: `Tu pedido${which} está pagado. ¿Quieres pagar también este?`,
  }),
  open: (which: string) => ({
    title: 'No sabemos si has pagado',
    message: `Todavía no sabemos si se ha cobrado tu pedido${which}. Si pagas también este, puede que pagues los dos.`,
  }),
};

/**
 * Asks what became of the orders that were being paid before. Tells whether this one may be paid: it
 * isn't yet, and people know of the others.
 */
export function useEarlierPayments() {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const showCharge = useShowCharge();

  const ask = (charge: Charge, isPaid: boolean) =>
    new Promise<boolean>(resolve => {
      const { c_ard_nameStore: place, order_total: total } = purchaseOf(charge)!.order;
      const which = `${total ? ` de ${formatEuros(total)}` : ''}${place ? ` en ${place}` : ''}`;
      const leave = () => {
        resolve(false);
        if (isPaid) showCharge(charge);
      };
      showAlert({
        ...texts[isPaid ? 'paid' : 'open'](which),
        buttons: [
          { text: isPaid ? 'Ver el pedido' : 'Esperar', style: 'cancel', onPress: leave },
          { text: 'Pagar este', onPress: () => resolve(true) },
        ],
      });
    });

  return async (): Promise<boolean> => {
    const state = store.getState();
    const current = await paymentOrderOf(state.shoppingCart.data.basketId ?? '');
    const charges = (await ownCharges(payerOf(state))).filter(
      // Of the others people were told before they made an order of this basket.
      charge => purchaseOf(charge) && (charge.order === current || !orderMade(state)),
    );
    const answers = charges.map(charge => dispatch(askAbout(charge)));
    const outcomes = await Promise.all(
      answers.map(answer => Promise.race([answer, delay(LONGEST_MS)])),
    );
    for (const [i, charge] of charges.entries()) {
      const isPaid = outcomes[i] === 'paid';
      if (charge.order === current) {
        if (!isPaid) continue;
        showCharge(charge);
        return false;
      }
      if (outcomes[i] !== 'refused' && !(await ask(charge, isPaid))) return false;
    }
    return true;
  };
}
