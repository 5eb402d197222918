/*
 * Puts a restaurant's name, address, phone and map link into a plain text, one line each.
 */
import { mapPage } from '@/platform/directions';

import type { RestaurantRecord } from '../record';
import { addressOf, phoneOf } from '../rules';

/** What people send to others about a restaurant. */
export function shareTextOf(restaurant: RestaurantRecord): string {
  // The link needs both coordinates. If one is missing or 0 its line is left out, and the text has
  // three lines, not four.
  const { nombre = '', latitud: latitude, longitud: longitude } = restaurant;
  return [
    `Nombre del restaurante: ${nombre}`,
    `Dirección del restaurante: ${addressOf(restaurant)}`,
    `Teléfono: ${phoneOf(restaurant)}`,
    ...(latitude && longitude ? [`Ubicación:${mapPage({ latitude, longitude })}`] : []),
  ].join('\n');
}
