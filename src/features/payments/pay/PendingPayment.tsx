/*
 * Closes the visit in the app when people pay at the restaurant: it sums up the bill and offers
 * the way back to the start. The restaurant and ticket are copied once, on the first render, and
 * the screen draws from that copy. Leaving through PayResult first runs the clean-up given here.
 */
import { useState } from 'react';

import { Text } from '@/Components/Atoms/Text';
import { AlertCard } from '@/Components/Molecules/AlertCard';
import { useUserSession } from '@/features/account';

import { usePayAndGo } from '../bills/usePayAndGo';
import { useTickets } from '../bills/useTickets';
import { InfoTicket } from '../table/InfoTicket';
import { PayInfo } from '../table/PayInfo';
import { PayResult } from './PayResult';

/** What is to be paid at the restaurant. */
export function PendingPayment() {
  const { isLoggedIn } = useUserSession();
  const { ticket, doomTicket } = useTickets('ticket');
  const { restaurant, cleanStoreData } = usePayAndGo();
  // The ticket is given up on leaving; what was known of it stays on screen.
  const [bill] = useState({ restaurant, ticket });

  // The order matters: the store is cleaned once doomTicket has resolved, and PayResult waits for
  // both before it returns to the start.
  const forget = async () => {
    await doomTicket();
    cleanStoreData();
  };
  return (
    <PayResult title="Pago pendiente" onLeave={forget}>
      <Text.Body size="m">
        {'Tu pago en '}
        <Text.Body strong>{bill.restaurant?.name}</Text.Body>
        {' se encuentra pendiente. Avísale a tu camarero/a o realiza tu pago online.'}
      </Text.Body>
      {isLoggedIn && (
        <AlertCard
          mode="warning"
          description="Una vez que el total del ticket esté pagado, conseguirás puntos de esta visita."
        />
      )}
      <Text.Body size="m" strong>
        Resumen actual de la cuenta
      </Text.Body>
      <PayInfo ticket={bill.ticket} />
      <InfoTicket {...bill} />
    </PayResult>
  );
}
