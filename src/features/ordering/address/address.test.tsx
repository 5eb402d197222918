/*
 * Renders the address screens against a prepared store and fake services, then checks what people
 * see, which route they reach and what the store holds. The first group covers the search and its
 * confirmation, the last one the form, from submitting to the menu or the dialog. Two tests
 * between them cover the stack of routes and the member's home. Answers that matter for their
 * order are resolved by hand, and opening hours are judged by a fixed clock.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';

import { clock } from '@/core/clock';
import { navigationRef } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { GeocodingService } from '@/features/restaurants';
import { openBasket } from '@/testing/basket';
import { renderScreen, signIn } from '@/testing/renderScreen';

import { setAddress } from '../store/slice';
import { DeliveryAdress } from './DeliveryAdress';
import { MyAddress } from './MyAddress';
import { NewAddress } from './NewAddress';

// Reports a connection at all times, so the outcome doesn't depend on the machine that runs the
// tests.
jest.mock('@/platform/network', () => ({ isConnected: async () => true }));

/**
 * Carries a postal code, so the form starts with '28013' filled in and lacks only the detail.
 */
const addressCalled = (formatted_address: string) => ({
  formatted_address,
  address_components: [{ types: ['postal_code'], long_name: '28013', short_name: '28013' }],
  geometry: { lat: 40.4, lng: -3.7 },
});
const [sol, luna] = [addressCalled('Sol, 1'), addressCalled('Luna, 8')];
const ana = { numeroSocio: 1, email: 'ana@example.com' };

describe('the search for an address', () => {
  const suggestionOf = (text: string) => ({ place_id: text, description: text });
  const field = () => screen.getByPlaceholderText('Indica una nueva dirección');
  const confirm = () => screen.getByRole('button', { name: 'Confirmar dirección' });

  it('goes by the last letters only, and offers another try when the place doesn’t come', async () => {
    // Keeps the resolver of each pending search under its text, so the test can answer them in
    // whichever order it likes.
    const answers: Record<string, (list: object[]) => void> = {};
    const suggestions = jest.fn(
      (text: string) => new Promise<never>(resolve => (answers[text] = resolve as never)),
    );
    // Fails once and then succeeds, which is what the retry below needs.
    const address = jest.fn().mockRejectedValueOnce(new Error('down')).mockResolvedValue(luna);
    const { store, route } = await renderScreen(<NewAddress />, {
      state: { deliveryTakeaway: { possibleAddress: sol } },
      services: { places: { suggestions, address } },
    });
    expect(field().props.value).toBe('Sol, 1');
    expect(confirm()).toBeEnabled();

    fireEvent.changeText(field(), 'Lun');
    // The text no longer matches the place found before, so there is nothing to confirm.
    expect(confirm()).toBeDisabled();
    await waitFor(() => expect(suggestions).toHaveBeenCalledTimes(1));
    fireEvent.changeText(field(), 'Luna');
    await waitFor(() => expect(suggestions).toHaveBeenCalledTimes(2));
    // The later search is answered first. The answer for 'Lun' arrives after it and must not
    // replace the newer list.
    await act(async () => answers.Luna?.([suggestionOf('Luna, 8')]));
    await act(async () => answers.Lun?.([suggestionOf('Lunes, 1')]));
    expect(screen.queryByText('Lunes, 1')).toBeNull();

    await userEvent.press(screen.getByText('Luna, 8'));
    // A chosen suggestion is not a place yet: its details have just failed to load. The retry gets
    // 'Luna, 8', and confirming works again.
    expect(confirm()).toBeDisabled();
    await userEvent.press(await screen.findByText('Volver a intentar'));
    await userEvent.press(confirm());
    expect(store.getState().deliveryTakeaway).toMatchObject({
      address: luna,
      possibleAddress: undefined,
    });
    expect(route()?.name).toBe('MY_ADDRESS');
  });

  it('asks before a basket is lost for another address', async () => {
    const deleteBasket = jest.fn(async () => undefined);
    const { store, route } = await renderScreen(<NewAddress />, {
      state: {
        deliveryTakeaway: { address: luna, possibleAddress: sol },
        ...openBasket('b1', { shop: { flowType: FlowType.DELIVERY, address: luna } }),
      },
      services: { baskets: { deleteBasket } },
    });
    await userEvent.press(confirm());
    // Pressing confirm has only raised the question so far. The address is still the old one, and
    // the callback stands for saying yes.
    const { modal } = store.getState().shoppingCart;
    expect(modal?.title).toBe('Cambiar dirección de entrega');
    expect(store.getState().deliveryTakeaway.address).toBe(luna);
    await act(async () => modal?.callback?.());
    await waitFor(() => expect(route()?.name).toBe('MY_ADDRESS'));
    // Agreeing deletes the old basket once, and the new address is in the store by then.
    expect(deleteBasket).toHaveBeenCalledTimes(1);
    expect(store.getState().deliveryTakeaway.address).toBe(sol);
  });
});

