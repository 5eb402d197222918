/*
 * Reports card payments and their errors to analytics, for deliveries alone. In any other flow
 * both functions return without sending, so callers needn't check the flow themselves. Cart and
 * restaurant are those of the latest render.
 */
import { useRegisterEvent } from '@/core/analytics';
import { FlowType } from '@/core/ordering/flowType';
import { useAppSelector } from '@/core/store';
import { funnelOf, restaurantGUSelector, useShoppingCart, useTAD } from '@/features/ordering';

/**
 * Ties the funnel to deliveries, which holds because both reports check the flow first.
 */
const funnel = (screen: string) => funnelOf(FlowType.DELIVERY, screen);

/** What deliveries tell of their card payments. */
export function useDeliveryEvents() {
  const { registerEvent, getProductsEvent, getFormattedDateTime } = useRegisterEvent();
  const isDelivery = useTAD().flowType === FlowType.DELIVERY;
  const { shoppingCart } = useShoppingCart('shoppingCart');
  const restaurant = useAppSelector(restaurantGUSelector);
  return {
    reportCard: (scheduledTime?: string) => {
      if (!isDelivery) return;
      const { day, time } = getFormattedDateTime(scheduledTime);
      // Without a known restaurant the event is still sent, with its ID undefined.
      registerEvent('add_payment_info', {
        ...funnel('agregar metodo de pago formulario'),
        transactionRestaurantID: restaurant?.centroCostosSap,
        transactionDay: day,
        transactionTime: time,
        currency: 'EUR',
        payment_type: 'Tarjeta',
        products: getProductsEvent(shoppingCart),
      });
    },
    reportError: () => {
      if (!isDelivery) return;
      registerEvent('error', {
        ...funnel('confirmacion de compra'),
        errorType: 'ERROR_PAYMENT',
        errorDescription: 'ERROR_PAYMENT',
      });
    },
  };
}
