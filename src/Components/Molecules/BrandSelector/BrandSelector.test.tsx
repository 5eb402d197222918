/*
 * Checks what choosing a brand does to the selection, the basket and the navigation. The selector
 * reads its basket and order flow from registered neighbours, which each test replaces before
 * rendering and which are put back afterwards. The cases cover a change without a basket, a change
 * that needs a confirmation first, and choices that leave the basket alone.
 */
import { useNavigation } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { neighbours, registerNeighbours } from '@/Components/neighbours';
import { FlowType } from '@/core/ordering/flowType';
import { ThemeProvider, themeRecords } from '@/theme';

import { BrandSelector } from '.';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: jest.fn(),
}));

/**
 * Copied before any test registers its own, so that the originals can be restored and reused as a
 * base.
 */
const defaults = { ...neighbours };
/**
 * The parameters expected with the restaurants screen after a basket that is not for delivery.
 */
const TAKE_AWAY_SEARCH = { validatedPermissions: true, takesAway: true };
const navigate = jest.fn();
const onChange = jest.fn();
const onClose = jest.fn();
const deleteDataBasket = jest.fn();
const openModal = jest.fn();

type Basket = Partial<ReturnType<typeof defaults.useShoppingCart>>;

/** In front of Kiro, with what people look for and the basket that they have. */
function show(flowType: FlowType, basket?: Basket) {
  // Must come before render, because the component calls these hooks while it draws. Giving a
  // basket is what makes one pending; its fields come last and win over the defaults.
  registerNeighbours({
    useTAD: () => ({ flowType }),
    useShoppingCart: () => ({
      ...defaults.useShoppingCart(),
      ispendingCart: !!basket,
      deleteDataBasket,
      onOpenModalShoppingCart: openModal,
      ...basket,
    }),
  });
  render(
    <ThemeProvider theme={themeRecords.Kiro}>
      <BrandSelector initialValue="kiro" onChange={onChange} onClose={onClose} />
    </ThemeProvider>,
  );
}

/**
 * getByRole throws unless exactly one button matches, so this also proves that a single brand is
 * marked.
 */
const chosenBrand = () => screen.getByRole('button', { selected: true }).props.accessibilityLabel;
/**
 * Pads each call to a pair: a screen opened without parameters reads as its name and undefined.
 */
const opened = () => navigate.mock.calls.map(([screenName, params]) => [screenName, params]);

beforeEach(() => {
  // A reset also drops return values, so useNavigation must get its own again before every test.
  jest.resetAllMocks();
  jest.mocked(useNavigation).mockReturnValue({ navigate });
});
afterEach(() => registerNeighbours(defaults));

it.each([
  ['without an order', FlowType.EMPTY, []],
  ['while ordering', FlowType.TAKE_AWAY, [['HOME', undefined]]],
])('changes the brand at once %s', (_when, flowType, screens) => {
  show(flowType);
  fireEvent.press(screen.getByRole('button', { name: 'Pellini' }));
  expect(onChange).toHaveBeenCalledWith('pellini');
  expect(opened()).toEqual(screens);
  expect(chosenBrand()).toBe('Pellini');
});

// The service of the basket and that of the current flow differ in both rows, which shows that the
// basket's decides the next screen.
it.each([
  [FlowType.DELIVERY, FlowType.TAKE_AWAY, ['NEW_ADDRESS', undefined]],
  [FlowType.TAKE_AWAY, FlowType.EMPTY, ['RESTAURANTS', TAKE_AWAY_SEARCH]],
])('asks before a %s basket goes, and goes on in its service', (basketService, flowType, next) => {
  show(flowType, { basketId: 'basket-1', basketService, basketBrand: 'Kiro' });
  fireEvent.press(screen.getByRole('button', { name: 'Pellini' }));
  // The dialog is a mock, so the test plays the guest and calls the two answers itself, first the
  // refusal and then the consent.
  const [id, confirm, decline] = openModal.mock.calls[0];
  expect(id).toBe('CHANGE_BRAND');
  decline();
  expect(onClose).toHaveBeenCalled();
  expect(onChange).not.toHaveBeenCalled();
  expect(chosenBrand()).toBe('Kiro');

  // Confirming sets the component's state from outside an event, hence act.
  act(() => confirm());
  expect(deleteDataBasket.mock.calls).toEqual([['basket-1']]);
  expect(onChange).toHaveBeenCalledWith('pellini');
  expect(opened()).toEqual([next]);
});

it.each([
  ['stays with the brand', 'Kiro'],
  ['turns back to that of the basket', 'Pellini'],
])('asks nothing of whoever %s, and keeps the basket', (_what, name) => {
  // The theme is Kiro's and the basket Pellini's, so the two rows reach the two separate reasons
  // for keeping it.
  show(FlowType.TAKE_AWAY, { basketId: 'basket-1', basketBrand: 'Pellini' });
  fireEvent.press(screen.getByRole('button', { name }));
  expect(onChange).toHaveBeenCalledWith(name.toLowerCase());
  expect([openModal, deleteDataBasket, navigate].flatMap(({ mock }) => mock.calls)).toEqual([]);
});