it('gives each new address a form of its own, also where that of a basket is open underneath', async () => {
  await renderScreen(<NewAddress />, {
    route: 'NEW_ADDRESS',
    state: { deliveryTakeaway: { possibleAddress: sol } },
  });
  // Puts the form of a basket's address under the search. Navigating to a route of the same name
  // could reuse that page, so the test expects a third route on top and the first two unchanged.
  const routes = [{ name: 'MY_ADDRESS', params: { isOfBasket: true } }, { name: 'NEW_ADDRESS' }];
  act(() => navigationRef.resetRoot({ index: 1, routes }));
  await userEvent.press(screen.getByRole('button', { name: 'Confirmar dirección' }));
  expect(navigationRef.getRootState()?.routes).toMatchObject([
    ...routes,
    { name: 'MY_ADDRESS', params: { isNewAddress: true } },
  ]);
});

it('offers the home that the member has by now, not an old street with the new door', async () => {
  // The geocoder's results hold their coordinates under `geometry.location`, one level deeper than
  // the addresses in the store, so the geometry is replaced.
  const found = (formatted_address: string, lat: number) => ({
    ...addressCalled(formatted_address),
    geometry: { location: { lat, lng: -3.7 } },
  });
  const asked = jest.spyOn(GeocodingService, 'get').mockResolvedValue([found('Luna, 8', 40.5)]);
  const atSol = { ...ana, direccion: 'Sol, 1', codigoPostal: '28013', apendice: '7 B' };
  const { store } = await renderScreen(<DeliveryAdress />, {
    member: atSol,
    state: { deliveryTakeaway: { homeAddress: sol } },
  });
  expect(screen.getByText('Sol, 1')).toBeOnTheScreen();
  // The stored home matches the street in the profile, so there is no need to look it up.
  expect(asked).not.toHaveBeenCalled();
  // Changes the street and the door together while the screen is open. The old street must go at
  // once, as '1 A' belongs to the new one.
  act(() => signIn(store, { ...atSol, direccion: 'Luna, 8', apendice: '1 A' }));
  expect(screen.queryByText('Sol, 1')).toBeNull();
  expect(await screen.findByText('Luna, 8')).toBeOnTheScreen();
  expect(screen.getByText('1 A')).toBeOnTheScreen();
  // The query is the street and the postal code of the profile, joined by a space.
  expect(asked).toHaveBeenCalledWith('Luna, 8 28013');
});

