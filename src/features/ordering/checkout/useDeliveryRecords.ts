/*
 * Registers a list of analytics events for a delivery, each with the restaurant, the day and time,
 * and the funnel of the given screen. With any other flow the returned function does nothing.
 */
import { type AnalyticsVariables, useRegisterEvent } from '@/core/analytics';
import { FlowType } from '@/core/ordering/flowType';
import { useAppSelector } from '@/core/store';

import { basketShop } from '../basket/shop';
import { funnelOf } from '../store/funnel';

/** What deliveries tell of their checkout; take-away tells nothing. */
export function useDeliveryRecords(scheduledTime?: string) {
  const { registerEvent, getFormattedDateTime } = useRegisterEvent();
  const { flowType, restaurantId } = useAppSelector(basketShop);
  return (names: string[], screen: string, fields: AnalyticsVariables) => {
    if (flowType !== FlowType.DELIVERY) return;
    const { day, time } = getFormattedDateTime(scheduledTime);
    // `fields` is spread last, so a caller's value wins over one set here under the same name.
    for (const name of names)
      registerEvent(name, {
        transactionRestaurantID: restaurantId,
        transactionDay: day,
        transactionTime: time,
        ...funnelOf(flowType, screen),
        ...fields,
      });
  };
}
