/*
 * Shows one of the user's own orders after it was placed. `FinalSummary` loads it by the id in the
 * route and leaves when there is no such order; once it is there, `Summary` gathers the
 * restaurant, its menu and the order's record through `useSummary`. The parts below take both
 * objects as properties, so they work from the same loaded data. Sections whose data is still
 * absent are left out or show a blank value until it arrives.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { AlertCard } from '@/Components/Molecules/AlertCard';
import { DeliveryInformation } from '@/Components/Molecules/DeliveryInformation';
import { LoadView } from '@/Components/Molecules/LoadView';
import { Header } from '@/Components/Organisms/Header';
import { getTotalCostPlastic } from '@/core/basket';
import { getThemeIdByBrand } from '@/core/brands';
import { dataOf } from '@/core/loading';
import { SCREEN_NAMES, useGoBack, useNavigation, useRoute } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { addressFormat, formatPhoneNumber } from '@/core/text';
import { addressOf, phoneOf } from '@/features/restaurants';
import { BorderRadius, Colors, RestaurantTheme, Spacer } from '@/theme';

import type { CartLine } from '../basket/lines';
import { CartList } from '../cart/CartList';
import type { BasketAddress } from '../commerce';
import { ProductBottomSheet } from '../dish/ProductBottomSheet';
import { ShippingStatus } from '../orders/enums';
import { brandOfOrder, orderNumber } from '../orders/inProgress';
import { OrderStatusAlert } from '../orders/OrderStatusAlert';
import { useOwnOrder } from '../orders/slice';
import { EntityType } from '../store/enums';
import { ShopOnShow } from '../store/shown';
import { useCms } from '../store/useCms';
import { ContactRow } from './CheckoutContactForm';
import type { SummedOrder } from './orderDetail';
import { OrderSums } from './OrderSums';
import { amountText } from './sums';
import { cardText, estimatedTime } from './summary';
import { useSummary } from './useSummary';

const { neutral, info } = Colors.general;

/** A take-away or delivery order: what was ordered, for when, and how it was paid. */
export function FinalSummary() {
  // Whatever the route carries besides the id is treated as payment data and laid over the loaded
  // order.
  const { id, ...payment } = useRoute<'FINAL_SUMMARY'>().params;
  const { load, isMissing, reload } = useOwnOrder(id);
  const goBack = useGoBack();
  // A browser's way back leads here also after whoever ordered has left.
  const passBy = useEffectEvent(goBack);
  // Runs when `isMissing` changes, not on every render, so one missing order leads back once. The
  // effect event keeps `goBack` out of the dependencies.
  useEffect(() => {
    if (isMissing) passBy();
  }, [isMissing]);

  // An order that is at hand is shown straight away; the load view below covers just the time
  // without one, including a failed load with its retry.
  const order = dataOf(load);
  // `payment` is spread last, so a value from the route wins over a field of the same name in the
  // order.
  if (order) return <Summary order={{ ...order, ...payment }} />;
  return (
    <View style={styles.screen}>
      <Header white logo size="small" title=" " backAction={goBack} />
      <LoadView load={load} onRetry={reload} style={styles.fill}>
        {() => null}
      </LoadView>
    </View>
  );
}

/**
 * Kept apart from the loading above because its hooks need an order, and hooks can't be called
 * after an early return.
 */
