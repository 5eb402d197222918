import { StyleSheet, View } from 'react-native';

import { AlertCard } from '@/Components/Molecules/AlertCard';
import { formatEuros } from '@/core/money';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { Spacer } from '@/theme';

import { usePayment } from '../cards/usePayment';
import { PaymentCardList } from './PaymentCardList';
import { SplitPayment } from './SplitPayment';
import { WrapperPay } from './WrapperPay';

export type TicketPaymentType = 'total' | 'split';

interface PaymentOptionsListProps {
  paymentType?: TicketPaymentType;
  /** In cents. */
  pending: number;
  /** Tells the option that was pressed, also when it is the open one. */
  onChangePaymentType: (type: TicketPaymentType) => void;
  /** Tells a share that people have agreed to pay. */
  onCompleteAutosplitPayment: (cents: number) => void;
  /** A guest has not accepted the terms. */
  disablePendingPayment: boolean;
}

/** The ways to pay the bill; those by card need the restaurant's terminal. */
export function PaymentOptionsList(props: PaymentOptionsListProps) {
  const { paymentType, pending, onChangePaymentType, onCompleteAutosplitPayment } = props;
  const navigation = useNavigation();
  const { terminal, loadingTerminal } = usePayment('terminal', 'loadingTerminal');
  const option = (type: TicketPaymentType) => ({
    open: paymentType === type,
    showIcon: true,
    disabled: !terminal,
    onPress: () => onChangePaymentType(type),
  });
  return (
    <View style={styles.list}>
      {!terminal && !loadingTerminal && (
        <AlertCard
          mode="warning"
          description="Ahora no es posible pagar con tarjeta desde la app. Pulsa «Actualizar» para volver a intentarlo o paga en el restaurante."
        />
      )}
      <WrapperPay titleButton={`Pago total ${formatEuros(pending / 100)}`} {...option('total')}>
        <PaymentCardList />
      </WrapperPay>
      <WrapperPay titleButton="Dividir cuenta" {...option('split')}>
        <SplitPayment
          pending={pending}
          onCompletePayment={onCompleteAutosplitPayment}
          disablePendingPayment={props.disablePendingPayment}
        />
      </WrapperPay>
      <WrapperPay
        titleButton="Pago en el restaurante"
        onPress={() => navigation.navigate(SCREEN_NAMES.PENDING_PAYMENT)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: Spacer.spacer16 } });
