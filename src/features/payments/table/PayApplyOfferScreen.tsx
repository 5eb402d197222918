/*
 * Lets a member pick a coupon, see the bill with it and redeem it before paying. Choosing one asks
 * for a preview, which changes only the totals on screen; confirming in the sheet redeems it,
 * stores the discounted ticket and, after a short pause, goes on to the payment methods. With no
 * coupon chosen the main button goes straight there. `chosen` and the preview are dropped together
 * by `forget`, and `refusal` selects the message for a coupon that wasn't taken.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { delay } from '@/core/dates';
import { SCREEN_NAMES, useNavigation, useStayWhile, useWaitHere } from '@/core/navigation';
import { useAppStore } from '@/core/store';
import { type UsableCoupon, usePromos } from '@/features/club';
import { CouponChoice } from '@/features/club/components';
import { BorderRadius, Colors, Spacer } from '@/theme';

import { amountsOf, isReadable } from '../bills/records';
import { useTickets } from '../bills/useTickets';
import { CardSheet, SheetText } from '../cards/CardSheet';
import { usePayment } from '../cards/usePayment';
import { PlaceCard } from './InfoTicket';
import { ModalMessage } from './ModalMessage';
import { Totals } from './PayInfo';
import { TicketScreen } from './TicketScreen';
import { useTicketCheck } from './useTicketCheck';

/** So long the ticket shows its discount before the payment comes. */
const LOOK_MS = 800;

const refusals = {
  failed:
    'No hemos podido aplicar esta promoción. Selecciona una diferente o contacta con tu camarero/a.',
  second: 'Esta promoción no es acumulable a otras',
};

