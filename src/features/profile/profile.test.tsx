/*
 * Renders the profile screens with replaced services and checks what the member sees together with
 * what is sent and stored. Most of the cases are about things going wrong: unusable captions,
 * failed requests, or a record changed elsewhere in the meantime. A typical test renders a screen
 * with a member, edits and presses by visible label, and then looks at the mock's calls or at the
 * store. The last one does without a screen and reads the photo storage directly.
 */
import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';

import { loadString, saveString } from '@/core/storage';
import { type MemberRecord, profilePhoto } from '@/features/account';
import { publishRemoteValues } from '@/testing/remoteValues';
import { renderScreen } from '@/testing/renderScreen';

import * as screens from './screens';

/**
 * Its contact data satisfy the contact rules, so a single valid edit is enough to make saving
 * possible. Tests that need another record spread this one.
 */
const ana: MemberRecord = {
  numeroSocio: 1001,
  email: 'ana@example.com',
  nombre: 'Ana',
  apellido1: 'López',
  movil: '611111111',
  direccion: 'Mayor',
  codigoPostal: '28013',
};
/**
 * Has to be awaited. `getByRole` throws unless exactly one button has the name, so each press also
 * checks that the button is there.
 */
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));
/**
 * A function, so that the rejected promise comes into being only when a service is called; one
 * made here in advance would be an unhandled rejection.
 */
const down = () => Promise.reject(new Error('down'));

afterEach(() => jest.restoreAllMocks());

// Goes through the exports of `screens`, so a newly exported screen is covered without a change
// here. In return, each export has to be a component that renders without props.
describe.each(Object.entries(screens))('%s', (_, Screen) => {
  it.each([
    ['not there yet', undefined],
    ['unreadable', '{"myAccountTitle": '],
    ['of other kinds', { myAccount: 'text', personalInformation: { alertInfo: 3 } }],
  ])('shows with captions that are %s', async (_how, profile) => {
    // Published before rendering, so that the screen meets the bad captions from its first render.
    // The second case is JSON that breaks off, the third has values of the wrong type.
    publishRemoteValues({ profile });
    await renderScreen(<Screen />, { member: { numeroSocio: 1001, email: '' } });
    expect(screen.getAllByRole('button').length).toBeGreaterThan(0);
  });
});

it('tells of a saved change once, and shows it, though it can’t be read back', async () => {
  // The first save fails and later ones succeed, while `findMember` fails each time. The success
  // expected below therefore can't depend on reading the record back.
  const editMember = jest.fn().mockRejectedValueOnce(new Error('down')).mockResolvedValue({});
  const { store } = await renderScreen(<screens.ModifyContactInformation />, {
    member: ana,
    services: { members: { editMember, findMember: down } },
  });
  // The blank at the end is deliberate: it must still be in the field after the failure, but be
  // gone from the store after the save.
  fireEvent.changeText(screen.getByLabelText('Dirección'), 'Gran Vía 2 ');
  await press('Guardar');
  expect(await screen.findByText('Ha ocurrido un error')).toBeOnTheScreen();
  await press('Entendido');
  expect(screen.getByLabelText('Dirección')).toHaveDisplayValue('Gran Vía 2 ');

  await press('Guardar');
  expect(await screen.findByText('Has cambiado tus datos')).toBeOnTheScreen();
  expect(screen.queryByText('Ha ocurrido un error')).toBeNull();
  // Index 1 is the second attempt. The number and the phone weren't edited, so finding them here
  // shows that more than the changed field is sent.
  expect(editMember.mock.calls[1]?.[0]).toMatchObject({ numeroSocio: 1001, movil: '611111111' });
  // The address is held in two places of the user state, and both have to follow the change.
  expect(store.getState().user).toMatchObject({
    error: null,
    flatProfile: { nombre: 'Ana', direccion: 'Gran Vía 2' },
    contact: { direccion: 'Gran Vía 2' },
  });
});

it('leaves what another phone has changed meanwhile as it is', async () => {
  const editMember = jest.fn().mockResolvedValue({});
  // The record as the other phone left it: name and address differ from those the screen was
  // opened with.
  const findMember = async () => ({ ...ana, nombre: 'Ana María', direccion: 'Gran Vía 99' });
  await renderScreen(<screens.ModifyContactInformation />, {
    member: ana,
    services: { members: { editMember, findMember } },
  });
  fireEvent.changeText(screen.getByLabelText('Número de teléfono'), '622222222');
  await press('Guardar');
  expect(await screen.findByText('Has cambiado tus datos')).toBeOnTheScreen();
  // Only the phone comes from this edit. The other two values exist nowhere but in `findMember`'s
  // answer, so the change has to be laid over a record read anew.
  const written = { nombre: 'Ana María', direccion: 'Gran Vía 99', movil: '622222222' };
  expect(editMember).toHaveBeenCalledWith(expect.objectContaining(written));
});

