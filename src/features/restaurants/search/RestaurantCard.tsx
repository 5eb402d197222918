/*
 * Draws one restaurant, for the list as well as for the map's sheet. The record supplies the texts
 * and the picture through the helpers of the feature, while the store and the ordering flow decide
 * on the badges and on whether the card can be pressed. The card itself navigates nowhere: it
 * hands its restaurant to one of the two callbacks.
 */
import { type ComponentProps, memo } from 'react';

import type { Badge } from '@/Components/Atoms/Badge';
import { CardRestaurant, type CardVariant } from '@/Components/Organisms/CardRestaurant';
import { usePresent } from '@/core/clock/present';
import { checkAvailabilityRestaurant, DayType } from '@/core/openingHours';
import { FlowType } from '@/core/ordering/flowType';
import { useAppSelector } from '@/core/store';
import { useTAD } from '@/features/ordering';

import { calculateWalkingTime } from '../map/geometry';
import { checkImagesRestaurant, type RestaurantRecord } from '../record';
import { addressOf, kilometres, phoneOf } from '../rules';
import { useTakeAwayMode } from './useOpenRestaurant';

const WALKING_SPEED = 5;

export interface OpenRestaurant {
  /** To order from it, or to read about it: as the guest is about to. */
  openRestaurant: (restaurant: RestaurantRecord) => void;
  openDetail: (restaurant: RestaurantRecord) => void;
}

interface RestaurantCardProps extends OpenRestaurant {
  restaurant: RestaurantRecord;
  variant?: CardVariant;
}

/**
 * The memo holds only while the record and both callbacks keep their identity; a callback made
 * anew on each render would redraw all the cards.
 */
export const RestaurantCard = memo(function RestaurantCard({
  restaurant,
  variant,
  openRestaurant,
  openDetail,
}: RestaurantCardProps) {
  const hasPosition = useAppSelector(state => state.restaurants.hasLocationPermission);
  const takesAway = useTakeAwayMode();
  const isOrdering = useTAD().flowType === FlowType.TAKE_AWAY;
  // Opening hours count only while people order to take away. Those who plan a visit can press a
  // restaurant that is closed now.
  const isClosed = usePresent(
    now =>
      isOrdering && !checkAvailabilityRestaurant(restaurant.horarioSf, DayType.takeAway, now).open,
  );
  const { distance } = restaurant;

  const badges: ComponentProps<typeof Badge>[] = [];
  // Compared with undefined because 0 is a distance too, shown as "0,00 km". Without permission
  // for the position there are no badges at all, even if the record has a distance.
  if (hasPosition && distance !== undefined) {
    const look = { color: 'dark', outlined: true } as const;
    badges.push({ ...look, iconName: 'geolocation', label: kilometres(distance) });
    // The walk is added after the distance, so it is the second badge.
    if (takesAway)
      badges.push({
        ...look,
        iconName: 'walking',
        label: calculateWalkingTime(distance, WALKING_SPEED),
      });
  }

  return (
    <CardRestaurant
      title={restaurant.nombre}
      imageUrl={checkImagesRestaurant(restaurant.imagenes)}
      location={addressOf(restaurant)}
      phoneNumber={phoneOf(restaurant)}
      variant={variant}
      badges={badges}
      disabled={isClosed}
      onPress={() => openRestaurant(restaurant)}
      onPressLink={() => openDetail(restaurant)}
    />
  );
});
