import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';

import { showAlert } from '@/platform/alert';
import { renderScreen } from '@/testing/renderScreen';

import { getCardNumberLabel } from './numberLabel';
import { PaymentMethods } from './PaymentMethods';
import { shownCards } from './shownCards';
import type { PaymentMethod } from './types';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

/**
 * The token doubles as the user id, so one letter is enough to tell the cards apart.
 */
const card = (tokenUser: string, cardNumber = 'XXXX1111'): PaymentMethod => ({
  tokenUser,
  idUser: tokenUser,
  cardNumber,
  cardBrand: 'VISA',
});
const saved = [card('a'), card('b', 'XXXX2222'), card('c')];

it.each([
  ['XXXXXXXXXXXX1111', '**** 1111'],
  ['123', '**** 123'],
  [undefined, ''],
])('writes the number %s as "%s"', (number, label) => {
  expect(getCardNumberLabel(number)).toBe(label);
});

it.each<[string, Parameters<typeof shownCards>[0], string]>([
  ['the first while none is chosen', { saved, showMore: false }, 'a'],
  ['the chosen one', { saved, selected: saved[1], showMore: false }, 'b'],
  ['all', { saved, entered: card('new'), showMore: true }, 'new a b c'],
  ['a saved one once', { saved, entered: card('b'), showMore: true }, 'a b c'],
  ['a guest’s own', { entered: card('new'), showMore: false }, 'new'],
  ['none', { showMore: false }, ''],
])('shows %s', (_, cards, shown) => {
  // Joining the tokens checks their order as well as their presence; no cards give an empty text.
  expect(
    shownCards(cards)
      .map(({ tokenUser }) => tokenUser)
      .join(' '),
  ).toBe(shown);
});

it('reads the cards again once one has been deleted, and says when it was not', async () => {
  const calls: string[] = [];
  const savedCards = {
    findPaymentMethods: async () => {
      calls.push('list');
      return saved;
    },
    editPaymentMethods: async ({ tokenUser }: PaymentMethod) => {
      // The wait makes the order of calls tell something: a list read without waiting for the
      // deletion would be noted before "delete b".
      await new Promise(resolve => setTimeout(resolve, 50));
      calls.push(`delete ${tokenUser}`);
      return { message: 'KO' };
    },
  };
  await renderScreen(<PaymentMethods bsSaveCardRef={createRef()} />, {
    member: { numeroSocio: 1001, email: 'ana@example.com' },
    services: { savedCards },
  });
  // Bins show only in the unfolded list, so the arrow has to be pressed first.
  await userEvent.press(screen.getByRole('button', { name: 'Ver más opciones de pago' }));
  await userEvent.press(screen.getByRole('button', { name: 'Eliminar VISA **** 2222' }));
  await userEvent.press(screen.getByRole('button', { name: 'Si' }));
  await waitFor(() => expect(showAlert).toHaveBeenCalled());
  // One read on mounting, then the deletion, then another read, although the deletion was answered
  // with "KO".
  expect(calls).toEqual(['list', 'delete b', 'list']);
});

it('offers another try when the saved cards don’t come', async () => {
  // Fails once and succeeds from then on, so the cards can only come from the second try.
  const findPaymentMethods = jest
    .fn()
    .mockRejectedValueOnce(new Error('down'))
    .mockResolvedValue(saved);
  await renderScreen(<PaymentMethods bsSaveCardRef={createRef()} />, {
    member: { numeroSocio: 1001, email: 'ana@example.com' },
    services: { savedCards: { findPaymentMethods } },
  });
  await userEvent.press(await screen.findByText('Volver a intentar'));
  expect(await screen.findByText('**** 1111')).toBeOnTheScreen();
  expect(screen.queryByText('No hemos podido cargar tus tarjetas.')).toBeNull();
});
