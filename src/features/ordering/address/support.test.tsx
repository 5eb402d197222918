/*
 * Renders the support screen with a restaurant service that fails once and then answers, and
 * follows it from the disabled call button through the retry to the dialled number and the contact
 * screen.
 */
import { screen, userEvent } from '@testing-library/react-native';

import { openLink } from '@/platform/links';
import { renderScreen } from '@/testing/renderScreen';

import { DeliverySupport } from './DeliverySupport';

// Opening the link is refused here, so the later check shows that the button stays usable after a
// failed call.
jest.mock('@/platform/links', () => ({ openLink: jest.fn().mockRejectedValue('no dialler') }));

it('calls the restaurant of the order, once its phone is known', async () => {
  const getRestaurantById = jest
    .fn()
    .mockRejectedValueOnce(new Error('down'))
    .mockResolvedValue({ telefono: '910 000 001' });
  const { route } = await renderScreen(<DeliverySupport />, {
    route: 'DELIVERY_SUPPORT',
    params: { idStore: '1001' },
    services: { restaurants: { getRestaurantById } },
  });
  // Looks the button up anew at each use, so every check sees its present state.
  const call = () => screen.getByRole('button', { name: 'Llamar al restaurante' });
  expect(call()).toBeDisabled();
  await userEvent.press(screen.getByText('Volver a intentar'));
  await userEvent.press(call());
  expect(openLink).toHaveBeenCalledWith('tel:910 000 001');
  expect(call()).toBeEnabled();
  await userEvent.press(screen.getByText('Contactar Servicio al cliente'));
  expect(route()?.name).toBe('CONTACT_US');
});
