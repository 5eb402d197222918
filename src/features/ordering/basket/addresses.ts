/*
 * Builds the addresses that the commerce service and the restaurant's point of sale take, from a
 * restaurant record or a short address. Both delivery forms get street number, town and postal
 * code through `part`, and the whole line from `formatted_address`. Missing text becomes an empty
 * string, while `remarks` may stay undefined.
 */
import type { RestaurantRecord } from '@/features/restaurants';

import type { BasketAddress } from '../commerce';
import type { DatosDelivery } from '../store/pointOfSale';
import type { ShortAddress } from '../store/shortAddress';

type Name = 'long_name' | 'short_name';

/**
 * Takes the first component that has the type and a text that isn't empty in the wanted form;
 * without one, or without components, the result is ''. For a region with `long_name` 'Madrid' and
 * `short_name` 'MD', `state_code` becomes 'MD' and `Provincia` becomes 'Madrid'.
 */
const part = ({ address_components }: ShortAddress, type: string, name: Name = 'long_name') =>
  address_components?.find(({ types, [name]: text }) => types?.includes(type) && text)?.[name] ??
  '';

// The commerce service takes no empty surname.
const surname = (lastName: string) => lastName || '---';

/** Where a take-away order is picked up. */
export const restaurantGUToBasketAddress = (
  restaurant: RestaurantRecord,
  firstName: string,
  lastName: string,
): BasketAddress => ({
  first_name: firstName,
  last_name: surname(lastName),
  address1: restaurant.dir1Pos ?? '',
  c_streetNo: '',
  city: restaurant.localidad ?? '',
  country_code: 'ES',
  postal_code: restaurant.codigoPostal ?? '',
  state_code: '',
});

/** Where a delivery goes, for the commerce service. */
export const shortAddressToBasketAddress = (
  address: ShortAddress,
  firstName: string,
  lastName: string,
): BasketAddress => ({
  first_name: firstName,
  last_name: surname(lastName),
  address1: address.formatted_address ?? '',
  c_streetNo: part(address, 'street_number'),
  city: part(address, 'locality'),
  country_code: part(address, 'country', 'short_name'),
  postal_code: part(address, 'postal_code'),
  state_code: part(address, 'administrative_area_level_1', 'short_name'),
});

/** The same for the restaurant's point of sale. */
export const shortAddressToDeliveryAddress = (
  address: ShortAddress,
  customerName: string,
  phone: string,
  remarks?: string,
): DatosDelivery => ({
  Latitud: String(address.geometry.lat),
  Longitud: String(address.geometry.lng),
  Direccion: address.formatted_address ?? '',
  Via: part(address, 'route'),
  Numero: part(address, 'street_number'),
  CodigoPostal: part(address, 'postal_code'),
  Poblacion: part(address, 'locality'),
  Provincia: part(address, 'administrative_area_level_1'),
  NombreCliente: customerName,
  Telefono: phone,
  Observaciones: remarks,
});
