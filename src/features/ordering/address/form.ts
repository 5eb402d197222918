/*
 * Holds the rules for the address form and moves data between it and a delivery address.
 * `postalCodeOf` and `detailAtHome` supply starting values, and `completed` writes the answers
 * back. It swaps the postal code component instead of adding another, so completing an address
 * twice leaves one code, the latest.
 */
import { REQUIRED, type Rules } from '@/core/forms';
import { postalCodeRegExp } from '@/core/text';
import type { MemberRecord } from '@/features/account';

import type { DeliveryAddress } from '../store/shortAddress';

export interface AddressForm {
  direccion: string;
  /** Floor, door and the like. */
  apendice: string;
  codigoPostal: string;
}

/**
 * Limits both the input and the rule below, whose message repeats the number as text and must
 * change with it.
 */
export const DETAIL_MAX_LENGTH = 55;

const WRONG_ADDRESS = 'Indica una dirección válida';
const isPresent = (text: string) => text !== '';

/**
 * The street may have neither a space in front nor two in a row: 'Calle  Luna' fails, 'Calle Luna'
 * passes.
 */
export const addressRules: Rules<AddressForm> = {
  direccion: [
    [isPresent, REQUIRED],
    [text => text.length <= 90, WRONG_ADDRESS],
    [text => !/^\s|\s\s/.test(text), WRONG_ADDRESS],
  ],
  apendice: [
    [text => text.length <= DETAIL_MAX_LENGTH, 'El número maximo de caracteres es 55'],
    [isPresent, REQUIRED],
  ],
  codigoPostal: [
    [isPresent, REQUIRED],
    [text => postalCodeRegExp.test(text), 'Introduce un código postal válido'],
  ],
};

/**
 * Each accepted character may be followed by one space. That rules out a leading or double space
 * but lets '' and 'Piso 1 ' through. The letter ranges stop around × and ÷, which lie among the
 * accented letters.
 */
const DETAIL = /^(?:[A-Za-zÁ-ÖØ-Üá-öø-ü0-9#,.()\-&;:]\s?)*$/;

/** Whether the detail may go on as it is being typed. */
export const isDetailSoFar = (text: string) => DETAIL.test(text);

const POSTAL_CODE = 'postal_code';
type Component = DeliveryAddress['address_components'][number];
/**
 * Looks at the first type only, so a component that lists the postal code second doesn't count.
 */
const isPostalCode = ({ types }: Component) => types?.[0] === POSTAL_CODE;

export const postalCodeOf = ({ address_components }: DeliveryAddress) =>
  address_components.find(isPostalCode)?.long_name ?? '';

/** Floor and door of the member's home, if the address is that. */
export function detailAtHome(address?: DeliveryAddress, member?: MemberRecord): string {
  const { direccion, codigoPostal, apendice = '' } = member ?? {};
  // A formatted address may go on after the street, so its beginning is compared. A profile
  // without a postal code is matched by street alone, and without a street nothing matches.
  const isHome =
    !!direccion &&
    address?.formatted_address.startsWith(direccion) &&
    (!codigoPostal || codigoPostal === postalCodeOf(address));
  return isHome ? apendice : '';
}

/** The address with what people have added to it. */
export const completed = (
  address: DeliveryAddress,
  { apendice: detail, codigoPostal: code }: AddressForm,
): DeliveryAddress => ({
  ...address,
  detail,
  address_components: [
    ...address.address_components.filter(component => !isPostalCode(component)),
    { types: [POSTAL_CODE], long_name: code, short_name: code },
  ],
});
