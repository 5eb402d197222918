/*
 * Shows the orders of one brand in two sections, those in progress and those delivered, with a row
 * of badges to change the brand. The orders are requested once if nothing has asked for them yet,
 * then filtered by brand and stage on each render. The rows below get the service worked out from
 * the shipping method, and a tap on one hands its order to the opener.
 */
import { memo, useCallback, useEffect, useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';

import { DorrelBadgeSvg, KiroBadgeSvg, PelliniBadgeSvg, QuentaBadgeSvg } from '@/artwork/logos';
import { Icon } from '@/Components/Atoms/Icon';
import { Pressable } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { chosen } from '@/Components/Molecules/chosen';
import { LoadView } from '@/Components/Molecules/LoadView';
import { CardOrder } from '@/Components/Organisms/CardOrder';
import { Header } from '@/Components/Organisms/Header';
import { BrandTypeIdEnum } from '@/core/brands';
import { formatMadridDay } from '@/core/dates/madridClock';
import { loadOf } from '@/core/loading';
import { useGoBack, useRoute } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { Colors, Spacer } from '@/theme';

import type { EcommerceOrder } from '../commerce';
import { useCms } from '../store/useCms';
import { brandOfOrder, firstBrandOfOrders, ORDER_BRANDS, orderNumber, stageOf } from './inProgress';
import { useOrders } from './slice';
import { useOpenOrder } from './useOpenOrder';

/** The member's take-away and delivery orders, one brand at a time. */
export function OrdersListScreen() {
  const goBack = useGoBack();
  const { params } = useRoute<'ORDERS_LIST'>();
  const { orders, called, loading, error, getDataCustomer } = useOrders();
  // The route's brand is only the starting value. While it is absent and no badge was tapped, the
  // brand follows from the loaded orders and may change as they arrive; a tap then fixes it.
  const [chosenBrand, setBrand] = useState(params?.brandSelected);
  const brand = chosenBrand ?? firstBrandOfOrders(orders.data);
  useEffect(() => {
    // The flag keeps the effect from asking again after the first request; a retry calls the
    // loader directly.
    if (!called) void getDataCustomer();
  }, [called, getDataCustomer]);

  // Filtering by brand comes first, so the number in the heading counts the orders in progress of
  // the chosen brand, not of all brands.
  const ofBrand = orders.data.filter(order => brandOfOrder(order) === brand);
  const stage = (wanted: ReturnType<typeof stageOf>) =>
    ofBrand.filter(order => stageOf(order) === wanted);
  const inProgress = stage('progress');
  // A stage without orders loses its title as well. With both gone the array is empty, which is
  // what switches to the notice that there are no orders.
  const sections = [
    { title: 'Pedidos en curso', data: inProgress },
    { title: 'Pedidos finalizados', data: stage('delivered') },
  ].filter(({ data }) => data.length);

  // Until the orders were asked for, the load gets undefined instead of an empty list, so that
  // "not asked yet" is not taken for "no orders". The key on the list makes a change of brand
  // mount a new one, which starts at the top instead of at the old scroll position.
  return (
    <View style={styles.screen}>
      <Header title=" " size="small" white logo duduv backAction={goBack} />
      <View style={styles.body}>
        <Text.Heading size="m" level={1}>
          {`Mis pedidos ${inProgress.length ? `(${inProgress.length})` : ''}`}
        </Text.Heading>
        {!!orders.data.length && <Brands selected={brand} onSelect={setBrand} />}
        <LoadView
          load={loadOf(loading, called ? ofBrand : undefined, error)}
          onRetry={() => void getDataCustomer()}
          style={styles.place}
        >
          {() =>
            sections.length ? (
              <Orders key={brand} sections={sections} />
            ) : (
              <View style={styles.place}>
                <Icon iconName="shopping-cart" width={64} height={64} />
                <Text.Body size="m" color={neutral[500]} style={styles.empty}>
                  {'No hay pedidos para mostrar en\n el historial'}
                </Text.Body>
              </View>
            )
          }
        </LoadView>
      </View>
    </View>
  );
}

const { DORRELS, KIRO, PELLINI, DIZEREV } = BrandTypeIdEnum;
/**
 * Looked up by the entries of ORDER_BRANDS, so a brand added there needs its badge here too: the
 * row destructures the entry and would throw without one.
 */
const badges = {
  [DORRELS]: { Badge: DorrelBadgeSvg, name: 'Dorrel Sandera' },
  [KIRO]: { Badge: KiroBadgeSvg, name: 'Kiro' },
  [PELLINI]: { Badge: PelliniBadgeSvg, name: 'Pellini' },
  [DIZEREV]: { Badge: QuentaBadgeSvg, name: 'Zelt Quenta' },
};

const Brands = ({
  selected,
  onSelect,
}: {
  /**
   * When absent, no badge counts as selected and they are all dimmed.
   */
  selected?: string;
  onSelect: (brand: string) => void;
}) => (
  <View role="group" aria-label="Marca" style={styles.brands}>
    {ORDER_BRANDS.map(brand => {
      const { Badge, name } = badges[brand];
      const isSelected = brand === selected;
      return (
        <Pressable
          key={brand}
          aria-label={name}
          {...chosen(isSelected)}
          onPress={() => onSelect(brand)}
        >
          <Badge width={60} height={25} opacity={isSelected ? 1 : 0.2} />
        </Pressable>
      );
    })}
  </View>
);

interface OrdersProps {
  sections: { title: string; data: EcommerceOrder[] }[];
}

/**
 * Draws the sections and works out each order's service from its first shipment: the configured
 * delivery method means delivery, another one means take-away.
 */
function Orders({ sections }: OrdersProps) {
  const openOrder = useOpenOrder();
  const delivery = useCms().getCmsDataParam('shippingmethoddelivery');
  // Kept the same between renders as long as the delivery method and the opener are, so the list
  // is not given a new row renderer each time.
  const renderOrder = useCallback(
    ({ item }: { item: EcommerceOrder }) => (
      <Order
        order={item}
        service={
          item.shipments?.[0]?.shipping_method?.id === delivery
            ? FlowType.DELIVERY
            : FlowType.TAKE_AWAY
        }
        open={openOrder}
      />
    ),
    [delivery, openOrder],
  );
  // Sections are compared by identity to find the first, which gets no extra space above its
  // title. That works because the titles are drawn from the same array that is passed to the list.
  return (
    <SectionList
      sections={sections}
      keyExtractor={({ order_no }) => order_no}
      renderItem={renderOrder}
      renderSectionHeader={({ section }) => (
        <Text.Body
          size="l"
          strong
          role="heading"
          style={section !== sections[0] && styles.nextTitle}
        >
          {section.title}
        </Text.Body>
      )}
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
      initialNumToRender={8}
      // More hold up a tap.
      maxToRenderPerBatch={5}
      style={styles.list}
      contentContainerStyle={styles.orders}
    />
  );
}

/**
 * The service is passed ready-made and the opener takes the order as an argument, so no row needs
 * a function of its own.
 */
interface OrderProps {
  order: EcommerceOrder;
  service: FlowType;
  open: (order: EcommerceOrder) => void;
}

/**
 * With memo, a row is drawn again only when its order, service or opener is a different value. A
 * new function made for each row would undo that.
 */
const Order = memo(function Order({ order, service, open }: OrderProps) {
  // The stage decides the details together: an order in progress shows its number, a finished one
  // the day it was created, each with its own icon.
  const isInProgress = stageOf(order) === 'progress';
  return (
    <View style={styles.order}>
      <CardOrder
        title={order.c_ard_nameStore ?? ''}
        brand={brandOfOrder(order) ?? ''}
        type={service}
        status={isInProgress ? 'progress' : 'delivered'}
        iconInfo={isInProgress ? 'message' : 'calendar'}
        info={isInProgress ? orderNumber(order) : formatMadridDay(order.creation_date)}
        onPress={() => open(order)}
      />
    </View>
  );
});

/**
 * Has to stand before the styles, which read it while the module loads. The components above can
 * use both, as they run only later, when rendered.
 */
const { neutral } = Colors.general;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: neutral.white },
  body: { flex: 1, paddingHorizontal: Spacer.spacer24, paddingTop: Spacer.spacer16 },
  brands: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: Spacer.spacer8,
    marginTop: Spacer.spacer16,
  },
  list: { alignSelf: 'stretch' },
  orders: { paddingVertical: Spacer.spacer24 },
  order: { paddingTop: Spacer.spacer8 },
  nextTitle: { paddingTop: Spacer.spacer32 },
  place: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacer.spacer16,
  },
  empty: { textAlign: 'center' },
});
