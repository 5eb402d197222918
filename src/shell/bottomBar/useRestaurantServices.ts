/*
 * Starts booking, delivery, take-away and payment at the table from the restaurant sheet, and
 * reports what is still under way. Feature flags guard the handlers. An order either opens the
 * existing basket, starts the chosen service by checking the position, or first asks whether the
 * basket of the other service may go. The promises of these steps pass through follow, whose count
 * becomes isWorking. A position check that reports an error leaves the service in unplaced, and
 * the answer to that question picks the next screen.
 */
import { useEffect, useState } from 'react';

import { config } from '@/core/config';
import { type FeatureFlag, useFeatureFlags } from '@/core/featureFlags';
import { navigate, SCREEN_NAMES, waitHere } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useUserSession } from '@/features/account';
import { useCms, useDelivery, useShoppingCart, useTAD, useTakeaway } from '@/features/ordering';
import { type CurrentTicket, useTickets } from '@/features/payments';
import { setFilters, useGeolocation } from '@/features/restaurants';

type OrderingService = FlowType.DELIVERY | FlowType.TAKE_AWAY;

const shippingMethods: Record<OrderingService, [variable: string, fallback: string]> = {
  [FlowType.DELIVERY]: ['shippingmethoddelivery', '001'],
  [FlowType.TAKE_AWAY]: ['shippingmethodtakeaway', 'pickup'],
};

/** The four services of the restaurants, as the sheet starts them. */
export function useRestaurantServices(dismiss: () => void) {
  const dispatch = useAppDispatch();
  const flags = useFeatureFlags();
  const services = useAppSelector(state => state.restaurants.filters.servicios);
  const { isLoggedIn } = useUserSession();
  const { flowType, onSetFlowType } = useTAD();
  const cart = useShoppingCart();
  const { getCmsDataParam } = useCms();
  const { getLocation } = useGeolocation();
  const delivery = useDelivery();
  const takeaway = useTakeaway();
  const { preTicketOnUnit } = useTickets();
  const [ticket, setTicket] = useState<CurrentTicket>();
  /** How many choices are still being followed: a position or a back end can take its time. */
  const [pending, setPending] = useState(0);
  /** The service that waits for an answer about the position. */
  const [unplaced, setUnplaced] = useState<OrderingService>();

  // The void makes the effect return undefined, since React would take a returned value for a
  // cleanup.
  useEffect(() => void preTicketOnUnit(setTicket), [preTicketOnUnit]);

  /** Runs the service, or says why it is switched off. */
  const guarded = (flag: FeatureFlag, run: () => void) => () =>
    flag.enable ? run() : flags.onOpenModal(flag);

  const takeAwayService = config('TAKE_AWAY_SERVICE');

  const findTakeAway = () => {
    navigate(SCREEN_NAMES.RESTAURANTS, { validatedPermissions: true });
    dispatch(setFilters({ servicios: [takeAwayService] }));
  };

  // A count and not a flag, since choices can overlap: the deletion of a basket (1) can start the
  // new service (2) before it has settled itself, and isWorking must hold until both have. The
  // updater form keeps the count right when several steps fall between two drawings, and finally
  // also counts down after a rejection.
  const follow = (choice: Promise<void>) => {
    setPending(count => count + 1);
    void choice.finally(() => setPending(count => count - 1));
  };

  const start = async (service: OrderingService) => {
    onSetFlowType(service);
    const { error } = await (service === FlowType.DELIVERY
      ? delivery.onValidateGeolocation()
      : takeaway.onValidateGeolocation(findTakeAway));
    if (error) setUnplaced(service);
  };

  const openBasket = async (service: OrderingService) => {
    onSetFlowType(service);
    const [basket] = cart.previousCustomerBasket.response;
    const method = basket?.shipments?.[0]?.shipping_method?.id;
    // Taken before the slow steps; the basket's screen opens at the end only if this check still
    // holds then.
    const isAwaited = waitHere();
    if (isLoggedIn && method && method === getCmsDataParam(...shippingMethods[service]))
      await getLocation();
    await cart.getRestaurant(isLoggedIn ? basket?.c_ard_idStore : undefined);
    if (isAwaited()) navigate(SCREEN_NAMES.SHOPPING_CART);
  };

  /** The basket belongs to the old service: it goes first, and the new one starts only then. */
  const changeTo = (service: OrderingService) => () => {
    const isAwaited = waitHere();
    const whenGone = () => isAwaited() && follow(start(service));
    follow(cart.deleteDataBasket(cart.basketId, whenGone));
  };

  const order = (service: OrderingService) => () => {
    const other = service === FlowType.DELIVERY ? FlowType.TAKE_AWAY : FlowType.DELIVERY;
    // Only a pending basket of the other service needs the question. Otherwise items in the cart
    // open the basket, and an empty cart starts the service. With DELIVERY chosen while a
    // TAKE_AWAY basket is pending, the question opens and nothing is deleted until changeTo's
    // function runs.
    if (flowType === other && cart.ispendingCart)
      cart.onOpenModalShoppingCart('CHANGE_SERVICE', changeTo(service));
    else follow(cart.shoppingCart.length > 0 ? openBasket(service) : start(service));
    dismiss();
  };

  const book = () => {
    // A pending basket keeps the service that it was filled for.
    if (!cart.ispendingCart) onSetFlowType(FlowType.DELIVERY);
    navigate(SCREEN_NAMES.RESTAURANTS);
    // Drops take-away from the filter and keeps the rest in order; filter makes a new array, so
    // the store's own isn't changed.
    dispatch(setFilters({ servicios: services.filter(id => id !== takeAwayService) }));
    dismiss();
  };

  const payAtTable = () => {
    if (!ticket) return navigate(SCREEN_NAMES.QR_READER, { type: 'pay&go' });
    const { unit, ticket: number, brand, ceco } = ticket;
    navigate(SCREEN_NAMES.INFO_ORDER, {
      source: 'pay&go',
      unit,
      ticket: number,
      brand,
      ceco,
    });
  };

  return {
    book: guarded(flags.restaurantsFlag, book),
    deliver: guarded(flags.deliveryFlag, order(FlowType.DELIVERY)),
    takeAway: guarded(flags.takeAwayFlag, order(FlowType.TAKE_AWAY)),
    payAtTable: guarded(flags.payAndGoFlag, payAtTable),
    isWorking: pending > 0,
    /** The question about the position is open. */
    asksForPosition: unplaced !== undefined,
    closeQuestion: () => setUnplaced(undefined),
    answerQuestion: (openedSettings: boolean) => {
      setUnplaced(undefined);
      if (openedSettings) return;
      // Here unplaced is still the value of this drawing, so the reset above doesn't touch the
      // choice: a delivery goes on to a new address, a take-away to the filtered restaurants.
      if (unplaced === FlowType.DELIVERY) navigate(SCREEN_NAMES.NEW_ADDRESS);
      else findTakeAway();
    },
  };
}
