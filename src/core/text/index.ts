export {
  addressFormat,
  formatPhoneNumber,
  formatPhoneNumberMask,
  isAllowedNameInput,
  isEmail,
  NAME_CHARACTERS,
  NAME_FIELD_MAX_LENGTH,
  ownDigits,
  phoneRegExp,
  postalCodeRegExp,
  SPAIN_CODE,
  SURNAMES_MAX_LENGTH,
  validaNumeroDocumento,
} from './contact';
export {
  addGaps,
  formatTextWithGaps,
  getOnlyValidNameValues,
  removeANumberOfSpaces,
} from './masks';
export { decodeReferences } from './references';
export { wordsOf } from './search';
export {
  capitalizeFirstLetter,
  checkPeople,
  getFormattedLeadingNumber,
  getOnlyNumbers,
  MONTHS,
  monthToSpanishName,
  splitSurnames,
  tryParseInt,
} from './strings';

/**
 * Spanish for "no internet connection". Importers share this one wording, so a change here reaches
 * each of them, and code that compares a message with this constant keeps working only while both
 * sides take it from here.
 */
export const NO_CONNECTION = 'Sin conexión a internet';
/** First characters of every payment order's id. */
export const ORDER_ID_PREFIX = 'Vl22-';