/** A member's coupons for the table's bill, of which it takes one. */
export function PayApplyOfferScreen() {
  const navigation = useNavigation();
  const waitHere = useWaitHere();
  const store = useAppStore();
  const { ticketSync, setTicketWithDiscount } = useTickets('ticketSync');
  // Fixed at the first render, so that every request names the bill the screen opened with, even
  // if `ticketSync` is replaced later.
  const [open] = useState(
    ticketSync && {
      brand: ticketSync.LineaDeNegocio,
      ceco: ticketSync.CECO,
      unit: ticketSync.IdTienda,
      ticket: ticketSync.IdFactura,
    },
  );
  const { ticket, restaurant, message, check } = useTicketCheck(open);
  const { clearPaymentAmount } = usePayment();
  const promos = usePromos('POS');
  const { clearPreview, clearErrorDiscount } = promos;
  const [chosen, setChosen] = useState<UsableCoupon>();
  const [refusal, setRefusal] = useState<keyof typeof refusals>();
  const [isApplying, setIsApplying] = useState(false);
  useStayWhile(isApplying);
  const question = useRef<BottomSheetHandle>(null);
  // The function returned is the effect's cleanup: the preview is cleared when the screen goes
  // away, and doesn't turn up on a later visit.
  useEffect(() => clearPreview, [clearPreview]);

  // Preview and redemption send the same request, so the coupon and bill that are redeemed are
  // those that were previewed.
  const requestFor = ({ numeroDeCupon, descripcion }: UsableCoupon) => ({
    IdTienda: open?.unit,
    ceco: open?.ceco,
    LineaDeNegocio: open?.brand,
    IdFactura: open?.ticket,
    Codigo: numeroDeCupon,
    Descripcion: descripcion,
  });
  const forget = () => {
    setChosen(undefined);
    clearPreview();
  };
  // The shared discount error is cleared too, because this screen tells of the refusal with its
  // own message.
  const refuse = () => {
    forget();
    clearErrorDiscount();
    setRefusal('failed');
  };

  const choose = async (coupon: UsableCoupon) => {
    // A bill that already has a discount turns down a further coupon before any request is sent.
    if (ticket?.payment.discount) return setRefusal('second');
    // Choosing the same coupon again takes the choice back, and the totals return to those of the
    // ticket.
    if (coupon.id === chosen?.id) return forget();
    setChosen(coupon);
    const answer = await promos.getDicountPreview(requestFor(coupon));
    // An answer without a readable ticket counts as a refusal, since there would be no totals to
    // show for it.
    if (!answer?.Ticket || !isReadable(answer.Ticket)) refuse();
  };

  const pay = () => {
    clearPaymentAmount();
    navigation.navigate(SCREEN_NAMES.PAYMENT_METHOD);
  };
  /** Tells whether the bill has its discount. */
  const redeem = async (coupon: UsableCoupon) => {
    const answer = await promos.getDiscount(requestFor(coupon));
    promos.clearPromoDiscount();
    if (answer?.Ticket && isReadable(answer.Ticket)) {
      setTicketWithDiscount(answer.Ticket);
      return true;
    }
    // The point of sale may have applied it, and only its answer got lost.
    if (!(await check())) return false;
    // Read from the store itself: `ticket` in this closure still belongs to the render in which
    // the coupon was confirmed, and doesn't show what `check` has just loaded.
    if (store.getState().tickets.data?.payment.discount) {
      clearErrorDiscount();
      return true;
    }
    // The bill has been read again and carries no discount, so the coupon was not applied and
    // another can be chosen.
    refuse();
    return false;
  };
  const apply = async (coupon: UsableCoupon) => {
    setIsApplying(true);
    // An error ends as a refusal as well. `refuse` returns nothing, so `isApplied` is then
    // undefined and the payment doesn't follow.
    const isApplied = await redeem(coupon).catch(refuse);
    setIsApplying(false);
    forget();
    if (!isApplied) return;
    // Taken after the redemption, so it covers just the pause of 800 ms: whoever goes back during
    // it keeps the discount but isn't sent on to the payment.
    const isAwaited = waitHere();
    await delay(LOOK_MS);
    if (isAwaited()) pay();
  };

  const preview = promos.previewPromo.Ticket;
  // Any one of the three loaders makes the screen wait, though a message goes before the waiting.
  const isWorking = promos.loadingPromo || promos.previewPromoLoader || promos.discountLoader;
  return (
    <>
      <TicketScreen
        title="Aplicar promo"
        backAction={navigation.goBack}
        message={message}
        isWaiting={!message && (!ticket || isWorking)}
        footer={{
          stepper: { length: 4, step: 2 },
          primaryButton: {
            label: 'Continuar',
            // Redeeming can't be changed afterwards, as the sheet says, so a chosen coupon has to
            // pass its question first.
            onPress: () => (chosen ? question.current?.open() : pay()),
          },
          secondaryButton: {
            label: 'Volver al pedido',
            mode: 'text',
            onPress: navigation.goBack,
          },
        }}
      >
        {ticket && (
          <View style={styles.content}>
            <PlaceCard restaurant={restaurant?.name} ticket={ticket} />
            <CouponChoice
              coupons={promos.promotions}
              text="Selecciona la promoción que quieres aplicar."
              chosen={chosen}
              onChoose={coupon => void choose(coupon)}
            />
            <Totals
              {...(preview && isReadable(preview) ? amountsOf(preview) : ticket.payment)}
              style={styles.totals}
            />
          </View>
        )}
      </TicketScreen>
      <CardSheet
        bsRef={question}
        icon="promotion"
        iconSize={60}
        heading="Aplicar promoción"
        confirmLabel="Sí, Confirmar"
        onConfirm={() => chosen && void apply(chosen)}
        declineLabel="No, Cancelar"
        onDecline={forget}
      >
        <SheetText>
          {`Aplicaremos la promoción de <<${chosen?.nombrePromocion}>> a este ticket. ¿Deseas Confirmar?`}
        </SheetText>
        <SheetText>Una vez confirmada, no podrás cambiarla</SheetText>
      </CardSheet>
      <ModalMessage
        isOpen={!!refusal}
        modalMessage={
          refusal && {
            icon: 'cloud-slash',
            title: 'Se ha producido un error',
            msg: refusals[refusal],
            handleBack: () => setRefusal(undefined),
          }
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacer.spacer24 },
  totals: {
    padding: Spacer.spacer16,
    borderWidth: 1,
    borderRadius: BorderRadius.border8,
    borderColor: Colors.general.neutral[300],
  },
});
