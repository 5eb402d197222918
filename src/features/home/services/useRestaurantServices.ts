/*
 * Starts booking, delivery, take-away and paying at the table, each behind its feature flag. An
 * order goes one of three ways: it asks before giving up a pending basket of another service,
 * opens the basket that is there, or sets the flow type and checks the position. A failed check
 * parks the service in `unplaced`, which opens the question that `answerQuestion` settles.
 * `isWorking` joins the choices counted in `pending` with the opening of a basket.
 */
import { useState } from 'react';

import { config } from '@/core/config';
import { type FeatureFlag, useFeatureFlags } from '@/core/featureFlags';
import { navigate, SCREEN_NAMES, useWaitHere } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { useAppDispatch, useAppSelector } from '@/core/store';
import {
  TAKE_AWAY_SEARCH,
  useDelivery,
  useShoppingCart,
  useTAD,
  useTakeaway,
} from '@/features/ordering';
import { useReservation } from '@/features/reservations';
import { setFilters } from '@/features/restaurants';

import { useOpenBasket } from './useOpenBasket';
import { useOpenTicket } from './useOpenTicket';

type OrderingService = FlowType.DELIVERY | FlowType.TAKE_AWAY;

/** The four services of the restaurants, wherever they are started. */
export function useRestaurantServices(dismiss = () => undefined as void) {
  const dispatch = useAppDispatch();
  const waitHere = useWaitHere();
  const flags = useFeatureFlags();
  const services = useAppSelector(state => state.restaurants.filters.servicios);
  const { onSetFlowType } = useTAD();
  const cart = useShoppingCart('shoppingCart', 'basketId', 'basketService', 'ispendingCart');
  const { clearSteps, clearReservationStatus } = useReservation();
  const { openBasket, isOpening } = useOpenBasket();
  const openTicket = useOpenTicket();
  const delivery = useDelivery();
  const takeaway = useTakeaway();
  /** How many choices are still being followed: a position or a back end can take its time. */
  const [pending, setPending] = useState(0);
  /** The service that waits for an answer about the position. */
  const [unplaced, setUnplaced] = useState<OrderingService>();

  /** Runs the service, or says why it is switched off. */
  const guarded = (flag: FeatureFlag, run: () => void) => () =>
    flag.enable ? run() : flags.onOpenModal(flag);

  const takeAwayService = config('TAKE_AWAY_SERVICE');

  // Both the position check and a declined question lead here, so the search looks the same either
  // way.
  const findTakeAway = () => {
    navigate(SCREEN_NAMES.RESTAURANTS, TAKE_AWAY_SEARCH);
    dispatch(setFilters({ servicios: [takeAwayService] }));
  };

  // A count, not a flag, because choices overlap: `changeTo` can begin `start` while the deletion
  // is still counted, going 1, 2, 1, 0, and the first to finish mustn't hide the sign of work.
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

  /** The basket belongs to the old service: it goes first, and the new one starts only then. */
  const changeTo = (service: OrderingService) => () => {
    // Taken before the deletion begins, so that a service isn't started for people who have left
    // by the time the basket is gone.
    const isAwaited = waitHere();
    const whenGone = () => isAwaited() && follow(start(service));
    follow(cart.deleteDataBasket(cart.basketId, whenGone));
  };

  const order = (service: OrderingService) => () => {
    // `changeTo(service)` only builds the callback here; nothing is deleted until the modal calls
    // it.
    if (cart.ispendingCart && cart.basketService !== service)
      cart.onOpenModalShoppingCart('CHANGE_SERVICE', changeTo(service));
    else if (cart.shoppingCart.length > 0) void openBasket();
    else follow(start(service));
    dismiss();
  };

  const book = () => {
    clearSteps();
    clearReservationStatus();
    onSetFlowType(FlowType.EMPTY);
    navigate(SCREEN_NAMES.RESTAURANTS);
    // Drops the take-away filter that `findTakeAway` may have left behind and keeps the other
    // services chosen.
    dispatch(setFilters({ servicios: services.filter(id => id !== takeAwayService) }));
    dismiss();
  };

  return {
    book: guarded(flags.restaurantsFlag, book),
    deliver: guarded(flags.deliveryFlag, order(FlowType.DELIVERY)),
    takeAway: guarded(flags.takeAwayFlag, order(FlowType.TAKE_AWAY)),
    payAtTable: guarded(flags.payAndGoFlag, () => void openTicket()),
    isWorking: pending > 0 || isOpening,
    /** The question about the position is open. */
    asksForPosition: unplaced !== undefined,
    closeQuestion: () => setUnplaced(undefined),
    // `unplaced` still holds the service after it is cleared, as this closure keeps the value of
    // its render. People who went to the settings stay where they are; otherwise delivery asks for
    // an address and take-away goes on to its search.
    answerQuestion: (openedSettings: boolean) => {
      setUnplaced(undefined);
      if (openedSettings) return;
      if (unplaced === FlowType.DELIVERY) navigate(SCREEN_NAMES.NEW_ADDRESS);
      else findTakeAway();
    },
  };
}
