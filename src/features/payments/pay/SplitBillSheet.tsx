/*
 * Leads through three questions in one sheet: how many people, whether the share is right, and
 * whether to pay it. The steps hold the state, while the outer component only ties them to the
 * sheet's handle. An agreed share closes the sheet and goes to onCompletePayment in cents; this
 * code charges nothing itself.
 */
import { type ReactNode, type RefObject, useState } from 'react';

import { Text } from '@/Components/Atoms/Text';
import { Counter } from '@/Components/Molecules/Counter';
import { BottomSheet, type BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { formatEuros } from '@/core/money';

import { SheetQuestion, SheetText } from '../cards/CardSheet';
import { withCard } from '../cards/ConfirmPaymentBottomSheet';
import type { PaymentMethod } from '../cards/types';
import { shareOf } from './amounts';

interface SplitBillSheetProps {
  /**
   * Owned by the parent, which opens the sheet through it; here it is only used to close it.
   */
  bsRef: RefObject<BottomSheetHandle | null>;
  /** In cents, as is what `onCompletePayment` tells. */
  totalPayment: number;
  card?: PaymentMethod;
  onCompletePayment: (share: number) => void;
}

/** Divides what is pending among people, and pays one share. */
export function SplitBillSheet(props: SplitBillSheetProps) {
  const { bsRef, totalPayment, card, onCompletePayment } = props;
  // Agreeing hands the payment to close as a callback instead of calling it directly, so that
  // closing and paying stay tied together. Cancelling closes without one.
  return (
    <BottomSheet ref={bsRef}>
      <SplitSteps
        total={totalPayment}
        card={card}
        onCancel={() => bsRef.current?.close()}
        onAgree={share => bsRef.current?.close(() => onCompletePayment(share))}
      />
    </BottomSheet>
  );
}

interface SplitStepsProps {
  total: number;
  card?: PaymentMethod;
  onAgree: (share: number) => void;
  onCancel: () => void;
}

/** Starts anew each time that the sheet opens. */
function SplitSteps({ total, card, onAgree, onCancel }: SplitStepsProps) {
  // The steps only go forward. Declining at any of them closes the sheet, so trying another number
  // means opening it again and starting from the count.
  const [step, setStep] = useState<'countPeople' | 'pendingAmount' | 'confirmPayment'>(
    'countPeople',
  );
  // Starts at the counter's own minimum: a bill divided by one would be the total payment.
  const [people, setPeople] = useState(2);
  // Worked out on each render from the total and the count, not stored, so the figure shown in the
  // last two steps is the one that onAgree gets.
  const share = shareOf(total, people);

  switch (step) {
    // The upper limit is the number of cents: 500 pending allow up to 500 people. For a total of 0
    // or 1 it is held at 2, so that it never falls below the minimum.
    case 'countPeople':
      return (
        <SheetQuestion
          heading="Dividir saldo pendiente"
          confirmLabel="Continuar"
          onConfirm={() => setStep('pendingAmount')}
          declineLabel="Cancelar"
          onDecline={onCancel}
        >
          <SheetText>
            {'El saldo pendiente de pago es '}
            <Bold>{formatEuros(total / 100)}</Bold>
          </SheetText>
          <SheetText>¿Entre cuántas personas vais a dividir la cuenta?</SheetText>
          {/* Nobody pays less than a cent. */}
          <Counter
            minValue={2}
            maxValue={Math.max(2, total)}
            initialValue={people}
            onChange={setPeople}
          />
        </SheetQuestion>
      );
    case 'pendingAmount':
      return (
        <SheetQuestion
          heading="Dividir saldo pendiente"
          confirmLabel="Sí, pagar"
          onConfirm={() => setStep('confirmPayment')}
          declineLabel="Intentar con otra cantidad"
          onDecline={onCancel}
        >
          <SheetText>El total a pagar por persona es de</SheetText>
          <Text.Heading size="m" strong level={2}>
            {formatEuros(share / 100)}
          </Text.Heading>
          <SheetText>¿Quieres pagar tu parte?</SheetText>
        </SheetQuestion>
      );
    // The last question before the charge. It repeats the amount and adds the card's wording from
    // withCard, since no other confirmation follows.
    case 'confirmPayment':
      return (
        <SheetQuestion
          icon="payment"
          heading="Confirmar pago"
          confirmLabel="Sí, continuar"
          onConfirm={() => onAgree(share)}
          declineLabel="No, cancelar"
          onDecline={onCancel}
        >
          <SheetText>
            {'Se realizará el pago de '}
            <Bold>{formatEuros(share / 100)}</Bold>
            {`${withCard(card)}.`}
          </SheetText>
          <SheetText>¿Quieres continuar?</SheetText>
        </SheetQuestion>
      );
  }
}

const Bold = ({ children }: { children: ReactNode }) => <Text.Body strong>{children}</Text.Body>;
