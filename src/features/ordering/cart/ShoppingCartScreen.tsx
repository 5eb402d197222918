/*
 * Draws the open basket and leads from it to payment. An outer component picks between a loader, a
 * retry, an empty notice and the cart itself, which needs both menu and restaurant. The cart asks
 * for fresh data whenever the screen gains focus, and again on the way to pay, where basket,
 * restaurant and discount are checked in that order before the next screen opens. Its parts share
 * the basket through the store, while flags for emptying and paying stay local.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import { AlertCard } from '@/Components/Molecules/AlertCard';
import { LoadFailed } from '@/Components/Molecules/LoadFailed';
import { Header } from '@/Components/Organisms/Header';
import { useShadowsOnScroll } from '@/Components/Templates/useShadowsOnScroll';
import { formatEuros } from '@/core/money';
import { SCREEN_NAMES, useGoBack, useNavigation } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store';
import { useUserSession } from '@/features/account';
import { Colors, Spacer } from '@/theme';

import { unitsOf } from '../basket/changes';
import { OfBasket } from '../basket/OfBasket';
import { basketShop } from '../basket/shop';
import { useShoppingCart } from '../basket/useShoppingCart';
import type { EcommerceBasketItem } from '../commerce';
import { ProductBottomSheet } from '../dish/ProductBottomSheet';
import { useOpened, useOrder } from '../dish/useOrder';
import { LinkPromo } from '../shop/LinkPromo';
import { OrderAlertCard } from '../shop/OrderAlertCard';
import { useOrderPromos, useRestaurant } from '../store/accessors';
import { EntityType } from '../store/enums';
import { PROMO_REFUSED, PROMO_UNCHECKED } from '../store/modals';
import { showMenuOf } from '../store/showMenu';
import type { StoreMenuItem } from '../store/service';
import { useCms } from '../store/useCms';
import { CartList } from './CartList';
import { Destination, useChangeAddress } from './Destination';
import { editedLine } from './editedLine';
import { basketProblemSelector, minimumSelector, problemText } from './minimum';
import { useCartEvents } from './useCartEvents';
import { useCartPromotion } from './useCartPromotion';

/** The basket before it is paid: what is in it, where it goes, and what it costs. */
export const ShoppingCartScreen = () => (
  <OfBasket>
    <Basket />
  </OfBasket>
);

function Basket() {
  const { menu, restaurantGU, loading } = useRestaurant();
  const { basketId, ispendingCart, ...cart } = useShoppingCart('basketId', 'ispendingCart');
  const { deleteDataBasket, onOpenModalShoppingCart, getRestaurant } = cart;
  const navigation = useNavigation();
  const goBack = useGoBack();
  const [isEmptying, setIsEmptying] = useState(false);

  // Only opens the modal; the deletion runs when people confirm.
  const dropCart = () =>
    onOpenModalShoppingCart('DROP_CART_STATE', async () => {
      setIsEmptying(true);
      let isGone = false;
      // Success is read from the callback alone, not from what the promise yields: if the callback
      // hasn't run by the time the wait ends, the basket counts as still there.
      await deleteDataBasket(basketId, () => (isGone = true));
      // People may have left while it was being deleted.
      if (isGone && navigation.isFocused()) goBack();
      // Cleared only when the basket is still there, which brings the cart back. After a deletion
      // it stays set, so the loader stands in for the empty notice while the screen is being left.
      if (!isGone) setIsEmptying(false);
    });

  const isWaiting = loading || isEmptying;
  const isKnown = menu?.items && restaurantGU;
  // Waiting wins over everything else, then a pending basket without menu or restaurant gets the
  // retry, and no pending basket gets the notice. Whenever this condition fails the cart is
  // unmounted and loses its local state, such as an open product sheet.
  if (!isWaiting && ispendingCart && isKnown) return <Cart dropCart={dropCart} />;
  return (
    <View style={styles.screen}>
      <Header title="Mi pedido" size="small" white logo backAction={goBack} />
      <View style={styles.instead}>
        {isWaiting ? (
          <Loader visible size="large" />
        ) : ispendingCart ? (
          <LoadFailed onRetry={() => void getRestaurant()} />
        ) : (
          // A browser's forward key leads here again.
          <AlertCard mode="info" title={noDishes?.title} description={noDishes?.message} />
        )}
      </View>
    </View>
  );
}

