import { navigate, SCREEN_NAMES, useWaitHere } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { isEqual, isOver, useAppDispatch, useAppSelector, useAppStore } from '@/core/store';
import { useProfile, useUserSession } from '@/features/account';
import { useGeocoding, useGeolocation } from '@/features/restaurants';
import { useCustomTheme } from '@/theme';

import { whoOrders } from '../commerce';
import { showGenericError } from '../store/dialog';
import type { Shop } from '../store/shop';
import { buildShortAddress, type DeliveryAddress } from '../store/shortAddress';
import {
  getStoreThunk,
  type NoDelivery,
  setAddress,
  setHomeAddress,
  setPossibleAddress,
} from '../store/slice';

const NOBODY_DELIVERS = '204';

/** Where an order is delivered to, and which restaurant does it. */
export function useDelivery() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const waitOnScreen = useWaitHere();
  /** Nobody's home address is there for whoever comes after them. */
  const waitHere = () => {
    const isAwaited = waitOnScreen();
    const asking = whoOrders(store.getState());
    return () => isAwaited() && isEqual(whoOrders(store.getState()), asking);
  };
  const { isLoggedIn } = useUserSession();
  const { flatProfile } = useProfile();
  const { getLocation } = useGeolocation();
  const { getFirstAddress } = useGeocoding();
  const { checkBrandId } = useCustomTheme();
  const { address, possibleAddress, homeAddress } = useAppSelector(state => state.deliveryTakeaway);

  /** The member's own address, as their profile has it by now. */
  const findHome = async () => {
    const { direccion, codigoPostal = '' } = (isLoggedIn && flatProfile) || {};
    const home = direccion && (await getFirstAddress(`${direccion} ${codigoPostal}`));
    return home ? buildShortAddress(home) : undefined;
  };

  /** Proposes the place where the device is. `error`: it isn't known. */
  const onValidatePermission = async (isAwaited = waitHere()) => {
    const position = await getLocation();
    const found = position && (await getFirstAddress({ lat: position.lat, lng: position.lon }));
    if (!isAwaited()) return { error: false };
    if (!found) return { error: true };
    dispatch(setPossibleAddress(buildShortAddress(found)));
    navigate(SCREEN_NAMES.NEW_ADDRESS);
    return { error: false };
  };

  return {
    address,
    possibleAddress,
    homeAddress,
    onSetAddress: (address: DeliveryAddress) => void dispatch(setAddress(address)),
    onClearSetPossibleAddress: () => void dispatch(setPossibleAddress(undefined)),
    onValidatePermission: () => onValidatePermission(),
    renewHome: async () => {
      const asking = whoOrders(store.getState());
      const home = await findHome();
      if (isEqual(whoOrders(store.getState()), asking)) dispatch(setHomeAddress(home));
    },

    /** Begins with the member's own address, where there is one. */
    onValidateGeolocation: async () => {
      const isAwaited = waitHere();
      const home = await findHome();
      if (!home) return onValidatePermission(isAwaited);
      if (!isAwaited()) return { error: false };
      dispatch(setHomeAddress(home));
      dispatch(setAddress(home));
      navigate(SCREEN_NAMES.DELIVERY_ADDRESS);
      return { error: false };
    },

    /**
     * Looks for the restaurant that delivers to the address. `onNoStore` is told when it opens, if
     * it is only closed. Neither is called once people have turned to something else.
     */
    getStore: async (
      onFound: (shop: Shop) => void | Promise<void>,
      onNoStore?: (nextHourOpen?: string | null) => void,
    ) => {
      const { address } = store.getState().deliveryTakeaway;
      if (!address) return;
      const isAwaited = waitHere();
      const { lat: latitud, lng: longitud } = address.geometry;
      const place = { latitud, longitud, marca: checkBrandId() ?? '' };
      const outcome = await dispatch(getStoreThunk(place));
      if (!isAwaited()) return;
      if (getStoreThunk.fulfilled.match(outcome)) {
        const restaurantGU = outcome.payload;
        const { centroCostosSap: restaurantId } = restaurantGU;
        return onFound({ flowType: FlowType.DELIVERY, restaurantId, restaurantGU, address });
      }
      if (isOver(outcome.error)) return;
      const failure: NoDelivery | undefined = outcome.payload;
      if (failure?.code === NOBODY_DELIVERS) onNoStore?.(failure.nextHourOpen);
      else await dispatch(showGenericError());
    },
  };
}