function Summary({ order }: { order: SummedOrder }) {
  const navigation = useNavigation();
  const summary = useSummary(order);
  const { getFullPlasticBagValues } = useCms();
  const { record, isTakeaway } = summary;
  // Empty when nothing can be said about the card, and then the row for the payment method is left
  // out.
  const card = cardText(order);

  // Several parts depend on the order's state. The points notice needs a member and an order with
  // a `flow`, contact details wait for the record, and the help button goes once the order is
  // shipped. Shipping costs are listed for deliveries alone.
  return (
    <View style={styles.screen}>
      <Header white logo size="small" title=" " backAction={useGoBack()} />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <Text.Heading size="m" level={1}>
          Mi pedido
        </Text.Heading>
        <OrderStatusAlert shippingtatus={order.shipping_status} orderStatus={order.status} />
        <View accessible style={styles.number}>
          <Text.Body size="m" numberOfLines={1}>
            ID del pedido:
          </Text.Body>
          <Text.Body size="m" strong numberOfLines={1} style={styles.shrink}>
            {`#${orderNumber(order)}`}
          </Text.Body>
        </View>
        <Place order={order} summary={summary} />
        <Section title="Detalle de tu pago">
          <Row label="Importe:" value={amountText(order.order_total)} />
          {!!card && <Row label="Método de pago:" value={card} />}
        </Section>
        {summary.isLoggedIn && !!order.flow && (
          <AlertCard mode="success" description="¡Con esta compra sumarás puntos!" />
        )}
        <Products order={order} summary={summary} />
        <OrderSums
          order={order}
          bags={getTotalCostPlastic(order.product_items ?? [], getFullPlasticBagValues())}
          withShipping={!isTakeaway}
          totalLabel="Total pago"
        />
        {record && (
          <Section title="Información de contacto">
            <View style={styles.box}>
              <ContactRow
                icon="user"
                label="Nombre:"
                value={record.Pedido?.Nombre_Usuario ?? ''}
                numberOfLines={1}
              />
              <ContactRow
                icon="phone"
                label="Telefono:"
                value={formatPhoneNumber(record.Telefono, false)}
              />
            </View>
          </Section>
        )}
        <Section title="Comentario del pedido" icon="comment">
          <Text.Body size="m">{summary.note || 'Sin comentarios'}</Text.Body>
        </Section>
        <AlertCard
          mode="info"
          title="Información sobre tu pedido"
          description="Para realizar cualquier cambio al pedido, deberás contactarte con el restaurante."
        />
        <SafeAreaView edges={['bottom']}>
          {order.shipping_status !== ShippingStatus.SHIPPED && (
            <Button
              mode="outlined"
              label="Ayuda con el pedido"
              onPress={() =>
                navigation.navigate(SCREEN_NAMES.DELIVERY_SUPPORT, {
                  idStore: order.c_ard_idStore ?? '',
                })
              }
            />
          )}
        </SafeAreaView>
      </ScrollView>
    </View>
  );
}

/** A delivery's street mostly comes with its town. */
const fullAddress = ({ address1 = '', postal_code = '', city }: Partial<BasketAddress> = {}) =>
  postal_code && address1.includes(postal_code)
    ? address1
    : addressFormat({ street: address1, postalCode: postal_code, location: city });

/**
 * `Place` and `Products` share these. The summary is passed down, not fetched again, so that both
 * follow the same loads and the same `reload`.
 */
interface PlaceProps {
  order: SummedOrder;
  summary: ReturnType<typeof useSummary>;
}

/**
 * The order gives the name of the store or the delivery address. The restaurant adds its own
 * address and phone for take-away, and the record adds the delivery remarks, which take the place
 * of the phone.
 */
function Place({ order, summary }: PlaceProps) {
  const { restaurant = {}, record, isTakeaway, isLoadingRecord } = summary;
  const { getCmsDataParam } = useCms();
  // Take-away and delivery have waiting times of their own in the managed content.
  const waiting = getCmsDataParam(isTakeaway ? 'ta_waiting' : 'delivery_waiting_time');
  // Blank while the record loads, so that no estimate appears and then jumps to another. If there
  // is no record after that, the estimate is made from the order and the waiting time.
  const time = isLoadingRecord ? '' : estimatedTime(record ?? {}, order, waiting);
  if (isTakeaway)
    return (
      <DeliveryInformation
        icon="take-away"
        title="Pedido a recoger"
        body={{
          subtitle: 'Restaurante',
          iconLeft: 'shop',
          title: order.c_ard_nameStore ?? '',
          nOfLinesDesc: 2,
          description: addressOf(restaurant),
          phone: phoneOf(restaurant),
        }}
        footer={{ icon: 'dish', title: 'Hora estimada de recogida:', subtitle: time }}
      />
    );
  return (
    <DeliveryInformation
      icon="orders"
      title="Pedido a domicilio"
      body={{
        title: 'Dirección de entrega',
        iconDesc: 'pin',
        nOfLinesDesc: 2,
        description: fullAddress(order.shipments?.[0]?.shipping_address),
        phone: record?.Pedido?.DatosDelivery?.Observaciones,
      }}
      footer={{ icon: 'clock', title: 'Hora estimada de entrega:', subtitle: time }}
    />
  );
}

