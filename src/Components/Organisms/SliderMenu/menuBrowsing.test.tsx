/*
 * Tests what the category pills and the menu strip do to the menu's filters and to the navigation.
 * The components get a fake menu hook and a fake navigation, whose functions only log to one
 * shared mock. With a single log, the tests can compare the order of calls across both fakes.
 */
import { NavigationContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ContextType, type ReactNode } from 'react';
import { Provider } from 'react-redux';

import { PillsMenu } from '@/Components/Molecules/PillsMenu';
import { neighbours, registerNeighbours } from '@/Components/neighbours';
import { createStore } from '@/core/store';

import { SliderMenu } from '.';

const steps = jest.fn();
/**
 * Makes a function that logs its name and argument: step('set category') called with 'a' records
 * ['set category', 'a'].
 */
const step = (name: string) => (detail?: unknown) => steps(name, detail);

/**
 * Category b is already selected, which makes a press on its pill a deselection. One product has a
 * price and the other a price of zero.
 */
const menu: ReturnType<typeof neighbours.useMenuFiltersNew> = {
  isLoading: false,
  hasError: false,
  selectedCategoryId: 'b',
  categories: () => [
    { id: 'a', name: 'Entrantes' },
    { id: 'b', name: 'Postres' },
  ],
  localData: [
    { IdProducto: 7, PrecioVigente: '12.90', DesProducto: { es: ' Tarta ' } },
    { IdProducto: 8, PrecioVigente: '0.00', DesProducto: { es: 'Pan' } },
  ],
  clearFilterByQuery: step('clear text'),
  clearCategoryId: step('clear category'),
  setCategoryId: step('set category'),
};

/**
 * Taken before a test replaces the hook, so that the real one can be put back after each test.
 */
const { useMenuFiltersNew } = neighbours;
afterEach(() => registerNeighbours({ useMenuFiltersNew }));

/**
 * Empties the log and renders the element with the fakes; held overrides single fields of the menu
 * for one test.
 */
const draw = (element: ReactNode, held: Partial<typeof menu> = {}) => {
  steps.mockReset();
  registerNeighbours({ useMenuFiltersNew: () => ({ ...menu, ...held }) });
  const navigation = { navigate: (...to: unknown[]) => steps('go', to) };
  const store = createStore();
  return render(
    <Provider store={store}>
      <NavigationContext.Provider
        value={navigation as unknown as ContextType<typeof NavigationContext>}
      >
        {element}
      </NavigationContext.Provider>
    </Provider>,
  );
};

// Entrantes is not selected, so its pill sets category a; Postres is, so its pill clears the
// category instead.
it.each([
  ['Entrantes', ['set category', 'a']],
  ['Postres', ['clear category', undefined]],
])('the pill %s clears the text before it changes the category', (name, change) => {
  draw(<PillsMenu handleReset={() => steps('reset', undefined)} />);
  fireEvent.press(screen.getByText(name));
  expect(steps.mock.calls).toEqual([['clear text', undefined], ['reset', undefined], change]);
});

it('opens a product, or the whole menu', () => {
  draw(<SliderMenu />);
  // The price of '0.00' is left out of the label, which leaves the name alone.
  expect(screen.getByRole('button', { name: 'Pan' })).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Tarta, 12,90 €' }));
  expect(steps.mock.calls).toEqual([['go', ['MENU', { productDetail: menu.localData[0] }]]]);

  // The same strip stays on screen; only the log is emptied, so the next comparison sees just the
  // tile's calls.
  steps.mockReset();
  fireEvent.press(screen.getByRole('button', { name: 'Ver todos' }));
  expect(steps.mock.calls).toEqual([
    ['clear text', undefined],
    ['clear category', undefined],
    ['go', ['MENU']],
  ]);
});

it.each([
  ['empty', { localData: [] }],
  ['failed', { hasError: true }],
])('offers nothing of a menu that is %s', (_how, held) => {
  draw(<SliderMenu />, held);
  // Covers the closing tile as well as the cards, since both are buttons.
  expect(screen.queryByRole('button')).toBeNull();
});
