/*
 * Sends the agreed charge when the screen opens and keeps what became of it as a single step, from
 * which everything shown follows. A challenge opens the bank's page, whose result gives the next
 * step; an approval replaces this screen with `next`; a charge that is over goes back; the
 * remaining ends show a message. `useCharge` does the sending and asks the back office, whose word
 * that the order is paid overrules a refusal from the page.
 */
import { StackActions, useFocusEffect, usePreventRemove } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Loader } from '@/Components/Atoms/Loader';
import { useRegisterEvent } from '@/core/analytics';
import { useNavigation, useRoute } from '@/core/navigation';
import { Colors } from '@/theme';

import { usePayment } from '../usePayment';
import { GatewayPage } from './GatewayPage';
import { PaymentModal } from './PaymentModal';
import { type Outcome, useCharge } from './useCharge';

/**
 * Adds to the outcomes the time before there is one, and a holder who left the bank's page on
 * purpose.
 */
type Step = Outcome | { is: 'charging' } | { is: 'cancelled' };

const ignore = () => undefined;

/** Charges a card as people have agreed to: once, however often it opens. */
export function ValidateCard() {
  const { params } = useRoute<'VALIDATE_CARD'>();
  const navigation = useNavigation();
  const { clearPaymentFullFinished } = usePayment();
  const { registerEvent } = useRegisterEvent();
  const { charge, endRefused, wasCharged } = useCharge(params);
  const [step, setStep] = useState<Step>({ is: 'charging' });
  const isSent = useRef(false);

  // Whoever left now would not learn whether they have paid.
  usePreventRemove(step.is === 'charging', ignore);

  // The ref is set before the first wait, so a second run of the effect can't send the charge
  // again. State would be too late for that, as it changes only with the next render.
  const start = useEffectEvent(async () => {
    if (isSent.current) return;
    isSent.current = true;
    // Whatever went wrong, the card may have been charged.
    const outcome = await charge().catch((): Outcome => ({ is: 'unknown' }));
    if (outcome.is === 'failed' && params.failure) registerEvent('error', params.failure);
    setStep(outcome);
  });
  useEffect(() => void start(), []);

  // The gateway's amount must not stand where people type theirs.
  useEffect(() => () => void clearPaymentFullFinished(), [clearPaymentFullFinished]);

  const { next } = params;
  // Runs on focus and whenever the step changes in front, so an approval that arrives behind
  // another screen leads on only after the return. Replacing keeps this screen out of the way
  // back.
  const goOn = useCallback(() => {
    if (step.is === 'approved') navigation.dispatch(StackActions.replace(next.name, next.params));
    // Nothing is left to do here for those who come back.
    if (step.is === 'over') navigation.goBack();
  }, [step, navigation, next]);
  useFocusEffect(goOn);

  /** The bank may have confirmed the charge before the connection broke. */
  const isStillOpen = async () => {
    // False and no answer both let the page open again; only a known payment stops it.
    if (!(await wasCharged())) return true;
    setStep({ is: 'approved' });
    return false;
  };

  const message = messageOf(step);
  return (
    <SafeAreaView style={styles.screen}>
      {step.is === 'challenge' ? (
        <GatewayPage
          address={step.address}
          beforeRetry={isStillOpen}
          onResult={(result, canGoBack) => {
            // A 'ko' with a page to go back to is a cancellation, without one a refusal. That
            // message shows at once, and gives way if `endRefused` then finds the order paid.
            setStep({ is: result === 'ok' ? 'approved' : canGoBack ? 'cancelled' : 'refused' });
            if (result === 'ko')
              void endRefused().then(isPaid => isPaid && setStep({ is: 'approved' }));
          }}
        />
      ) : (
        <Loader visible={!message} size="medium" label="Procesando tu pago" />
      )}
      <PaymentModal visible={!!message} {...message} onButtonPress={navigation.goBack} />
    </SafeAreaView>
  );
}

/**
 * Nothing for charging, approved, over or challenge, which keeps the modal hidden. Only a refusal
 * in the gateway's direct answer has an error code; one from the bank's page shows the text
 * without it.
 */
function messageOf(step: Step) {
  switch (step.is) {
    case 'refused':
      return {
        icon: { name: 'cloud-slash' },
        heading: 'Se ha producido un error',
        description: `En este momento, no podemos realizar el pago. Vuelve a intentarlo más tarde o contacta a tu camarero/a. ${
          step.errorCode ? `\nCódigo de error: ${step.errorCode}` : ''
        }`,
      };
    case 'cancelled':
      return {
        icon: { name: 'info' },
        heading: 'Cancelación de pago',
        description: 'El intento de pago fue cancelado, intenta nuevamente.',
      };
    case 'failed':
      return {
        icon: { name: 'cloud-slash' },
        heading: 'Ha habido un error',
        description: 'No hemos podido procesar tu pago.\nInténtalo más tarde.',
      };
    case 'unknown':
      return {
        icon: { name: 'cloud-slash' },
        heading: 'No sabemos si has pagado',
        description:
          'Hemos perdido la conexión durante el pago. Antes de volver a pagar, comprueba en tu banco o con el restaurante si se ha realizado.',
      };
    default:
      return undefined;
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: Colors.general.neutral.white },
});
