/*
 * Turns the raw fields of a restaurant into words to show or send; the shared text is built from
 * the same address and phone formatters that are exported here.
 */
import { addressFormat, formatPhoneNumber } from '@/core/text';
import { mapPage } from '@/platform/directions';

import type { RestaurantRecord } from '../record';

/**
 * Renames the record's fields for `addressFormat` and passes them on unchecked, missing ones
 * included.
 */
export const addressOf = (restaurant: RestaurantRecord) =>
  addressFormat({
    street: restaurant.direccionUbicacion,
    postalCode: restaurant.codigoPostal,
    location: restaurant.localidad,
  });

export const phoneOf = ({ telefono }: RestaurantRecord) => formatPhoneNumber(telefono, false);

/** What people send to others about a restaurant. */
export function shareTextOf(restaurant: RestaurantRecord): string {
  const { nombre = '', latitud: latitude, longitud: longitude } = restaurant;
  // Spreading an empty array adds no entry, so without a position `join` leaves no blank line at
  // the end.
  return [
    `Nombre del restaurante: ${nombre}`,
    `Dirección del restaurante: ${addressOf(restaurant)}`,
    `Teléfono: ${phoneOf(restaurant)}`,
    ...(latitude && longitude ? [`Ubicación:${mapPage({ latitude, longitude })}`] : []),
  ].join('\n');
}
