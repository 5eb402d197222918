/*
 * Shows the menu of one restaurant to order from, with search, category pills, a basket footer and
 * a sheet about the restaurant or address. OrderScreen picks which shop the hooks below it read,
 * Menu sets the brand's theme and mounts Order anew for another restaurant or service, and Order
 * lays out the list. Order owns the search result and hands its setters down to the search box and
 * pills. The sheet closes before it leads elsewhere, and the analytics events are written by
 * components that draw nothing.
 */
import { useCallback, useMemo, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Link } from '@/Components/Atoms/Link';
import { Text } from '@/Components/Atoms/Text';
import { Allergens } from '@/Components/Molecules/Allergens';
import { LoadView } from '@/Components/Molecules/LoadView';
import type { BottomSheetHandle } from '@/Components/Organisms/BottomSheet';
import { Header } from '@/Components/Organisms/Header';
import { type AnalyticsVariables, useRegisterNavigation } from '@/core/analytics';
import { loadOf } from '@/core/loading';
import { SCREEN_NAMES, useNavigation, useRoute } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { Colors, RestaurantTheme, Spacer } from '@/theme';

import { useSearchAnew } from '../basket/useSearchAnew';
import { useBasketActions } from '../basket/useShoppingCart';
import { useMenuOfTheMoment, useRestaurant, useTAD, useTakeaway } from '../store/accessors';
import { funnelOf } from '../store/funnel';
import { ShopOnShow } from '../store/shown';
import { shopOfMenu } from '../store/slice';
import { MenuList } from './MenuList';
import { MenuListFooter } from './MenuListFooter';
import { OrderInformation } from './OrderInformation';
import { PillsCategory } from './PillsCategory';
import { Searcher } from './Searcher';

/**
 * Compared with the window height: at 699 the search box and allergens move into the list's head,
 * at 700 they stay among the tools.
 */
const SMALL = 700;

/** What a restaurant sells to take away, or delivers. */
export const OrderScreen = () => (
  <ShopOnShow value={shopOfMenu}>
    <Menu />
  </ShopOnShow>
);

/**
 * Stands apart from OrderScreen because a component can't read a context that it provides itself:
 * these hooks have to run below ShopOnShow to get the shop of the menu.
 */
function Menu() {
  const { flowType } = useTAD();
  const { restaurantId } = useRestaurant();
  return (
    <RestaurantTheme brandId={useTakeaway().restaurantGU?.marca}>
      {/* What was open or searched for in one restaurant isn't another's. */}
      <Order key={`${flowType} ${restaurantId}`} />
    </RestaurantTheme>
  );
}

/**
 * Holds what was found in a search, through the state inside useRestaurant. Each call of that hook
 * has a state of its own, so dataFiltered and its setters must come from this one call and be
 * passed on as props. A child that called the hook and set its own copy would change nothing in
 * the list.
 */
function Order() {
  // Has the menu read again once its until is reached, so the screen may stay open across a change
  // of menu.
  useMenuOfTheMoment();
  const navigation = useNavigation();
  const isDelivery = useTAD().flowType === FlowType.DELIVERY;
  const { error, getMenuByStoreId } = useTakeaway();
  const { menu, loading, restaurantId = '', dataFiltered, ...list } = useRestaurant();
  const { categories, selectedCategory, setDataFiltered, getProductsList } = list;
  const { onSetSelectedCategory, clearSelectedCategory } = list;
  const information = useOrderInformation(isDelivery);

  const choose = useCallback(
    (id: string) => {
      // Drops the search result first, since dataFiltered prefers it to the products of a
      // category; without this the pill would change but the list wouldn't. A press on the pill
      // that is already selected clears it and brings back all categories.
      getProductsList();
      if (id === selectedCategory?.id) clearSelectedCategory();
      else onSetSelectedCategory(id);
    },
    [selectedCategory, getProductsList, clearSelectedCategory, onSetSelectedCategory],
  );
  // The same element serves both layouts: in the tools on a tall window, in the list's head on a
  // small one, never in both. The memo keeps it the same element while its inputs are, so a render
  // of Order alone doesn't render it again.
  const finder = useMemo(
    () => (
      <Searcher
        placeholder="Buscar un plato"
        selectedCategoryId={selectedCategory?.id}
        setDataFiltered={setDataFiltered}
        onReset={getProductsList}
        onChange={clearSelectedCategory}
      />
    ),
    [selectedCategory, setDataFiltered, getProductsList, clearSelectedCategory],
  );
  // On a small phone more than the categories would leave no room for the dishes.
  const isSmall = useWindowDimensions().height < SMALL;
  // Depends on finder, so a change of category renews both. The pills get choose, not the plain
  // setter, so that a press also ends a search.
  const tools = useMemo(
    () => (
      <View style={styles.tools}>
        {!isSmall && finder}
        <PillsCategory
          categories={categories}
          selectedCategory={selectedCategory}
          setPillCategories={choose}
        />
        {!isSmall && <Allergens style={styles.margins} />}
      </View>
    ),
    [isSmall, finder, categories, selectedCategory, choose],
  );

  // No menu at all counts as empty too. It looks at the whole menu, not at dataFiltered, so a
  // search without results keeps the tools and doesn't claim that nothing is sold.
  const isEmpty = !Object.keys(menu?.items ?? {}).length;
  const review = isDelivery
    ? 'Revisa o modifica tu dirección de entrega'
    : 'Revisa el restaurante que has escogido';
  // The store is only asked whether there is an error, so one without a message is made up here
  // for loadOf. The footer, events and sheet stand outside LoadView and are rendered whatever
  // state the menu is in.
  return (
    <View style={styles.screen}>
      <Header size="small" white logo title="Pedido" backAction={navigation.goBack} />
      <LoadView
        load={loadOf(loading, menu, error ? { code: 'ERROR', message: '' } : undefined)}
        onRetry={() => void getMenuByStoreId(restaurantId)}
        style={styles.fill}
      >
        {() => (
          <MenuList
            sections={dataFiltered}
            header={
              <View style={styles.head}>
                <View style={[styles.margins, styles.review]}>
                  <Icon
                    iconName={isDelivery ? 'orders' : 'take-away'}
                    width={14}
                    height={14}
                    fill={Colors.general.neutral[600]}
                  />
                  <View style={styles.reviewText}>
                    <Text.Body size="m">{review}</Text.Body>
                    <Link
                      label="aquí"
                      accessibilityLabel={`${review} aquí`}
                      onPress={information.open}
                    />
                  </View>
                </View>
                <Text.Heading size="s" strong level={2} style={styles.margins}>
                  Elige los productos para tu pedido
                </Text.Heading>
                {isSmall && finder}
                {isSmall && <Allergens style={styles.margins} />}
              </View>
            }
            tools={isEmpty ? undefined : tools}
            empty={isEmpty ? nothingSold : undefined}
          />
        )}
      </LoadView>
      <MenuListFooter />
      <ScreenEvents />
      {information.sheet}
    </View>
  );
}

