/*
 * Checks the pure functions between the register's records and the app: the request builders, the
 * mappers for contact and loyalty data, and the sorting of level ranks. Each case passes plain
 * objects and compares the result, with no service or store involved. The edition and the app id
 * come from the global `VELARI_CONFIG`, which the registration cases replace.
 */
import { mapContact, mapLoyalty, type MemberRecord } from './memberRecord';
import {
  confirmedData,
  contactEdit,
  optInUpdate,
  registrationRequest,
  unificationRequest,
} from './requests';
import { levelRanksOf } from './selectors';

/**
 * The smallest record the type allows, so any other field in a result comes from a default or from
 * the case itself.
 */
const ana: MemberRecord = { numeroSocio: 1001, email: 'ana@example.com' };
const edition = globalThis.VELARI_CONFIG?.APP_ORIGEN;
// Puts back the edition only. The `ID_APP` set by a registration case stays, which is why the
// unification case reads its expected id from the global configuration.
afterEach(() => {
  globalThis.VELARI_CONFIG = { ...globalThis.VELARI_CONFIG, APP_ORIGEN: edition };
});

it.each([
  ['kiro', '10'],
  ['dorrels', '66'],
])('registers a new member in the %s edition', (APP_ORIGEN, marcaPreferida) => {
  globalThis.VELARI_CONFIG = { ...globalThis.VELARI_CONFIG, APP_ORIGEN, ID_APP: '7' };
  // There is no `lastname` here, so the second surname has to come out as ''.
  const form = {
    name: 'Eva',
    surname: 'Sanz',
    phone: '600111222',
    birthdate: '09/02/1990',
    zipcode: '28001',
    password: 'Secret1!',
  };
  // Comparing JSON text also checks the order of the fields, and a field that is undefined would
  // be missing from it.
  expect(JSON.stringify(registrationRequest('eva@example.com', form, 'phone-1'))).toBe(
    JSON.stringify({
      email: 'eva@example.com',
      nombre: 'Eva',
      apellido1: 'Sanz',
      apellido2: '',
      telefono: '600111222',
      movil: '600111222',
      idMovil: 'phone-1',
      idApp: '7',
      codigoPostal: '28001',
      marcaPreferida,
      fechaNacimiento: '1990-02-09',
      pais: 'ES',
      canalAlta: 'APP',
      BBLLVelari: true,
    }),
  );
});

it('moves a former member over with what was confirmed and what the register had', () => {
  const confirmed = confirmedData({
    nombre: 'Ana',
    apellidos: 'Ruiz de la Torre',
    movil: '600111222',
    fechaNacimiento: '1990-02-09',
    codigoPostal: '28001',
  });
  // The name differs from the confirmed one on purpose: 'Ana' has to win over 'Anita', while
  // points and dates come from this record.
  const record = {
    ...ana,
    nombre: 'Anita',
    saldoPuntos: 120,
    fechaUltimaVisita: '2024-01-02',
    fechaAlta: '2020-05-06',
  };
  expect(JSON.stringify(unificationRequest(confirmed, record, 'phone-1'))).toBe(
    JSON.stringify({
      BBLLVelari: true,
      nombre: 'Ana',
      apellido1: 'Ruiz',
      apellido2: 'de la Torre',
      movil: '600111222',
      fechaNacimiento: '1990-02-09',
      codigoPostal: '28001',
      marcaPreferida: '10',
      tipoDocumento: '',
      numeroDocumento: '',
      sexo: '',
      email: 'ana@example.com',
      telefono: '',
      direccion: '',
      tipoVia: '',
      numeroVia: '',
      apendice: '',
      poblacion: '',
      pais: '',
      fechaResetTierLevel: '',
      saldoPuntos: 120,
      saldoProximoaVencer: 0,
      fechaResetPuntos: '',
      totalPuntosVencidos: 0,
      ahorroTotalPromociones: 0,
      FechaUltimaVisita: '2024-01-02',
      tierLevel: '',
      hijos: [],
      idMovil: 'phone-1',
      idApp: globalThis.VELARI_CONFIG?.ID_APP,
      fechaAlta: '2020-05-06',
    }),
  );
});

it('keeps the mobile number when only the address is edited', () => {
  // The form has no `movil`, so `contactEdit` has to take it from the record.
  const edit = contactEdit({ direccion: 'Sol 1' }, { ...ana, movil: '600111222' });
  expect(edit).toMatchObject({ numeroSocio: 1001, movil: '600111222', direccion: 'Sol 1' });
});

it('sends the consents of the brands in the order of their ids, and the club last', () => {
  // Keys that look like whole numbers are listed in ascending order before other keys, so '10'
  // comes before '66' although it was written last.
  const update = optInUpdate({ club: false, '66': true, '10': false }, 1001);
  expect(update.brands.map(({ brandId }) => brandId)).toEqual(['10', '66', 'club']);
  expect(update).toMatchObject({ memberNumber: '1001', optInVelari: false });
});

it.each([
  [{ telefono: '600111222', movil: '' }, '600111222'],
  [{ telefono: '911222333', movil: '600111222' }, '600111222'],
  [{}, ''],
])('takes the phone number of %j', (numbers, phoneNumber) => {
  expect(mapContact({ ...ana, ...numbers })).toMatchObject({ phoneNumber, areaCode: '+34' });
});

it('leaves a missing review date missing, and no other text', () => {
  // `mapLoyalty` passes `fechaResetTierLevel` through as it is, while a missing `fechaResetPuntos`
  // becomes ''.
  expect(mapLoyalty(ana)).toMatchObject({ fechaResetTierLevel: undefined, fechaResetPuntos: '' });
});

it.each([
  [
    [2001, 0, 801],
    [0, 801, 2001],
  ],
  [
    [undefined, -5, 3],
    [0, 3],
  ],
  [undefined, []],
])('sorts the levels that start at %j', (starts, ranks) => {
  // The order must be numeric, since as text '2001' would come before '801'. Missing and negative
  // starts must leave neither a negative rank nor a second 0, and no list at all gives an empty
  // one.
  expect(levelRanksOf(starts?.map(rangoInferior => ({ rangoInferior })))).toEqual(ranks);
});
