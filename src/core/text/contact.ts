import { addGaps } from './masks';
import { getOnlyNumbers } from './strings';

export const SPAIN_CODE = '+34';

export const NAME_FIELD_MAX_LENGTH = 40;
export const SURNAMES_MAX_LENGTH = 40;

export const NAME_CHARACTERS =
  "a-zA-ZÁÀÄÂÃÅĄÆĀáàäâãåąæāÉÈËÊĘĖĒéèëêęėēĪĮÎÌÏÍīįîìïíŌŒØÕÔÖÒÓōœøõôöòóŪÛÙÜÚūûùüúÇĆČçćčĐđŠšñÑ’'‘-";
const nameInput = new RegExp(`^([${NAME_CHARACTERS}]+(\\s[${NAME_CHARACTERS}]+)*\\s?)?$`);

/** A name as it may stand while it is typed: words, with single blanks between and behind them. */
export const isAllowedNameInput = (text: string) => nameInput.test(text);

/** An address as browsers and mail forms take it, with a domain of at least two parts. */
const email =
  /^[a-z0-9.!#$%&'*+/=?^_`{|}~-]+@[a-z0-9](?:[a-z0-9-]{0,61}[a-z0-9])?(?:\.[a-z0-9](?:[a-z0-9-]{0,61}[a-z0-9])?)+$/i;
export const isEmail = (text: string) => email.test(text);

/** Nine digits, without the country's prefix that phone books and old records put before them. */
export const ownDigits = (phone = '') =>
  phone
    .replace(/\D/g, '')
    .replace(/^(00)?34(?=[0-9]{9})/, '')
    .slice(0, 9);

export const phoneRegExp = /^[0-9]{9}$/;

/** 01000 to 52999: the first two digits are the province. */
export const postalCodeRegExp = /^(0[1-9]|[1-4][0-9]|5[0-2])[0-9]{3}$/;

/** The phone's digits in groups of three, two, two and two. */
export function formatPhoneNumberMask(phone: string, withCode = true): string {
  const grouped = addGaps(getOnlyNumbers(phone), [3, 5, 7, 9], ' ');
  return withCode && grouped ? `${SPAIN_CODE} ${grouped}` : grouped;
}

export const formatPhoneNumber = (phone?: string | null, withCode = true): string =>
  phone ? formatPhoneNumberMask(phone, withCode) : '';

interface Address {
  street?: string | null;
  postalCode?: string | null;
  location?: string | null;
}

export function addressFormat(address: Address & { asArray: true }): string[];
export function addressFormat(address: Address & { asArray?: false }): string;
export function addressFormat({
  street,
  postalCode,
  location,
  asArray,
}: Address & { asArray?: boolean }): string | string[] {
  const town = [postalCode, location].filter(Boolean).join(' - ');
  const line = [street, town].filter(Boolean).join(', ');
  return asArray ? line.split(', ') : line;
}

const CHECK_LETTERS = 'TRWAGMYFPDXBNJZSQVHLCKE';

/** Whether an identity document's number carries the right check letter, in upper case. */
export function validaNumeroDocumento(type: 'nif' | 'nie', document?: string | null): boolean {
  if (!document || document.length < 9) return false;
  if (!(type === 'nie' ? /^[XYZ]/ : /^[0-9]/).test(document)) return false;
  const number = document.replace(/^[XYZ]/, letter => String('XYZ'.indexOf(letter))).slice(0, 8);
  return /^[0-9]{8}$/.test(number) && document.at(-1) === CHECK_LETTERS[Number(number) % 23];
}