/** The sheet over the menu, and where it leads once it has closed. */
function useOrderInformation(isDelivery: boolean) {
  const navigation = useNavigation();
  const given = useRoute<'ORDER_SCREEN'>().params?.restaurant;
  const { restaurantGU } = useTakeaway();
  const { onOpenModalShoppingCart } = useBasketActions();
  const searchAnew = useSearchAnew();
  const sheet = useRef<BottomSheetHandle>(null);
  // Only the first one may know how far away it is.
  const isGiven = given?.centroCostosSap === restaurantGU?.centroCostosSap;
  // The route's record is used only while its id matches the store's; after a change of restaurant
  // the store's takes over. When neither has an id they count as equal, and the result is whatever
  // the route gave, possibly undefined.
  const restaurant = isGiven ? given : restaurantGU;

  // Both ways out are handed to close as a callback instead of being run next to it, so the modal
  // or the details screen comes after the sheet. Before the sheet is mounted the ref is null, and
  // open does nothing.
  return {
    open: () => sheet.current?.open(),
    sheet: (
      <OrderInformation
        ref={sheet}
        isDelivery={isDelivery}
        restaurant={restaurant}
        onChange={() =>
          sheet.current?.close(() =>
            onOpenModalShoppingCart(
              isDelivery ? 'CHANGE_ADDRESS' : 'CHANGE_RESTAURANT',
              searchAnew,
            ),
          )
        }
        onDetails={() =>
          sheet.current?.close(() =>
            navigation.push(SCREEN_NAMES.RESTAURANT_DETAIL, {
              id: restaurant?.centroCostosSap ?? '',
              distance: restaurant?.distance,
              prevroute: SCREEN_NAMES.ORDER_SCREEN,
            }),
          )
        }
      />
    ),
  };
}

/** Writes that people have got to the menu on their way to an order. */
function ScreenEvents() {
  const { flowType } = useTAD();
  const { restaurantId } = useRestaurant();
  const funnel = funnelOf(flowType, 'carta');
  // While the flow type is neither delivery nor take-away there is no funnel, and nothing is
  // written. The hooks above have already run by then, so their order holds.
  if (!funnel) return null;
  const variables = {
    transactionRestaurantID: restaurantId,
    ...funnel,
    processStepDescription: 'carta',
  };
  // Delivery writes two events on arrival, process_start and step1; take-away writes just step2.
  const events = flowType === FlowType.DELIVERY ? ['process_start', 'step1'] : ['step2'];
  return events.map(name => <ScreenEvent key={name} eventName={name} {...variables} />);
}

/**
 * One component for each event, because a hook can't be called in a loop whose length changes with
 * the service.
 */
function ScreenEvent(variables: AnalyticsVariables) {
  useRegisterNavigation(SCREEN_NAMES.ORDER_SCREEN, variables);
  return null;
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.general.neutral.white },
  fill: { flex: 1 },
  empty: { paddingHorizontal: Spacer.spacer24, textAlign: 'center' },
  margins: { paddingHorizontal: Spacer.spacer24 },
  head: { gap: Spacer.spacer16, paddingTop: Spacer.spacer16 },
  review: { flexDirection: 'row', alignItems: 'center', gap: Spacer.spacer4 },
  reviewText: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacer.spacer4 },
  tools: {
    gap: Spacer.spacer16,
    paddingVertical: Spacer.spacer16,
    backgroundColor: Colors.general.neutral.white,
  },
});

/**
 * Built when the module loads, so it has to stay below styles, which it reads at once.
 */
const nothingSold = (
  <Text.Body size="m" style={styles.empty}>
    En este momento el restaurante no tiene productos disponibles.
  </Text.Body>
);