function Cart({ dropCart }: { dropCart: () => void }) {
  const navigation = useNavigation();
  const goBack = useGoBack();
  const isFocused = useIsFocused();
  const { isLoggedIn } = useUserSession();
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const { menu } = useRestaurant();
  const { loading: isReadingParameters } = useCms();
  const cart = useShoppingCart(
    'shoppingCart',
    'shoppingCartPrice',
    'extraPrices',
    'applyPromo',
    'cartLoading',
  );
  const { shoppingCart: lines, shoppingCartPrice: price, applyPromo } = cart;
  const { refreshBasket, getRestaurant } = cart;
  const { promotions } = useOrderPromos();
  // Goes into the list's heading in place of the number of lines.
  const units = unitsOf(lines);
  const coupon = useCartPromotion();
  const { shadows, ...scrolling } = useShadowsOnScroll();
  const [isPaying, setIsPaying] = useState(false);
  const edited = useEditedLine();
  const changeAddress = useChangeAddress();
  useCartEvents(lines);

  const content = useRef<ScrollView>(null);
  useEffect(() => {
    // The effect also runs when focus is lost, and then there is nothing to do. On each return it
    // starts at the top and sends both requests side by side, whereas paying waits for the first
    // before the second.
    if (!isFocused) return;
    content.current?.scrollTo({ y: 0, animated: false });
    void refreshBasket();
    void getRestaurant();
  }, [isFocused, refreshBasket, getRestaurant]);
  // The notice stands above the lines.
  useEffect(() => {
    // Runs only when the flag changes, so a second failure while it is still set doesn't scroll
    // again.
    if (applyPromo.haveError) content.current?.scrollTo({ y: 0, animated: false });
  }, [applyPromo.haveError]);

  const minimum = useAppSelector(minimumSelector);
  const problem = useAppSelector(basketProblemSelector);
  // A subtotal equal to the minimum is enough: with a minimum of 10, 9.5 is below and 10 is not.
  // This compares product_sub_total, while the amount drawn as "Subtotal" is product_total.
  const isBelow = price.product_sub_total < minimum;
  // Hides the notices and promotion links in the footer and puts the pay button into its loading
  // state, so that they don't speak of figures still being worked out.
  const isBusy = applyPromo.loading || cart.cartLoading || isReadingParameters;
  // The basket may have turned out to be another one by now.
  const openCheckout = () => {
    // Read from the store at this moment, not from the render: the callers have awaited requests,
    // and the values they closed over may be old.
    const state = store.getState();
    if (basketProblemSelector(state)) return;
    const { flowType, address } = basketShop(state);
    // Take-away is complete without an address. A delivery needs a detail, and only undefined
    // counts as missing: an address without one leads to the address screen, and no address at all
    // leads to the question about changing it.
    const isComplete = flowType !== FlowType.DELIVERY || address?.detail !== undefined;
    if (isComplete) navigation.navigate(SCREEN_NAMES.PAYMENT_TAD_SCREEN);
    // Only the phone on which a delivery was begun knows floor and door.
    else if (address) navigation.push(SCREEN_NAMES.MY_ADDRESS, { isOfBasket: true });
    else changeAddress();
  };

  const goOnWithoutPromotion = async () => {
    // True only when the removal was fulfilled. If it fails, people stay on the basket and payment
    // doesn't open with a discount they gave up.
    if (await cart.deleteDiscountEcommerce()) openCheckout();
  };
  // Checks everything again before payment, because each later step relies on the one before it.
  // The last answer, renewal, decides between going on, one of three questions or silence.
  const pay = async () => {
    // Until this is cleared the button shows as loading, and the list is told to keep its
    // quantities as they are, so that the basket isn't changed during the check.
    setIsPaying(true);
    const isKnown = await refreshBasket();
    // On the way in, the address may not have been found.
    if (isKnown) await getRestaurant();
    // Keeps the two falsy answers apart. If refreshBasket gives false, renewal is false and ends
    // in GENERIC_ERROR below; if it gives undefined, renewal is undefined and nothing more
    // happens. Only true lets the discount be renewed.
    const renewal = isKnown && (await cart.renewDiscount());
    // Comes before the early return and the questions, so the button is usable again whichever way
    // this ends.
    setIsPaying(false);
    // Neither is known of a basket that has ended meanwhile.
    if (renewal === undefined || !navigation.isFocused()) return;
    const { onOpenModalShoppingCart: ask } = cart;
    // "due" goes straight on and "refused" offers to go on without the promotion. Any other text,
    // such as "unchecked", offers a new try, which runs the whole check again, or going on without
    // the promotion.
    if (renewal === 'due') openCheckout();
    else if (renewal === 'refused') ask('ERROR_APPLY_PROMO', () => void goOnWithoutPromotion());
    else if (renewal)
      ask(
        'PROMO_UNCHECKED',
        () => void pay(),
        () => void goOnWithoutPromotion(),
      );
    else ask('GENERIC_ERROR');
  };
  // The removal of the discount isn't waited for. The menu opened is that of the basket's own
  // shop, read at the press, which need not be the shop on show.
  const goOnOrdering = () => {
    if (coupon.hasCoupon) void cart.deleteDiscountEcommerce();
    dispatch(showMenuOf(basketShop(store.getState())));
  };

  return (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.screen}>
      <Header title="Mi pedido" size="small" white logo shadow={shadows.top} backAction={goBack} />
      <ScrollView ref={content} {...scrolling} contentContainerStyle={styles.content}>
        <PromotionOutcome />
        <Destination />
        <CartList
          isManage
          data={lines}
          menu={menu}
          lengthProducts={units}
          loadingData={isPaying}
          linkText="Ver más"
          onPressLink={edited.open}
          onDropCart={dropCart}
        />
        <Text.Heading size="s" strong level={2} style={styles.feeTitle}>
          Tasa envase Ley Plástico 07/2022
        </Text.Heading>
        <View style={styles.row}>
          <Text.Body size="m" style={styles.shrink}>
            Plásticos no reutilizables
          </Text.Body>
          <Text.Body size="m" style={styles.whole}>
            {formatEuros(cart.extraPrices)}
          </Text.Body>
        </View>
        <Subtotal subtotal={price.product_total} />
      </ScrollView>

      <View style={styles.footer}>
        {isBelow && (
          <View style={styles.minimum}>
            <Icon iconName="info" width={20} height={20} fill={info[0]} />
            <Text.Body size="m" style={styles.shrink}>
              {'Monto mínimo de pedido: '}
              <Text.Body size="m" strong>{`${minimum}\u00a0€`}</Text.Body>
            </Text.Body>
          </View>
        )}
        {!isBusy && problem === 'NOTHING_TO_PAY' && (
          <AlertCard mode="info" title={nothingToPay?.title} description={nothingToPay?.message} />
        )}
        {!isBusy && coupon.isUnchecked && (
          <AlertCard
            mode="error"
            icon="promotion"
            description={PROMO_UNCHECKED}
            link="Volver a intentar"
            handleLinkPress={() => void cart.renewDiscount()}
          />
        )}
        {!isBusy && !isBelow && !coupon.isUnchecked && coupon.promotion && (
          <OrderAlertCard
            mode="generic"
            iconLeft="promotion"
            title="Promoción aplicada"
            description={coupon.promotion.nombrePromocion}
            positionIcon="center"
            iconRigth="trash"
            labelIconRight="Eliminar promoción"
            onPressIconRight={() =>
              cart.onOpenModalShoppingCart('DROP_PROMO', () => void cart.deleteDiscountEcommerce())
            }
          />
        )}
        {isLoggedIn && !isBusy && !isBelow && !coupon.hasCoupon && (
          <LinkPromo
            readOnly={false}
            text={`Aplicar promoción (${promotions.length})`}
            onPress={() => {
              // PromotionOutcome draws its card from showPromo and type, so both are set back
              // before another promotion is chosen.
              cart.setShowPromo(false);
              cart.clearTypePromoState();
            }}
          />
        )}
        <Button
          label="Pagar"
          loading={isBusy || isPaying}
          disabled={!!problem}
          onPress={() => void pay()}
        />
        <Button mode="outlined" label="Seguir pidiendo" onPress={goOnOrdering} />
      </View>
      {edited.sheet}
    </SafeAreaView>
  );
}

