/*
 * Sums up the open basket under the menu, with its units, product total and a button to the cart.
 * Above that bar it shows the applied promotion, or offers a signed-in member the list of
 * available ones. The basket hook supplies the sums and the promotion, while the number of
 * available promotions comes from the store's own hook.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Text } from '@/Components/Atoms/Text';
import { formatEuros } from '@/core/money';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { useUserSession } from '@/features/account';
import { Colors, Spacer } from '@/theme';

import { unitsOf } from '../basket/changes';
import { useShoppingCart } from '../basket/useShoppingCart';
import { useOrderPromos } from '../store/accessors';
import { LinkPromo } from './LinkPromo';
import { OrderAlertCard } from './OrderAlertCard';

/** What the basket holds, and the way to it. */
export function MenuListFooter() {
  const navigation = useNavigation();
  const { isLoggedIn } = useUserSession();
  const { promotions } = useOrderPromos();
  const { basketId, shoppingCart, shoppingCartPrice, applyPromo } = useShoppingCart(
    'shoppingCart',
    'shoppingCartPrice',
    'basketId',
    'applyPromo',
  );
  // Without a basket there is nothing to sum up. The return comes after the hooks, which must run
  // in the same order on each render.
  if (!basketId) return null;

  // The card depends on numeroDeCupon and the link on codPromocion. With no promotion, a member
  // sees the link and a guest sees neither. From here the link is read-only, so the promotions can
  // be looked at but not chosen.
  const { promotion } = applyPromo;
  return (
    <View style={styles.footer}>
      {!!promotion?.numeroDeCupon && (
        <View style={styles.promotion}>
          <OrderAlertCard
            title="Promoción aplicada"
            description={promotion.nombrePromocion}
            iconLeft="promotion"
            mode="generic"
            positionIcon="center"
          />
        </View>
      )}
      {isLoggedIn && !promotion?.codPromocion && (
        <LinkPromo text={`Ver promociones disponibles (${promotions.length})`} readOnly />
      )}
      <View style={styles.bar}>
        <View aria-live="polite" style={styles.sums}>
          <Text.Body size="m">{`${unitsOf(shoppingCart)} productos`}</Text.Body>
          <Text.Body size="l" strong>
            {formatEuros(shoppingCartPrice.product_total)}
          </Text.Body>
        </View>
        <Button
          size="medium"
          label="Ver pedido"
          onPress={() => navigation.navigate(SCREEN_NAMES.SHOPPING_CART)}
        />
      </View>
    </View>
  );
}

/**
 * sums may shrink, so that long text gives way to the button beside it instead of pushing it out
 * of the row.
 */
const styles = StyleSheet.create({
  footer: {
    paddingHorizontal: Spacer.spacer16,
    paddingBottom: Spacer.spacer8,
    borderTopWidth: 1,
    borderColor: Colors.general.neutral[300],
    backgroundColor: Colors.general.neutral.white,
  },
  promotion: { marginTop: Spacer.spacer12 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacer.spacer16,
    paddingVertical: Spacer.spacer16,
  },
  sums: { flexShrink: 1 },
});
