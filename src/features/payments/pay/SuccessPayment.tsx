/*
 * Settles the charge behind a payment and, only if settling yields one, shows what was paid;
 * otherwise it goes back to the top of the stack. The bill's part gives up the ticket and cleans
 * the store data once it is on screen. From then on it relies on the route's parameters and on a
 * copy of the card brand and restaurant taken at its first render.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Text } from '@/Components/Atoms/Text';
import { AlertCard } from '@/Components/Molecules/AlertCard';
import { Dialog, Notice } from '@/Components/Organisms/Modal';
import { formatEuros } from '@/core/money';
import { useNavigation, useRoute } from '@/core/navigation';
import { useProfile, useUserSession } from '@/features/account';
import { Colors, Spacer } from '@/theme';

import { openingOf, orderOf } from '../bills/records';
import { usePayAndGo } from '../bills/usePayAndGo';
import { useTickets } from '../bills/useTickets';
import { usePayment } from '../cards/usePayment';
import { settleCharge } from '../cards/charges';
import { InfoTicket } from '../table/InfoTicket';
import { ModalMessage } from '../table/ModalMessage';
import { PayInfo } from '../table/PayInfo';
import { PayResult } from './PayResult';
import { useReceipt } from './useReceipt';

/** Tells of a payment once: a browser's forward key leads here again. */
export function SuccessPayment() {
  const { payment } = useRoute<'SUCCESS_PAYMENT'>().params;
  const navigation = useNavigation();
  const order = payment ? orderOf(payment) : '';
  // Stays undefined until settleCharge has answered; meanwhile nothing is rendered and nobody is
  // sent away.
  const [isNews, setIsNews] = useState<boolean>();
  // Tied to the order, so a rerender for the same payment does not settle it again and mistake its
  // own first call for old news.
  useEffect(() => void settleCharge(order).then(charge => setIsNews(!!charge)), [order]);
  useEffect(() => {
    // The comparison is with false on purpose: a plain falsy test would also catch undefined and
    // leave before the answer is in.
    if (isNews === false) navigation.popToTop();
  }, [isNews, navigation]);
  return isNews ? <PaidBill /> : null;
}

/** What was paid, and what the bill still owes. */
function PaidBill() {
  // Here order is the whole bill record, not the order number that SuccessPayment works with. The
  // payment's Referencia is cut at its first #, so 1111#X#Vl22-a is shown as **** 1111 after the
  // brand.
  const { order, payment } = useRoute<'SUCCESS_PAYMENT'>().params;
  const { isLoggedIn } = useUserSession();
  const { contact, findMember } = useProfile();
  const { doomTicket } = useTickets();
  const { paymentMethodSelected } = usePayment('paymentMethodSelected');
  const { restaurant, cleanStoreData } = usePayAndGo();
  // The ticket is given up at once; what was known of it stays on screen.
  const [paid] = useState({
    brand: paymentMethodSelected?.cardBrand ?? '',
    restaurant,
  });
  // The confirmation starts open over the details; its button closes it and nothing here opens it
  // again.
  const [isNew, setIsNew] = useState(true);
  const { isAsking, isMissing, download, close } = useReceipt(order);
  // Effects run after the first render, when the copy in paid has already been taken. Doing this
  // work before that copy could leave the text without its restaurant and brand.
  useEffect(() => {
    void doomTicket();
    cleanStoreData();
  }, [doomTicket, cleanStoreData]);
  // An effect event reads the current session and email without making them dependencies, so the
  // member is looked up on mount only, and not at all for guests.
  const refreshPoints = useEffectEvent(() => {
    if (isLoggedIn) void findMember(contact.email);
  });
  useEffect(() => refreshPoints(), []);

  const { TotalPendientePago: pending } = order;
  // An unknown amount counts as not settled: 0 and -30 are settled, 12 and undefined are not. Both
  // the points card and the download button depend on it.
  const isSettled = pending !== undefined && pending <= 0;
  return (
    <PayResult title="Pago realizado con éxito">
      <Text.Body size="m">
        {'Tu pago '}
        {paid.restaurant?.name && (
          <>
            {'en '}
            <Text.Body strong>{paid.restaurant.name}</Text.Body>{' '}
          </>
        )}
        {'se ha realizado con éxito.'}
      </Text.Body>
      <View style={styles.detail}>
        <Text.Body size="m" strong>
          Detalle de tu pago
        </Text.Body>
        {payment?.Importe !== undefined && (
          <Row label="Importe">{formatEuros(payment.Importe)}</Row>
        )}
        <Row label="Método de pago:">
          {payment && `${paid.brand} **** ${payment.Referencia?.split('#', 1)[0]}`}
        </Row>
      </View>
      {isLoggedIn && (
        <AlertCard
          mode={isSettled ? 'success' : 'warning'}
          description={
            isSettled
              ? '¡Felicidades! Este consumo te ha generado puntos en Velari'
              : 'Este consumo acumulará puntos en Velari'
          }
        />
      )}
      <Text.Body size="m" strong>
        Resumen actual de la cuenta
      </Text.Body>
      <PayInfo ticketPayed={order} />
      <Button
        mode="outlined"
        label="Descargar ticket"
        iconLeft="download"
        disabled={!isSettled}
        loading={isAsking}
        onPress={download}
      />
      {paid.restaurant && (
        <InfoTicket ticket={{ infoTicket: openingOf(order) }} restaurant={paid.restaurant} />
      )}
      <Dialog visible={isNew}>
        <SuccessPaymentModal onButtonPress={() => setIsNew(false)} />
      </Dialog>
      <ModalMessage
        isOpen={isMissing}
        modalMessage={{
          icon: 'cloud-slash',
          title: 'Ha ocurrido un error',
          msg: 'Tu ticket aún no está disponible. Por favor, espera un momento.',
          handleBack: close,
          duduv: true,
        }}
      />
    </PayResult>
  );
}

const SuccessPaymentModal = ({ onButtonPress }: { onButtonPress: () => void }) => (
  <Notice icon="check-circle-fill" iconColor={Colors.general.success[0]} title="¡Pago confirmado!">
    <Button duduv label="Entendido" onPress={onButtonPress} />
  </Notice>
);

/**
 * Children may be undefined, as when the route carries no payment: the label then stands alone. A
 * long value shrinks and wraps instead of pushing the label aside.
 */
const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Text.Body size="m">{label}</Text.Body>
    <Text.Body size="m" style={styles.value}>
      {children}
    </Text.Body>
  </View>
);

const styles = StyleSheet.create({
  detail: { gap: Spacer.spacer8 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacer.spacer16 },
  value: { flexShrink: 1, textAlign: 'right' },
});