/**
 * Looked up once when the module loads, not on each draw. The optional chaining where it is used
 * allows for a problem without a text.
 */
const noDishes = problemText('EMPTY_BASKET');
const nothingToPay = problemText('NOTHING_TO_PAY');

/** How the coupon fared that the member has just chosen. */
function PromotionOutcome() {
  const { showPromo, type, haveError, isUnchecked } = useShoppingCart('applyPromo').applyPromo;
  // A failed "update" shows whatever showPromo says, while a "validate" shows only if showPromo is
  // set and the coupon could be checked. Any other type draws nothing.
  const isRefused = haveError && type === 'update';
  const isChosen = showPromo && type === 'validate' && !isUnchecked;
  if (!isRefused && !isChosen) return null;
  // Decided by haveError, not by isRefused: a "validate" that failed passes as chosen and still
  // has to get the error card.
  const outcome = haveError
    ? ({
        mode: 'error',
        title: PROMO_REFUSED,
        description: 'Intenta aplicar otra promoción',
      } as const)
    : ({
        mode: 'success',
        title: 'Tu promoción se ha aplicado',
        description: 'Disfruta de tu descuento desde ahora',
      } as const);
  return <AlertCard icon="promotion" {...outcome} containerStyle={styles.outcome} />;
}

/**
 * A changed amount is announced politely, without cutting into what a screen reader is saying.
 */
