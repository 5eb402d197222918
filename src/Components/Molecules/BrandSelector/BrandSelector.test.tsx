import { useNavigation } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { neighbours, registerNeighbours } from '@/Components/neighbours';
import { FlowType } from '@/core/ordering/flowType';

import { BrandSelector } from '.';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: jest.fn(),
}));

const defaults = { ...neighbours };
const navigate = jest.fn();
const onChange = jest.fn();
const onClose = jest.fn();
const deleteDataBasket = jest.fn();
const openModal = jest.fn();

function show(flowType: FlowType, basketId?: string) {
  registerNeighbours({
    useTAD: () => ({ flowType }),
    useShoppingCart: () => ({
      ...defaults.useShoppingCart(),
      ispendingCart: basketId !== undefined,
      basketId,
      deleteDataBasket,
      onOpenModalShoppingCart: openModal,
    }),
  });
  render(<BrandSelector initialValue="kiro" onChange={onChange} onClose={onClose} />);
}

const chosenBrand = () => screen.getByRole('button', { selected: true }).props.accessibilityLabel;
const opened = () => navigate.mock.calls.map(([screenName, params]) => [screenName, params]);

beforeEach(() => {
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

it.each([
  [FlowType.DELIVERY, ['NEW_ADDRESS', undefined]],
  [FlowType.TAKE_AWAY, ['RESTAURANTS', { validatedPermissions: true }]],
])('asks before a basket goes, and waits for nothing else (flow %s)', (flowType, next) => {
  show(flowType, 'basket-1');
  fireEvent.press(screen.getByRole('button', { name: 'Pellini' }));
  const [id, confirm, decline] = openModal.mock.calls[0];
  expect(id).toBe('CHANGE_BRAND');
  decline();
  expect(onClose).toHaveBeenCalled();
  expect(onChange).not.toHaveBeenCalled();
  expect(chosenBrand()).toBe('Kiro');

  act(() => confirm());
  expect(deleteDataBasket.mock.calls).toEqual([['basket-1']]);
  expect(onChange).toHaveBeenCalledWith('pellini');
  expect(opened()).toEqual([next]);
});
