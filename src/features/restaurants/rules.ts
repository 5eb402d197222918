/*
 * Turns a restaurant's record into what pages and cards show of it: the informational services,
 * the address, the phone number and a distance as text. The functions keep no state. Apart from
 * the configured service ids they work from their arguments alone, so they can be called while a
 * component renders.
 */
import { config } from '@/core/config';
import { addressFormat, formatPhoneNumber } from '@/core/text';

import type { RestaurantRecord, ServiceRecord } from './record';

export interface ShownService {
  name?: string;
  icon?: string;
}

/** What a restaurant's page lists of its services. */
export function informationalServices(
  { serviciosPorUnidad = [] }: RestaurantRecord,
  catalogue: ServiceRecord[],
): ShownService[] {
  // With only one id of a pair on offer, both land in `incomplete` and neither is listed; with
  // both on offer, the pair adds nothing to it.
  const offered = new Set(serviciosPorUnidad.map(({ servicio }) => servicio));
  // A way of ordering counts only where it is in operation too.
  const incomplete = [
    [config('TAKE_AWAY_SERVICE'), config('TAKE_AWAY_OPERATIONAL')],
    [config('DELIVERY_SERVICE'), config('DELIVERY_OPERATIONAL')],
  ].flatMap(pair => (pair.every(id => offered.has(id)) ? [] : pair));
  return serviciosPorUnidad
    .filter(
      ({ servicio, idTipoServicio }) =>
        idTipoServicio === 'Informacionales' && !incomplete.includes(servicio),
    )
    .map(({ servicio, urlImagen }) => ({
      name: catalogue.find(({ OMN_ServiceId__c: id }) => id === servicio)?.Name,
      icon: urlImagen,
    }));
}

/**
 * Maps the record's Spanish field names to those that `addressFormat` takes.
 */
export const addressOf = (restaurant: RestaurantRecord) =>
  addressFormat({
    street: restaurant.direccionUbicacion,
    postalCode: restaurant.codigoPostal,
    location: restaurant.localidad,
  });

export const phoneOf = ({ telefono }: RestaurantRecord) => formatPhoneNumber(telefono, false);

/** A distance as people read it: "2,50 km". */
export const kilometres = (distance: number) => `${distance.toFixed(2).replace('.', ',')} km`;
