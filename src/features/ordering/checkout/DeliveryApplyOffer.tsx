/*
 * Lists the coupons that fit the current order and lets a member apply one. Choosing a coupon
 * marks it on this screen; the basket hears of it when the button is pressed. In read-only mode
 * the same list can be looked at, without choice or apply button.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import { Header } from '@/Components/Organisms/Header';
import { useNavigation, useRoute, useWaitHere } from '@/core/navigation';
import type { UsableCoupon } from '@/features/club';
import { CouponChoice } from '@/features/club/components';
import { Colors, Spacer } from '@/theme';

import { OfBasket } from '../basket/OfBasket';
import { useBasketActions } from '../basket/useShoppingCart';
import { useOrderPromos } from '../store/accessors';

const { neutral } = Colors.general;

const LOOK =
  'Estas son tus promociones disponibles. Selecciona tu promoción cuando finalices tu pedido.';

/** The member's coupons for the order at hand, of which it takes one. */
export const DeliveryApplyOffer = () => (
  <OfBasket>
    <Offers />
  </OfBasket>
);

/**
 * A component of its own, so that its hooks run under `OfBasket` and not before it renders its
 * children.
 */
function Offers() {
  // The route may be opened without parameters, which means that a coupon can be chosen.
  const { readOnly } = useRoute<'DELIVERY_APPLY_OFFER'>().params ?? {};
  const { goBack } = useNavigation();
  const waitHere = useWaitHere();
  const { promotions, havePromo, loadingPromo } = useOrderPromos();
  const { choosePromo } = useBasketActions();
  // Undefined until a coupon is picked, which keeps the apply button disabled.
  const [chosen, setChosen] = useState<UsableCoupon>();
  const [isChecking, setIsChecking] = useState(false);

  // Hands the coupon to the basket and then leaves the screen. The outcome isn't read here, so the
  // way back doesn't depend on it.
  const apply = async (promo: UsableCoupon) => {
    setIsChecking(true);
    // Taken before the wait and asked after it. An unconditional `goBack` could close a different
    // screen if people had moved on while the coupon was being checked.
    const isAwaited = waitHere();
    await choosePromo(promo);
    if (isAwaited()) goBack();
  };

  // Coupons at hand come before the loader, so a list that is already there stays on show during
  // another load. The empty message needs both no coupons and no load under way.
  return (
    <View style={styles.screen}>
      <Header white duduv logo size="small" title=" " backAction={goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text.Heading size="m" level={1}>
          {readOnly ? 'Ver tus promociones' : 'Aplicar promoción'}
        </Text.Heading>
        {havePromo ? (
          <CouponChoice
            coupons={promotions}
            text={readOnly ? LOOK : 'Selecciona la promoción que quieres aplicar.'}
            chosen={chosen}
            onChoose={readOnly ? undefined : setChosen}
          />
        ) : loadingPromo ? (
          <Loader visible size="medium" />
        ) : (
          <View style={styles.empty}>
            <Icon iconName="promotion" width={70} height={70} fill={neutral[500]} />
            <Text.Body size="m" color={neutral[500]} style={styles.centred}>
              Actualmente no tienes promociones aplicables a este pedido.
            </Text.Body>
          </View>
        )}
      </ScrollView>
      <View style={styles.buttons}>
        {!readOnly && (
          <Button
            velari
            label="Aplicar promoción"
            disabled={!chosen}
            loading={isChecking}
            onPress={() => chosen && void apply(chosen)}
          />
        )}
        <Button
          velari
          mode="outlined"
          label={readOnly ? 'Volver al pedido' : 'Cancelar'}
          onPress={goBack}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: neutral.white },
  content: { flexGrow: 1, gap: Spacer.spacer24, padding: Spacer.spacer24 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacer.spacer16 },
  centred: { textAlign: 'center' },
  buttons: { gap: Spacer.spacer12, padding: Spacer.spacer24 },
});
