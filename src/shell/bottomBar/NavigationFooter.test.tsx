/*
 * Drives the bottom bar and its sheets through roles and visible text. The first test covers
 * opening, switching and closing sheets, then the same bar while a menu loads. The second changes
 * brands with an open basket and keeps the deletion's promise in its own hands, so that it can
 * look at the store both before and after the promise settles.
 */
import { act, screen, userEvent } from '@testing-library/react-native';

import { ModalShoppingCart } from '@/Components/Organisms/Modal';
import { registerNeighbours } from '@/Components/neighbours';
import { navigate, SCREEN_NAMES } from '@/core/navigation';
import { useShoppingCart, useTAD } from '@/features/ordering';
import { openBasket } from '@/testing/basket';
import { renderScreen } from '@/testing/renderScreen';

import { NavigationFooter } from './NavigationFooter';

// Registered before anything renders, so that shared components can reach these feature hooks.
registerNeighbours({
  useShoppingCart: () => useShoppingCart('basketId', 'ispendingCart', 'errorUpdate'),
  useTAD,
});
jest.mock('@/platform/network', () => ({ isConnected: async () => true }));

const cover = jest.fn();
const tap = (role: 'tab' | 'button', name: string) =>
  userEvent.press(screen.getByRole(role, { name }));

it('opens one sheet at a time, and none over a menu that is still loading', async () => {
  const { route } = await renderScreen(<NavigationFooter velari={false} onCover={cover} />, {
    route: 'ABOUT',
  });
  await tap('tab', 'Código QR');
  expect(screen.getByText('Escanear código')).toBeOnTheScreen();
  // The QR sheet is still open here; a press on another tab must replace it without a separate
  // closing step.
  await tap('tab', 'Menú');
  expect(screen.queryByText('Escanear código')).toBeNull();
  await tap('button', 'Contáctanos');
  expect(route()?.name).toBe('CONTACT_US');
  // The row's text is gone because choosing it also closed the sheet.
  expect(screen.queryByText('Contáctanos')).toBeNull();
  screen.unmount();

  // Starts afresh with the menus marked as loading, so a press on a sheet's tab must leave the bar
  // as it is.
  const state = { menus: { loading: true } };
  const busy = await renderScreen(<NavigationFooter velari={false} onCover={cover} />, {
    route: 'ABOUT',
    state,
  });
  await tap('tab', 'Código QR');
  expect(screen.queryByText('Escanear código')).toBeNull();
  // Home leads on even so, because its navigation doesn't depend on the loading check.
  await tap('tab', 'Inicio');
  expect(busy.route()?.name).toBe('HOME');
});

describe('changing the brand with a basket', () => {
  // Puts the basket's dialog beside the bar, as the test has to press the confirmation in it.
  function Bar() {
    const { modalShoppingCart, isOpenModal, onCloseModal } = useShoppingCart(
      'modalShoppingCart',
      'isOpenModal',
    );
    return (
      <>
        <NavigationFooter velari={false} onCover={cover} />
        {modalShoppingCart && (
          <ModalShoppingCart {...{ modalShoppingCart, isOpenModal, onCloseModal }} />
        )}
      </>
    );
  }

  it.each(['goes', 'can’t be deleted'])('shows the new brand at once; the basket %s', async end => {
    // Placeholders until deleteBasket is called, which puts in the resolve and reject of its own
    // promise. The deletion thus stays pending until the test settles it.
    let settle = { resolve: () => undefined as void, reject: () => undefined as void };
    const deleteBasket = jest.fn(
      () => new Promise<void>((resolve, reject) => (settle = { resolve, reject })),
    );
    const { store, route } = await renderScreen(<Bar />, {
      state: openBasket('b1'),
      services: { baskets: { deleteBasket } },
    });
    await tap('tab', 'Marcas');
    await tap('button', 'Pellini');
    await tap('button', 'Si, descartar mi carrito');
    // The deletion is still pending at this point, so the theme has changed without waiting for
    // it.
    expect(store.getState().configuration.theme).toBe('Pellini');
    expect(route()?.name).toBe('RESTAURANTS');

    // Another change meanwhile asks nothing, and deletes nothing again.
    act(() => navigate(SCREEN_NAMES.GO_BACK));
    await tap('tab', 'Marcas');
    await tap('button', 'Dorrel Sandera');
    expect(store.getState().configuration.theme).toBe('Dorrels');
    expect(deleteBasket.mock.calls).toEqual([[expect.objectContaining({ brand: 'KR' }), 'b1']]);

    // Settled inside act, so that the updates that follow are done before the checks. A rejection
    // keeps basket b1 and brings up the error dialog, but the new theme stays in both cases.
    await act(async () => (end === 'goes' ? settle.resolve() : settle.reject()));
    expect(store.getState()).toMatchObject({
      configuration: { theme: 'Dorrels' },
      shoppingCart: { data: { basketId: end === 'goes' ? undefined : 'b1' } },
    });
    expect(!!screen.queryByText('Ha ocurrido un error')).toBe(end !== 'goes');
  });
});
