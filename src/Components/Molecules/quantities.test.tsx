/*
 * Tests the two controls that change a quantity: a counter held between bounds, and the basket
 * line's version, which can also remove the line. Both are driven through their buttons'
 * accessible names and checked by the number on screen and the callbacks. The basket tests
 * register a `useShoppingCart` of their own and put the former one back.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { neighbours, registerNeighbours } from '@/Components/neighbours';

import { Counter } from './Counter';
import { QuantityPick } from './QuantityPick';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * `getByText` throws when the number is absent, so a bare call is already a check.
 */
const shown = (count: number) => screen.getByText(String(count));

it('counts between its bounds and follows a new start', () => {
  const onChange = jest.fn();
  const counter = (initialValue: number) => (
    <Counter minValue={1} maxValue={3} initialValue={initialValue} onChange={onChange} />
  );
  // The start of 0 is raised to the minimum of 1, so the first press has nothing to remove. Two
  // presses then report 2 and 3, and the last stops at the maximum.
  render(counter(0));
  press('Quitar uno');
  press('Añadir uno');
  press('Añadir uno');
  press('Añadir uno');
  expect(onChange.mock.calls).toEqual([[2], [3]]);

  screen.rerender(counter(2));
  shown(2);
  screen.rerender(counter(0));
  shown(1);
});

describe('quantity of a basket line', () => {
  const defaults = { ...neighbours };
  const cart = { ...defaults.useShoppingCart(), resetError: jest.fn() };
  beforeEach(() => registerNeighbours({ useShoppingCart: () => cart }));
  afterEach(() => registerNeighbours(defaults));

  it('removes the line at one', () => {
    const calls = { onChange: jest.fn(), onRemove: jest.fn() };
    render(<QuantityPick initialValue={2} {...calls} />);
    press('Quitar uno');
    press('Eliminar producto');
    expect(calls.onChange.mock.calls).toEqual([[1]]);
    expect(calls.onRemove).toHaveBeenCalledTimes(1);
    shown(1);

    // The same `initialValue` leaves the count at 1, so the remove button is still there to press;
    // while loading, neither button may call back.
    screen.rerender(<QuantityPick initialValue={2} {...calls} isLoading />);
    press('Eliminar producto');
    press('Añadir uno');
    expect(calls.onRemove).toHaveBeenCalledTimes(1);
    expect(calls.onChange).toHaveBeenCalledTimes(1);
  });

  it("goes back to the basket's quantity when the basket refuses the change", () => {
    const line = <QuantityPick initialValue={2} onRemove={jest.fn()} />;
    render(line);
    press('Añadir uno');
    shown(3);
    // Registered before the next render, which is when the refusal is noticed.
    registerNeighbours({ useShoppingCart: () => ({ ...cart, errorUpdate: true }) });
    // Written out anew because React may skip a component that is handed the identical element,
    // and `line` would be that.
    screen.rerender(<QuantityPick initialValue={2} onRemove={jest.fn()} />);
    shown(2);
    expect(cart.resetError).toHaveBeenCalledTimes(1);
  });
});
