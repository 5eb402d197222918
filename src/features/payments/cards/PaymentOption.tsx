/*
 * Draws one card as a radio button, with its logo, brand and masked number, and lets people choose
 * or delete it. The choice goes straight to the payment state, while folding and unfolding the
 * list is left to the parent through handdleShowMore. Deleting takes two steps: the bin opens a
 * question, and only its yes calls the deletion.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { Pressable } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { AppModal, type AppModalHandle } from '@/Components/Organisms/Modal';
import { useFocusHandedOn } from '@/platform/focus';
import { BorderRadius, Colors, Spacer } from '@/theme';

import { cardLogo } from './logo';
import { getCardNumberLabel } from './numberLabel';
import type { PaymentMethod } from './types';
import { useDeleteCard } from './useDeleteCard';
import { usePayment } from './usePayment';

const { neutral, success, shade } = Colors.general;

/**
 * The label has to name the card, because each row draws the same bin and a screen reader couldn't
 * tell them apart.
 */
export const PaymentDropOption = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Icon
    iconName="trash"
    width={25}
    height={25}
    fill={shade.dark[3]}
    accessibilityLabel={label}
    onPress={onPress}
  />
);

interface PaymentOptionProps {
  selected: boolean;
  paymentMethod: PaymentMethod;
  /** The list shows all its cards. */
  showMore: boolean;
  /**
   * Called with true by the arrow and with false when a deletion is confirmed.
   */
  handdleShowMore: (showMore: boolean) => void;
  /**
   * When false, the bin stays hidden even while the list is unfolded.
   */
  allowDelete?: boolean;
}

/** A card to pay with. */
export function PaymentOption(props: PaymentOptionProps) {
  const { selected, paymentMethod, showMore, handdleShowMore, allowDelete = true } = props;
  const { setPaymentMethodSelected, clearPaymentMethodSelected } = usePayment();
  const deleteCard = useDeleteCard();
  const question = useRef<AppModalHandle>(null);
  const { cardBrand = '', cardNumber } = paymentMethod;
  // "XXXXXXXXXXXX1111" becomes "**** 1111"; a card without a number gets an empty text.
  const number = getCardNumberLabel(cardNumber);

  // Closes the question and folds the list before the deletion starts. The deletion isn't awaited,
  // so the row doesn't hold people up while it runs.
  const remove = () => {
    question.current?.close();
    handdleShowMore(false);
    void deleteCard(paymentMethod);
  };

  // Pressing the selected card deselects it, unlike a usual radio button. The bin and the arrow
  // never show together: the arrow belongs to the folded list, the bin to the unfolded one, and
  // there only on cards that aren't selected. To delete the selected card, people must first
  // deselect it or choose another.
  return (
    <View style={[styles.row, selected && styles.selected]}>
      <Pressable
        role="radio"
        aria-checked={selected}
        aria-label={`${cardBrand} ${number}`}
        onPress={() =>
          selected ? clearPaymentMethodSelected() : setPaymentMethodSelected(paymentMethod)
        }
        style={styles.card}
      >
        <Icon iconName={cardLogo(cardBrand)} width={35} height={35} />
        <View style={styles.texts}>
          <Text.Body size="m" strong numberOfLines={1}>
            {cardBrand}
          </Text.Body>
          <Text.Body size="m">{number}</Text.Body>
        </View>
        {selected && <Icon iconName="check-circle-fill" width={35} height={35} fill={success[0]} />}
      </Pressable>
      {!selected && showMore && allowDelete && (
        <PaymentDropOption
          label={`Eliminar ${cardBrand} ${number}`}
          onPress={() => question.current?.open()}
        />
      )}
      {!showMore && <ShowMore onPress={() => handdleShowMore(true)} />}
      <AppModal ref={question} label="Eliminar tarjeta">
        <View style={styles.question}>
          <Icon iconName="question" width={90} height={90} fill={neutral[300]} />
          <Text.Body size="m" style={styles.centred}>
            {`¿Desea eliminar la tarjeta ${cardBrand} con terminacion ${number}?`}
          </Text.Body>
          <View style={styles.answers}>
            <View style={styles.answer}>
              <Button label="Si" onPress={remove} />
            </View>
            <View style={styles.answer}>
              <Button mode="outlined" label="No" onPress={() => question.current?.close()} />
            </View>
          </View>
        </View>
      </AppModal>
    </View>
  );
}

/** Goes when it is pressed: whoever came to it by keyboard goes on from the card. */
function ShowMore({ onPress }: { onPress: () => void }) {
  // The ref sits on a View around the icon, and the hook gets that frame. The arrow unmounts as
  // soon as showMore turns true, which would otherwise leave keyboard focus on something that is
  // gone.
  const frame = useRef<View>(null);
  useFocusHandedOn(frame);
  return (
    <View ref={frame}>
      <Icon
        iconName="chevron-down"
        width={25}
        height={25}
        fill={neutral.black}
        accessibilityLabel="Ver más opciones de pago"
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacer.spacer8,
    paddingRight: Spacer.spacer12,
    borderWidth: 1,
    borderRadius: BorderRadius.border8,
    borderColor: neutral[300],
    backgroundColor: neutral[100],
  },
  selected: { borderColor: success[200], backgroundColor: success[100] },
  card: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacer.spacer12,
    paddingVertical: Spacer.spacer12,
    paddingLeft: Spacer.spacer12,
  },
  texts: { flex: 1 },
  question: {
    alignItems: 'center',
    gap: Spacer.spacer16,
    marginHorizontal: Spacer.spacer24,
    marginBottom: Spacer.spacer24,
  },
  centred: { textAlign: 'center' },
  answers: { flexDirection: 'row', gap: Spacer.spacer16 },
  answer: { width: 100 },
});