/** What was ordered, as the restaurant's menu calls it. */
function Products({ order, summary }: PlaceProps) {
  // The menu is a load of its own: if it fails, `reload` can be tried here while the rest of the
  // order stays readable.
  const { restaurant, menu, reload } = summary;
  // Derived from the order, not from the cart, which may by now be set to another way of ordering.
  const flowType = summary.isTakeaway ? FlowType.TAKE_AWAY : FlowType.DELIVERY;
  const restaurantId = order.c_ard_idStore;
  // The line whose details are open; undefined means that the sheet is closed.
  const [shown, setShown] = useState<CartLine>();
  // The sheet looks a product up by `id`, which a line lacks. For a line with product 'large' and
  // master 'burger' the id is 'burger', the product that people first chose.
  const product = shown && { ...shown, id: shown.c_ard_masterID ?? shown.product_id };
  // The list and the sheet are drawn once the menu is there, since names come from it.
  // `ShopOnShow` gives them this order's restaurant and menu in place of the shop being ordered
  // from, and the theme follows the order's brand.
  return (
    <LoadView load={menu} onRetry={reload}>
      {held => (
        <ShopOnShow
          value={() => ({ flowType, restaurantGU: restaurant, restaurantId, menu: held })}
        >
          <RestaurantTheme brandId={getThemeIdByBrand(brandOfOrder(order))}>
            <CartList
              data={order.product_items ?? []}
              menu={held}
              minProducts={3}
              linkText="Detalle"
              onPressLink={setShown}
            />
            <ProductBottomSheet
              readOnly
              visible={!!shown}
              entity={product && { type: EntityType.Item, data: product }}
              onClose={() => setShown(undefined)}
            />
          </RestaurantTheme>
        </ShopOnShow>
      )}
    </LoadView>
  );
}

interface SectionProps {
  title: string;
  icon?: string;
  children: ReactNode;
}

/**
 * The icon is optional, and the title is a level 2 heading under the screen's level 1 title.
 */
const Section = ({ title, icon, children }: SectionProps) => (
  <View style={styles.section}>
    <View style={styles.row}>
      {!!icon && <Icon iconName={icon} fill={neutral[600]} />}
      <Text.Body size="l" strong level={2}>
        {title}
      </Text.Body>
    </View>
    {children}
  </View>
);

/**
 * Read out as one element. The label takes the spare width, which pushes the value to the right
 * edge.
 */
const Row = ({ label, value }: { label: string; value: string }) => (
  <View accessible style={styles.row}>
    <Text.Body size="m" style={styles.fill}>
      {label}
    </Text.Body>
    <Text.Body size="m" strong>
      {value}
    </Text.Body>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: neutral.white },
  content: { gap: Spacer.spacer24, padding: Spacer.spacer24 },
  number: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: Spacer.spacer8,
    padding: Spacer.spacer12,
    borderRadius: BorderRadius.border8,
    backgroundColor: info[100],
  },
  shrink: { flexShrink: 1 },
  fill: { flex: 1 },
  section: { gap: Spacer.spacer12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacer.spacer8 },
  box: {
    gap: Spacer.spacer12,
    padding: Spacer.spacer16,
    borderRadius: BorderRadius.border8,
    backgroundColor: neutral[200],
  },
});
