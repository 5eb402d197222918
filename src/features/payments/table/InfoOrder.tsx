/*
 * Shows one table's bill and leads on to paying it. The route's params name the bill,
 * `useTicketCheck` turns them into a ticket or a message, and the screen waits while it has
 * neither. The link in the product list runs the same check again.
 */
import { SCREEN_NAMES, useNavigation, useRoute } from '@/core/navigation';
import { usePromos } from '@/features/club';
import { useBackKey } from '@/platform/backKey';

import { usePayment } from '../cards/usePayment';
import { InfoTicket } from './InfoTicket';
import { Order } from './Order';
import { PayInfo } from './PayInfo';
import { TicketScreen } from './TicketScreen';
import { useTicketCheck } from './useTicketCheck';

/** The table's bill: what was served, and what is left to pay. */
export function InfoOrder() {
  const { params } = useRoute<'INFO_ORDER'>();
  const navigation = useNavigation();
  const { ticket, restaurant, message, check } = useTicketCheck(params);
  const { havePromo, loadingPromo } = usePromos('POS');
  const { clearPaymentAmount } = usePayment();
  useBackKey(message ? () => undefined : navigation.popToTop);

  // The stepper follows the same choice: four steps with the promotion screen, three without it.
  // The amount is cleared here only on the direct way to payment, because the promotion screen
  // clears it itself before it goes on.
  const goOn = () => {
    if (havePromo) return navigation.navigate(SCREEN_NAMES.APPLY_PROMOTION);
    clearPaymentAmount();
    navigation.navigate(SCREEN_NAMES.PAYMENT_METHOD);
  };
  return (
    <TicketScreen
      title="Mi pedido"
      backAction={navigation.popToTop}
      message={message}
      isWaiting={!ticket && !message}
      footer={{
        stepper: { length: havePromo ? 4 : 3, step: 1 },
        primaryButton: { label: 'Continuar', onPress: goOn },
        loading: loadingPromo,
      }}
    >
      {ticket && (
        <>
          <InfoTicket restaurant={restaurant} ticket={ticket} />
          <Order products={ticket.products} onPress={() => void check()} />
          <PayInfo ticket={ticket} />
        </>
      )}
    </TicketScreen>
  );
}