it('tells which stored datum keeps a change from being saved', async () => {
  // The check letter is wrong: for 12345678 it would be Z.
  const wrong = { ...ana, tipoDocumento: 'NIF', numeroDocumento: '12345678A' };
  await renderScreen(<screens.ModifyPersonalInfomation />, { member: wrong });
  // An error in stored data stays hidden at first. Editing the name brings up the one beside the
  // number, which explains why the button is disabled.
  expect(screen.queryByText('Indica un número válido')).toBeNull();
  fireEvent.changeText(screen.getByLabelText('Nombre'), 'Eva');
  expect(screen.getByText('Indica un número válido')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Guardar' })).toBeDisabled();
});

it('keeps the chosen consents while they can’t be saved', async () => {
  const optIn = {
    optInVelari: false,
    brands: [{ brandId: '10', brandName: 'Kiro', brandOptin: false }],
  };
  // Only the first read succeeds, so the consents found in the store at the end come from the save
  // and not from another read.
  const findOptIn = jest.fn().mockResolvedValueOnce(optIn).mockImplementation(down);
  const updateOptIn = jest.fn().mockRejectedValueOnce(new Error('down')).mockResolvedValue({});
  const { store } = await renderScreen(<screens.Communications />, {
    member: ana,
    services: { members: { findOptIn, updateOptIn } },
  });
  await userEvent.press(await screen.findByRole('checkbox', { name: 'Kiro' }));
  // Ticking a brand has ticked the club too, though it was off in the loaded data.
  expect(screen.getByRole('checkbox', { name: 'Velari' })).toBeChecked();
  await press('Guardar');
  await screen.findByText('Ha ocurrido un error');
  await press('Entendido');
  expect(screen.getByRole('checkbox', { name: 'Kiro' })).toBeChecked();

  await press('Guardar');
  expect(await screen.findByText('Has cambiado tus preferencias')).toBeOnTheScreen();
  expect(screen.queryByText('Ha ocurrido un error')).toBeNull();
  // The club travels twice, as `optInVelari` and as a brand with the id "club". `toEqual` also
  // makes sure that the brands go without their names.
  expect(updateOptIn.mock.calls[1]?.[0]).toEqual({
    memberNumber: '1001',
    brands: [
      { brandId: '10', brandOptin: true },
      { brandId: 'club', brandOptin: true },
    ],
    optInVelari: true,
  });
  // `toMatchObject` compares the length of arrays, so the stored list must hold the one brand,
  // with its name and without the "club" entry that was sent.
  expect(store.getState().user.optIn).toMatchObject({
    optInVelari: true,
    brands: [{ brandName: 'Kiro', brandOptin: true }],
  });
});

it('asks nothing for a card that can’t be named, and says so', async () => {
  const cards = [{ cardNumber: 'XXXX1111', cardBrand: 'VISA', idUser: '1' }];
  const editPaymentMethods = jest.fn();
  await renderScreen(<screens.MyPaymentMethods />, {
    member: ana,
    services: { savedCards: { findPaymentMethods: async () => cards, editPaymentMethods } },
  });
  // The button's name carries the last four characters of the masked card number.
  await userEvent.press(await screen.findByRole('button', { name: 'Eliminar VISA **** 1111' }));
  await press('Sí, quitar');
  expect(await screen.findByText('Ha ocurrido un error')).toBeOnTheScreen();
  // The error dialog alone would not prove this, as it could also follow a request that was sent
  // and failed.
  expect(editPaymentMethods).not.toHaveBeenCalled();
});

it('shows a photo to its member alone', async () => {
  // Stored under a key that names no member.
  await saveString('PROFILE_IMAGE', 'file:///photo');
  // The first member to ask gets the photo. The second call shows that it stays with that member,
  // and the next that another one doesn't get it.
  expect(await profilePhoto.of(1001)).toBe('file:///photo');
  expect(await profilePhoto.of(1001)).toBe('file:///photo');
  expect(await profilePhoto.of(1002)).toBeUndefined();
  // Polled, because the old key may be cleared only after `of` has answered.
  await waitFor(async () => expect(await loadString('PROFILE_IMAGE')).toBeNull());
  expect(await loadString('PARTNER_ID')).toBeNull();
});