describe('the form of an address', () => {
  const noon = '2030-05-01T12:00:00Z';
  // Opening hours are compared with the clock, so it is set before each test: 12:00 to 16:00
  // counts as open, 20:00 to 23:00 as closed.
  beforeEach(() => clock.setForTests(noon));

  // Gives all seven days the same hours, so the weekday of the fixed date doesn't matter.
  const restaurant = (horaInicio: string, horaFin: string) => ({
    centroCostosSap: '1001',
    horarioSf: ['L', 'M', 'X', 'J', 'V', 'S', 'D'].map(diaSemana => ({
      tipoDia: '4',
      diaSemana,
      horaInicio,
      horaFin,
    })),
  });
  const open = restaurant('12:00', '16:00');
  // Fills in and submits the form with `found` as the restaurants that deliver there. With a
  // member it also turns on the switch, which is shown only to those logged in. Saving to the
  // profile fails for everyone, which matters only when that switch is on.
  const submit = async (found: object[], member?: typeof ana) => {
    const getRestaurants = jest.fn(async () => ({ data: found, total: found.length }));
    const getMenuByStoreId = jest.fn(async () => ({ items: {} }));
    const editMember = jest.fn().mockRejectedValue(new Error('down'));
    const shown = await renderScreen(<MyAddress />, {
      route: 'MY_ADDRESS',
      params: { isNewAddress: true },
      member,
      state: { deliveryTakeaway: { address: luna } },
      services: {
        restaurants: { getRestaurants },
        storeMenus: { getMenuByStoreId },
        members: { editMember },
      },
    });
    await userEvent.type(screen.getByLabelText('Detalle'), '1 A');
    if (member) fireEvent(screen.getByRole('switch'), 'valueChange', true);
    await userEvent.press(screen.getByRole('button', { name: 'Continuar' }));
    return { ...shown, editMember, getMenuByStoreId };
  };

  it.each([
    ['nobody delivers there', [], 'Hay un problema con tu ubicación'],
    ['the restaurant is closed', [restaurant('20:00', '23:00')], 'Hay un problema con tu pedido'],
  ])('says that %s, and leads home', async (_, found, title) => {
    const { route } = await submit(found);
    expect(await screen.findByText(title)).toBeOnTheScreen();
    await userEvent.press(screen.getByRole('button', { name: 'Entendido' }));
    expect(route()?.name).toBe('HOME');
  });

  // The limit is 90 characters, so 91 is the shortest text that is too long. The message must
  // appear without any touch, since the street can't be edited here.
  it('says why nobody can go on with an address that is too long', async () => {
    await renderScreen(<MyAddress />, {
      state: { deliveryTakeaway: { address: addressCalled('x'.repeat(91)) } },
    });
    expect(screen.getByText('Indica una dirección válida')).toBeOnTheScreen();
  });

  it('keeps the address that it was opened for, whatever people look at meanwhile', async () => {
    const getRestaurants = jest.fn(async () => ({ data: [], total: 0 }));
    const { store } = await renderScreen(<MyAddress />, {
      route: 'MY_ADDRESS',
      params: { isNewAddress: true },
      state: { deliveryTakeaway: { address: luna } },
      services: { restaurants: { getRestaurants } },
    });
    await userEvent.type(screen.getByLabelText('Detalle'), '1 A');
    // Changes the chosen address under the open form. Submitting must still complete 'Luna, 8' and
    // put it back in the store, not add the door to 'Sol, 1'.
    act(() => void store.dispatch(setAddress(sol)));
    await userEvent.press(screen.getByRole('button', { name: 'Continuar' }));
    const shown = { formatted_address: 'Luna, 8', detail: '1 A' };
    expect(store.getState().deliveryTakeaway.address).toMatchObject(shown);
  });

  it('opens the menu even when the profile can’t take the address', async () => {
    const { store, route, editMember, getMenuByStoreId } = await submit([open], ana);
    await waitFor(() => expect(route()?.name).toBe('ORDER_SCREEN'));
    const saved = { direccion: 'Luna, 8', apendice: '1 A', codigoPostal: '28013' };
    expect(editMember).toHaveBeenCalledWith(expect.objectContaining(saved));
    expect(getMenuByStoreId).toHaveBeenCalledWith('1001', FlowType.DELIVERY, expect.anything());
    // The failure shows up as a dialog over the menu, while the error in the user's state has been
    // cleared. The address keeps its detail although the profile didn't take it.
    expect(store.getState()).toMatchObject({
      deliveryTakeaway: { menuAddress: { detail: '1 A' }, restaurantGU: open },
      shoppingCart: { modal: { title: 'Ha ocurrido un error' } },
      user: { error: null },
    });
  });
});
