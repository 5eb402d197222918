/*
 * Shows the carta for whatever the route names: with a known line and a restaurant code it is that
 * restaurant's, otherwise the brand's. Both variants end in Carta, which draws the menu held in
 * the store only while isOwn says that it belongs here, and a loader until then. Dishes without
 * sub-products open in a details panel, the others on the SUBCATEGORIE screen. A visit begun by
 * reading a code is first copied into the route's params, so the address stays the one source for
 * the place.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Loader } from '@/Components/Atoms/Loader';
import { AlertCard } from '@/Components/Molecules/AlertCard';
import { Header } from '@/Components/Organisms/Header';
import { useAppContextProvider } from '@/core/appContext';
import { getThemeIdByBrand } from '@/core/brands';
import { forgetAnswers } from '@/core/http';
import { SCREEN_NAMES, useGoBack, useNavigation, useRoute } from '@/core/navigation';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store';
import { Colors, RestaurantTheme, Spacer } from '@/theme';

import { MenuItemsList } from '../components/MenuItemsList';
import { MenuOutdated } from '../components/MenuOutdated';
import { QRRead } from '../components/QRRead';
import { AVAILABILITY } from '../detail/AvailabilityNotice';
import { detailOf, MenuDetails } from '../detail/MenuDetails';
import type { MenuProduct, MenuSection } from '../model';
import { filterByProductLevel } from '../options';
import { isVisitSelector } from '../selectors';
import { getServicesMenuThunk } from '../slice';
import { useMenuFiltersNew } from '../useMenuFiltersNew';
import { useMenuOf } from '../useMenuOf';
import { useMenuStandard } from '../useMenuStandard';
import { MenuTools } from './MenuTools';
import { RestaurantCard } from './RestaurantCard';

/**
 * Window heights below this count as small; 700 itself does not.
 */
const SMALL = 700;

/**
 * Built once, so Carta passes the same element on each render and React can skip it when only
 * Carta's own state has changed.
 */
const tools = <MenuTools />;

/** The carta: a brand's own menu, or a restaurant's with its prices. */
export function Menu() {
  // The key remounts the carta when the restaurant changes, so an opened dish of the previous one
  // is not carried over.
  const place = usePlace();
  return (
    <RestaurantTheme brandId={getThemeIdByBrand(place?.line)}>
      {place ? <RestaurantCarta key={place.restaurant} {...place} /> : <BrandCarta />}
    </RestaurantTheme>
  );
}

/** The restaurant that the screen is about, as its address tells; none for the brand's own menu. */
function usePlace(): Place | undefined {
  const navigation = useNavigation();
  const { line = '', restaurant } = useRoute<'MENU'>().params ?? {};
  const visited = useAppSelector(({ menus: { isQrReader, request } }) =>
    isQrReader && request?.restaurant ? request : undefined,
  );
  // Whoever has read a restaurant's code finds its menu from the home, too.
  const isVisit = !restaurant && !!visited;
  // Once the params hold the restaurant, isVisit turns false and this does not run again for the
  // same visit.
  useEffect(() => {
    if (isVisit) navigation.setParams({ line: visited.brand, restaurant: visited.restaurant });
  }, [navigation, isVisit, visited]);
  // Covers the render before the new params arrive; without it the brand's carta would mount
  // first, and its focus effect deals with visits by leaving them.
  if (isVisit) return { line: visited.brand, restaurant: visited.restaurant! };
  // A line that has no theme id, such as the empty default, falls back to the brand's own menu
  // even if a restaurant code is given.
  return restaurant && getThemeIdByBrand(line) ? { line, restaurant } : undefined;
}

interface Place {
  /** Business line. */
  line: string;
  restaurant: string;
}

const RestaurantCarta = ({ line, restaurant }: Place) => (
  <Carta isOwn={useMenuOf(line, restaurant).isOwn} isOfRestaurant />
);

function BrandCarta() {
  const { leaveVisit } = useMenuStandard();
  const isVisit = useAppSelector(isVisitSelector);
  useFocusEffect(
    useCallback(() => {
      // Runs on focus, not merely on render: a restaurant's menu that is loaded while another
      // screen is in front stays until people come back here.
      if (isVisit) void leaveVisit();
    }, [isVisit, leaveVisit]),
  );
  return <Carta isOwn={!isVisit} />;
}

interface CartaProps {
  /** The menu that the app holds is the one that belongs here. */
  isOwn: boolean;
  isOfRestaurant?: boolean;
}

/**
 * One shared array, so the memo in Carta does not see new categories on each render while the menu
 * is not its own.
 */
const NOTHING: MenuSection[] = [];