const Subtotal = ({ subtotal }: { subtotal: number }) => (
  <View style={[styles.row, styles.subtotal]}>
    <Text.Body size="l" strong>
      Subtotal
    </Text.Body>
    <Text.Heading size="s" strong aria-live="polite">
      {formatEuros(subtotal)}
    </Text.Heading>
  </View>
);

/** The product sheet over a line of the basket. */
function useEditedLine() {
  // Joins a basket line to the product sheet and returns the opener together with the element to
  // draw. The caller has to render the sheet itself, and it is empty until a line has been opened.
  const { menu } = useRestaurant();
  const { addProductToPreOrder } = useOrder();
  const { opened: product, open: openProduct, close } = useOpened<StoreMenuItem>();

  const open = useCallback(
    (line: EcommerceBasketItem) => {
      // Without a menu, or when the line can't be matched to it, the press does nothing.
      const found = menu && editedLine(line, menu);
      if (!found) return;
      // The sheet below gets only the product as its entity. The order built from the line goes
      // into the pre-order, and does so before the sheet opens.
      addProductToPreOrder(found.order);
      openProduct(found.product);
    },
    [menu, addProductToPreOrder, openProduct],
  );
  const sheet = product && (
    <ProductBottomSheet
      visible
      update
      entity={{ type: EntityType.Item, data: product }}
      onClose={close}
    />
  );
  return { open, sheet };
}

const { neutral, info } = Colors.general;

/**
 * The subtotal's negative margin cancels the padding of the scrolled content, so its coloured band
 * reaches both edges, and its own padding of the same size brings the text back in line with the
 * rest. In the fee row the label may shrink and wrap, but the amount keeps its full width.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: neutral.white },
  instead: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: Spacer.spacer24,
  },
  content: { padding: Spacer.spacer24 },
  outcome: { marginBottom: Spacer.spacer16 },
  feeTitle: { marginTop: Spacer.spacer24 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacer.spacer8,
    marginTop: Spacer.spacer8,
  },
  subtotal: {
    marginTop: Spacer.spacer24,
    marginHorizontal: -Spacer.spacer24,
    paddingHorizontal: Spacer.spacer24,
    paddingVertical: Spacer.spacer16,
    backgroundColor: info[100],
  },
  footer: {
    gap: Spacer.spacer12,
    paddingHorizontal: Spacer.spacer24,
    paddingVertical: Spacer.spacer16,
  },
  minimum: { flexDirection: 'row', alignItems: 'center', gap: Spacer.spacer8 },
  shrink: { flexShrink: 1 },
  whole: { flexShrink: 0 },
});
