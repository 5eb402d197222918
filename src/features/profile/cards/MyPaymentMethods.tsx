/*
 * Lists the member's saved cards, leads to the screen that adds one, and removes one after a
 * question. The cards are read on mount and arrive through usePayment, while the local state only
 * holds which card was chosen and how the last request went. A press on a bin stores the card and
 * opens the sheet, and confirming there starts the removal. A failure shows in the page while
 * there are no cards to list, and in a dialog over them otherwise.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { Link } from '@/Components/Atoms/Link';
import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import { LoadFailed } from '@/Components/Molecules/LoadFailed';
import { Dialog, Notice } from '@/Components/Organisms/Modal';
import { FormPage } from '@/Components/Templates/FormPage';
import { type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { SCREEN_NAMES, useNavigation, useStayWhile } from '@/core/navigation';
import { useUtils } from '@/core/utils';
import {
  cardLogo,
  getCardNumberLabel,
  newOrderId,
  OPERATION_TYPE_ENUM,
  type PaymentMethod,
  useCardRemoval,
  usePayment,
} from '@/features/payments';
import { BorderRadius, Colors, Spacer } from '@/theme';

import { AskUserModal } from '../AskUserModal';

const { neutral } = Colors.general;

/** The cards that the member has saved. */
export function MyPaymentMethods() {
  const navigation = useNavigation();
  const payment = usePayment('paymentMethods', 'loading');
  const { paymentMethods: cards, loading, getUserPaymentMethods } = payment;
  const { isModalConnectionVisible } = useUtils();
  const removeCard = useCardRemoval();
  const question = useRef<BottomSheetHandle>(null);
  // Stays set after the sheet has closed, because the confirm callback runs only then and still
  // needs the card.
  const [chosen, setChosen] = useState<PaymentMethod>();
  // Serves useStayWhile alone; the loader on the page follows the loading flag of usePayment.
  const [isRemoving, setIsRemoving] = useState(false);
  // Shared by reading and removing: each result overwrites the one before, and closing the dialog
  // resets it.
  const [hasFailed, setHasFailed] = useState(false);
  useStayWhile(isRemoving);

  // A falsy answer counts as a failure. The stable identity matters, since the effect below runs
  // again whenever this function changes; LoadFailed uses it for the retry too.
  const read = useCallback(
    () => void getUserPaymentMethods().then(found => setHasFailed(!found)),
    [getUserPaymentMethods],
  );
  // An effect may return only a cleanup function, so read discards its promise with void and
  // returns undefined.
  useEffect(read, [read]);

  // The payment state is cleared before navigating, so that the next screen doesn't open on a card
  // left from earlier. Every press asks for a new order id.
  const add = () => {
    payment.clearTokenizedCurrentCard();
    payment.clearPaymentMethodSelected();
    payment.clearTokenCurrentCard();
    navigation.navigate(SCREEN_NAMES.MY_PAYMENT_METHODS_ADD_SCREEN, {
      operation: OPERATION_TYPE_ENUM.ADD_USER,
      order: newOrderId(),
      title: 'Agregar',
      fromMyPaymentMethods: true,
    });
  };
  const remove = async (card: PaymentMethod) => {
    const { cardNumber, expirationDate, idUser, tokenUser } = card;
    const isKnown = cardNumber && expirationDate && idUser && tokenUser;
    setIsRemoving(true);
    // A card that lacks one of the four fields fails without a request, because the || stops at
    // !isKnown. Without a tokenUser, for instance, isKnown is undefined and hasFailed becomes
    // true. With all four present, the answer of removeCard decides.
    setHasFailed(!isKnown || !(await removeCard(card)));
    setIsRemoving(false);
  };

  return (
    <>
      <FormPage plain title="Mis método de pago" backAction={navigation.goBack}>
        <View style={styles.add}>
          <Link
            leftIcon="plus"
            label={cards?.length ? 'Agregar otra tarjeta' : 'Agregar tarjeta'}
            onPress={add}
          />
        </View>
        {cards?.map(card => (
          <OptionCard
            key={card.id}
            card={card}
            onIconPress={() => {
              // Set along with opening the sheet, so that the question names this card by its last
              // four characters: a number ending in 5678 shows 5678.
              setChosen(card);
              question.current?.open();
            }}
          />
        ))}
        {!cards && !loading && <LoadFailed onRetry={read} />}
      </FormPage>
      <Loader visible={loading} fullscreen size="large" />
      <AskUserModal
        askUserModalRef={question}
        title="Confirmación"
        description={
          <>
            {'¿Quieres quitar el método de pago '}
            <Text.Body strong>{chosen?.cardNumber?.slice(-4)}</Text.Body>?
          </>
        }
        confirmText="Sí, quitar"
        cancelText="No, cancelar"
        onConfirmPress={() => chosen && void remove(chosen)}
      />
      <Dialog
        // Without any cards the page itself says that they didn't come.
        visible={hasFailed && !!cards && !loading && !isModalConnectionVisible}
        onClose={() => setHasFailed(false)}
      >
        <Notice
          icon="cloud-slash"
          title="Ha ocurrido un error"
          text="Lo sentimos, por este momento no podemos procesar tu solicitud. Intenta más tarde."
        >
          <Button duduv label="Entendido" onPress={() => setHasFailed(false)} />
        </Notice>
      </Dialog>
    </>
  );
}

interface OptionCardProps {
  card: PaymentMethod;
  onIconPress: () => void;
}

/**
 * The default keeps the word "undefined" out of the accessibility label when a card has no brand.
 */
function OptionCard({ card: { cardBrand = '', cardNumber }, onIconPress }: OptionCardProps) {
  // Used on screen and in the label of the bin, so that a screen reader can tell the bins of
  // several cards apart.
  const number = getCardNumberLabel(cardNumber);
  return (
    <View style={styles.card}>
      <Icon iconName={cardLogo(cardBrand)} width={32} height={32} />
      <View style={styles.texts}>
        <Text.Body size="m" strong>
          {cardBrand}
        </Text.Body>
        <Text.Body size="m">{number}</Text.Body>
      </View>
      <Icon
        iconName="trash"
        fill={neutral[600]}
        accessibilityLabel={`Eliminar ${cardBrand} ${number}`}
        onPress={onIconPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  add: { alignItems: 'center' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacer.spacer12,
    padding: Spacer.spacer12,
    borderWidth: 1,
    borderRadius: BorderRadius.border8,
    borderColor: neutral[300],
    backgroundColor: neutral[100],
  },
  texts: { flex: 1 },
});
