/*
 * Shows the gateway's form for a new card and, once that form reports its end, reads the entered
 * card back and hands it on. Opened from the member's own payment methods, the card is saved in
 * the back office and the list is read again; otherwise it only becomes the selected card of the
 * payment state. Success goes back at once, while a problem opens the modal, whose button clears
 * that payment state before going back. `useCardForm` fetches the form's address, and `isEntered`
 * replaces the form with a loader as soon as a result is in.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Loader } from '@/Components/Atoms/Loader';
import { LoadView } from '@/Components/Molecules/LoadView';
import { UNREACHABLE_TEXT } from '@/Components/Organisms/GeneralErrorTemplate';
import { Header } from '@/Components/Organisms/Header';
import { config } from '@/core/config';
import { useLoad } from '@/core/loading';
import { useNavigation, useRoute, useWaitHere } from '@/core/navigation';
import { useAppDispatch } from '@/core/store';
import { useUserSession } from '@/features/account';
import { useBackKey } from '@/platform/backKey';
import { Colors } from '@/theme';

import { setTerminal } from '../slice';
import type { PaymentMethod } from '../types';
import { usePayment } from '../usePayment';
import { GatewayPage } from './GatewayPage';
import { isGatewayPage } from './pages';
import { PaymentModal } from './PaymentModal';
import { useEnteredCard } from './useEnteredCard';

const SAVED_ALREADY =
  'Es posible que la tarjeta que estás intentando añadir ya haya sido guardada antes. Por favor, verifica y vuelve a intentarlo.';

/** Takes a new card on the gateway's own form: to save it, or for the payment at hand. */
export function AddCard() {
  const { title = 'Pagar', order, fromMyPaymentMethods } = useRoute<'ADD_CARD'>().params;
  const navigation = useNavigation();
  const waitHere = useWaitHere();
  const payment = usePayment();
  const { isLoggedIn } = useUserSession();
  const readCard = useEnteredCard(order);
  const { load, reload } = useCardForm();
  const [isEntered, setIsEntered] = useState(false);
  const [problem, setProblem] = useState<string>();

  /** Gives what went wrong. */
  const save = async (card: PaymentMethod) => {
    // No answer and a bad answer are told apart. Without one the text says that the service can't
    // be reached; with any message but OK, the card counts as saved before.
    const answer = await payment.createUserPaymentMethod(card);
    if (answer?.message !== 'OK') return answer ? SAVED_ALREADY : UNREACHABLE_TEXT;
    await payment.getUserPaymentMethods();
    return undefined;
  };
  // Nothing goes to the back office here: the card is only held for the payment. Members alone get
  // the question whether to save it.
  const payWith = (card: PaymentMethod) => {
    payment.setTemporalPaymentMethod({ data: card });
    payment.setPaymentMethodSelected(card);
    if (isLoggedIn) payment.setAskSaveCard();
  };

  const finish = async (result: 'ok' | 'ko') => {
    setIsEntered(true);
    // Taken before the first wait and asked again after each one, so that somebody who has left
    // meanwhile neither gets a message nor is taken back one screen too many.
    const isAwaited = waitHere();
    const entered = await readCard(result);
    if (!isAwaited()) return;
    if ('problem' in entered) return setProblem(entered.problem);
    if (fromMyPaymentMethods) {
      const failure = await save(entered.card);
      if (!isAwaited()) return;
      if (failure) return setProblem(failure);
    } else payWith(entered.card);
    // Doesn't go through `leave`, which would clear the card that `payWith` has just selected.
    navigation.goBack();
  };

  const leave = () => {
    payment.clearServiceMessage();
    payment.clearTokenCurrentCard();
    payment.clearTokenizedCurrentCard();
    payment.clearPaymentMethodSelected();
    navigation.goBack();
  };
  useBackKey(leave);

  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <Header white logo size="small" title={title} backAction={leave} />
      {isEntered ? (
        <Loader visible={!problem} size="medium" />
      ) : (
        <LoadView load={load} onRetry={reload} style={styles.message}>
          {address => <GatewayPage address={address} onResult={result => void finish(result)} />}
        </LoadView>
      )}
      <PaymentModal
        visible={!!problem}
        icon={{ name: 'cloud-slash' }}
        heading="Ha ocurrido un error"
        description={problem}
        onButtonPress={leave}
      />
    </SafeAreaView>
  );
}

/** The gateway's page for entering a card: a new one for each time that the screen opens. */
function useCardForm() {
  const { operation, order, fromMyPaymentMethods } = useRoute<'ADD_CARD'>().params;
  const dispatch = useAppDispatch();
  const { clearServiceMessage, getPaymentForm } = usePayment();
  // The terminal has to be set before the form is asked for. The amount is '0', as entering a card
  // charges nothing.
  return useLoad(async () => {
    // A bill may have left the terminal of its restaurant.
    if (fromMyPaymentMethods)
      dispatch(setTerminal({ terminal: config('PAYCOMET_MERCHANT_TERMINAL') }));
    clearServiceMessage();
    const address = await getPaymentForm({
      operationType: operation,
      productDescription: 'Some product description',
      order,
      amount: '0',
    });
    // Throwing makes the load fail, so that `LoadView` offers another try instead of opening an
    // address that isn't the gateway's.
    if (!address || !isGatewayPage(address)) throw { message: 'There is no card form' };
    return address;
  }, [operation, order, fromMyPaymentMethods, dispatch, clearServiceMessage, getPaymentForm]);
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.general.neutral.white },
  message: { flex: 1 },
});