function Carta({ isOwn, isOfRestaurant = false }: CartaProps) {
  const navigation = useNavigation();
  const goBack = useGoBack();
  const menu = useMenuFiltersNew('list');
  const { setQRRead } = menu;
  // With isOwn false, neither the dishes nor the restaurant of the held menu get through.
  const categories = isOwn ? menu.getDataForList : NOTHING;
  const restaurant = isOwn ? menu.restaurantSelected : undefined;
  const { queryFilter, applyQueryFilter, selectedCategoryId } = menu;
  const { setGoToHome } = useAppContextProvider();
  const [dish, setDish] = useState<MenuProduct>();
  // Kept apart from dish: closing only hides the panel, which stays mounted with the last dish as
  // its data.
  const [isDishOpen, setIsDishOpen] = useState(false);

  useEffect(() => {
    setGoToHome(isOfRestaurant);
    if (isOfRestaurant) setQRRead(false);
  }, [isOfRestaurant, setGoToHome, setQRRead]);

  const open = useCallback((pressed: MenuProduct) => {
    setDish(pressed);
    setIsDishOpen(true);
  }, []);
  useGivenDish(open);
  const press = useCallback(
    (pressed: MenuProduct) => {
      // A missing list and an empty one both count as no sub-products.
      if (!pressed.subProducts?.length) return open(pressed);
      const { IdProducto: id, DesProducto, DesFamilia: prev = '' } = pressed;
      const data = filterByProductLevel(pressed);
      navigation.navigate(SCREEN_NAMES.SUBCATEGORIE, {
        subComponents: [{ id, name: DesProducto?.es ?? '', prev, data }],
        showQRReader: !!restaurant,
      });
    },
    [navigation, open, restaurant],
  );

  // A search goes through all categories and takes precedence over the picked one; without either,
  // the full list is shown.
  const shown = useMemo(() => {
    if (queryFilter) return applyQueryFilter(categories);
    return selectedCategoryId
      ? categories.filter(({ id }) => id === selectedCategoryId)
      : categories;
  }, [queryFilter, applyQueryFilter, categories, selectedCategoryId]);

  // Taken from the unfiltered categories, so a search without results keeps the search box on
  // screen.
  const hasMenu = categories.length > 0;
  const qrPanel = hasMenu && !restaurant ? <QRRead alertDescription={AVAILABILITY} /> : undefined;
  // On a small phone the panel would leave no room for the dishes.
  const isSmall = useWindowDimensions().height < SMALL;
  // The loader replaces the list only when there is nothing of its own to show; a reload with
  // categories at hand leaves them visible.
  return (
    <View style={styles.screen}>
      <Header size="small" white logo title="Carta" backAction={goBack} />
      {isOwn && <MenuOutdated style={styles.outdated} />}
      {!isOwn || (menu.isLoading && !hasMenu) ? (
        <Loader visible size="medium" />
      ) : (
        <MenuItemsList
          data={shown}
          handleDetailView={press}
          header={restaurant && <RestaurantCard restaurant={restaurant} />}
          tools={hasMenu ? tools : undefined}
          footer={isSmall ? qrPanel : undefined}
          empty={menu.hasError ? <MenuFailed /> : undefined}
        />
      )}
      {!isSmall && qrPanel}
      {dish && (
        <MenuDetails
          visible={isDishOpen}
          dismiss={() => setIsDishOpen(false)}
          data={detailOf(dish, !!restaurant?.IdTienda)}
        />
      )}
    </View>
  );
}

/** Opens the dish that another screen has sent people here for, once this one has come in. */
function useGivenDish(open: (dish: MenuProduct) => void) {
  const navigation = useNavigation();
  const given = useRoute<'MENU'>().params?.productDetail;
  // As an effect event it uses the current open and navigation without making them dependencies,
  // so only a new dish triggers it.
  const take = useEffectEvent(() => {
    if (!given?.IdProducto) return;
    // Clearing the param makes the effect run once more and stop at the check above. It also lets
    // the same dish be sent again later, as that is then a change.
    navigation.setParams({ productDetail: undefined });
    // The strip on other screens shows the menu's own products.
    setTimeout(() => open(given as MenuProduct), 300);
  });
  useEffect(() => take(), [given]);
}

function MenuFailed() {
  const dispatch = useAppDispatch();
  const { handleMenuRefresh } = useMenuStandard();
  const store = useAppStore();
  const retry = () => {
    // Read at the moment of the press. A known request is repeated as it was, restaurant and
    // channels included; without one the brand's menu is asked for.
    const { request } = store.getState().menus;
    forgetAnswers();
    if (request) void dispatch(getServicesMenuThunk(request));
    else void handleMenuRefresh({ updateMenu: true });
  };
  return (
    <AlertCard
      mode="error"
      description="Parece que algo salió mal al intentar obtener la carta, favor de intentar más tarde,"
      link="Volver a intentar"
      handleLinkPress={retry}
      containerStyle={styles.failed}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.general.neutral.white },
  failed: { marginHorizontal: Spacer.spacer24 },
  outdated: { marginHorizontal: Spacer.spacer24, marginVertical: Spacer.spacer8 },
});
