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
import { useAppDispatch, useAppStore } from '@/core/store';
import { Colors, RestaurantTheme, Spacer } from '@/theme';

import { menuRequest } from '../channels';
import { MenuItemsList } from '../components/MenuItemsList';
import { QRRead } from '../components/QRRead';
import { AVAILABILITY } from '../detail/AvailabilityNotice';
import { detailOf, MenuDetails } from '../detail/MenuDetails';
import type { MenuProduct } from '../model';
import { filterByProductLevel } from '../options';
import { getServicesMenuThunk } from '../slice';
import { useMenuFiltersNew } from '../useMenuFiltersNew';
import { MenuTools } from './MenuTools';
import { RestaurantCard } from './RestaurantCard';

const SMALL = 700;

const tools = <MenuTools />;

/** The carta: a brand's own menu, or a restaurant's with its prices. */
export function Menu() {
  const { menuBrand, restaurantSelected } = useMenuFiltersNew();
  return (
    <RestaurantTheme brandId={getThemeIdByBrand(restaurantSelected && menuBrand)}>
      <Carta />
    </RestaurantTheme>
  );
}

function Carta() {
  const navigation = useNavigation();
  const goBack = useGoBack();
  const menu = useMenuFiltersNew('list');
  const { getDataForList: categories, restaurantSelected: restaurant, setQRRead } = menu;
  const { queryFilter, applyQueryFilter, selectedCategoryId } = menu;
  const { setGoToHome } = useAppContextProvider();
  const [dish, setDish] = useState<MenuProduct>();
  const [isDishOpen, setIsDishOpen] = useState(false);

  useEffect(() => {
    setGoToHome(!!restaurant);
    if (restaurant) setQRRead(false);
  }, [restaurant, setGoToHome, setQRRead]);

  const open = useCallback((pressed: MenuProduct) => {
    setDish(pressed);
    setIsDishOpen(true);
  }, []);
  useGivenDish(open);
  useRestaurantInAddress(menu.menuBrand, restaurant?.codigoPos);
  const press = useCallback(
    (pressed: MenuProduct) => {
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

  const shown = useMemo(() => {
    if (queryFilter) return applyQueryFilter(categories);
    return selectedCategoryId
      ? categories.filter(({ id }) => id === selectedCategoryId)
      : categories;
  }, [queryFilter, applyQueryFilter, categories, selectedCategoryId]);

  const hasMenu = categories.length > 0;
  const qrPanel = hasMenu && !restaurant ? <QRRead alertDescription={AVAILABILITY} /> : undefined;
  // On a small phone the panel would leave no room for the dishes.
  const isSmall = useWindowDimensions().height < SMALL;
  return (
    <View style={styles.screen}>
      <Header size="small" white logo title="Carta" backAction={goBack} />
      {menu.isLoading && !hasMenu ? (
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
  const take = useEffectEvent(() => {
    if (!given?.IdProducto) return;
    navigation.setParams({ productDetail: undefined });
    // The strip on other screens shows the menu's own products.
    setTimeout(() => open(given as MenuProduct), 300);
  });
  useEffect(() => take(), [given]);
}

/** Lets a reload, or a way back from home, bring the restaurant's menu again. */
function useRestaurantInAddress(heldLine?: string, heldRestaurant?: string) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const navigation = useNavigation();
  const { line = '', restaurant } = useRoute<'MENU'>().params ?? {};

  useEffect(() => {
    if (heldRestaurant) navigation.setParams({ line: heldLine, restaurant: heldRestaurant });
  }, [navigation, heldLine, heldRestaurant]);

  useFocusEffect(
    useCallback(() => {
      const brandId = getThemeIdByBrand(line);
      if (!brandId || !restaurant || store.getState().menus.request?.restaurant) return;
      void dispatch(getServicesMenuThunk(menuRequest({ brand: line, brandId, restaurant })));
    }, [dispatch, store, line, restaurant]),
  );
}

function MenuFailed() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const retry = () => {
    const { request } = store.getState().menus;
    forgetAnswers();
    if (request) void dispatch(getServicesMenuThunk(request));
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
});
