import type { GeocodingResult } from '@/features/restaurants';

/** An address and where it lies. */
export interface ShortAddress {
  address_components: NonNullable<GeocodingResult['address_components']>;
  formatted_address: string;
  geometry: { lat: number; lng: number };
}

export interface DeliveryAddress extends ShortAddress {
  /** Floor, door and the like, as typed. */
  detail?: string;
}

export const buildShortAddress = ({
  address_components = [],
  formatted_address = '',
  geometry: { location },
}: GeocodingResult): ShortAddress => ({
  address_components,
  formatted_address,
  geometry: { lat: location.lat, lng: location.lng },
});
