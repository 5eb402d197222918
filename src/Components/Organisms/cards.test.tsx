/*
 * Checks the cards by what a user or a screen reader meets: the accessible names of buttons, and
 * which handler a press reaches. The benefit cases call two helpers directly, for the accent
 * colour and the fetched icon. Restaurant cards are drawn inside a store, and their useTAD can be
 * replaced to change the ordering flow.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { type ComponentProps } from 'react';
import { Provider } from 'react-redux';

import { neighbours, registerNeighbours } from '@/Components/neighbours';
import { FlowType } from '@/core/ordering/flowType';
import { createStore } from '@/core/store';

import { Card } from './Card';
import { accentColor } from './Card/Benefit/Benefit';
import { getImgXml } from './Card/Benefit/SVGURLFill';
import { CardOrder } from './CardOrder';
import { CardRestaurant } from './CardRestaurant';

describe('tile', () => {
  const tile = { icon: 'orders', title: 'Mis pedidos', subTitle: 'Revísalos' };

  it('sends presses where they belong', () => {
    const onPress = jest.fn();
    const onDisabledPress = jest.fn();
    // Both handlers are passed in both renders, so disabled alone decides which one is called.
    const handlers = { onPress, onDisabledPress };
    const { rerender } = render(<Card.Misc {...tile} {...handlers} notification={2} />);
    fireEvent.press(screen.getByRole('button', { name: 'Mis pedidos, 2, Revísalos' }));
    expect(onPress).toHaveBeenCalledTimes(1);

    // A count of 0 must drop out of the name, not be read as "0".
    rerender(<Card.Misc {...tile} {...handlers} disabled notification={0} />);
    fireEvent.press(screen.getByRole('button', { name: 'Mis pedidos, Revísalos' }));
    expect(onDisabledPress).toHaveBeenCalledTimes(1);
    expect(onPress).toHaveBeenCalledTimes(1);
  });
});

describe('benefit', () => {
  it.each([
    ['gold', 'passed', '#EABD56'],
    ['silver', 'passed', '#A29F964D'],
    ['bronze', 'locked', '#D28F55'],
    ['velari', 'passed', '#00C8FF'],
  ])('%s %s has the colour %s', (variant, state, color) => {
    expect(accentColor(variant, state)).toBe(color);
  });

  // Each answer must end in the same empty drawing instead of an error: an SVG does not count
  // under a 404, nor does a good status without an SVG, and a rejected fetch must not pass
  // through.
  it.each([
    [
      'a refusal, even with a drawing',
      async () => new Response('<svg><g/></svg>', { status: 404 }),
    ],
    ['a page', async () => new Response('<html></html>')],
    ['no connection', () => Promise.reject(new TypeError('Network request failed'))],
  ])('has an empty icon after %s', async (_what, answer) => {
    jest.spyOn(globalThis, 'fetch').mockImplementation(answer);
    expect(await getImgXml('https://cms.example/icon.svg')).toBe('<svg></svg>');
  });
});

// The name gives the flow before the status; with FlowType.EMPTY the status stands alone.
it.each([
  ['progress', FlowType.DELIVERY, 'A domicilio, En curso'],
  ['cancelled', FlowType.TAKE_AWAY, 'A recoger, Cancelado'],
  ['finished', FlowType.EMPTY, 'Entregado'],
])('an order that is %s', (status, type, words) => {
  render(
    <CardOrder
      {...{ status, type }}
      title="Gran Vía"
      brand="KR"
      iconInfo="clock"
      info="21:15"
      onPress={jest.fn()}
    />,
  );
  expect(screen.getByRole('button', { name: `Gran Vía, ${words}, 21:15` })).toBeOnTheScreen();
});

describe('restaurant', () => {
  // Taken before a test replaces it, so that afterEach can put it back; otherwise the take-away
  // flow would leak into later tests.
  const { useTAD } = neighbours;
  afterEach(() => registerNeighbours({ useTAD }));

  const draw = (props: Partial<ComponentProps<typeof CardRestaurant>>) => {
    // A new store for each draw, so no state passes from one card to the next.
    const store = createStore();
    return render(<CardRestaurant title="Gran Vía" badges={[]} {...props} />, {
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    });
  };

  it('out of hours takes no press, and tells why', () => {
    const onPress = jest.fn();
    draw({ disabled: true, onPress, badges: [{ label: '350 m' }] });
    fireEvent.press(screen.getByRole('button', { name: 'Gran Vía, Fuera de horario, 350 m' }));
    expect(onPress).not.toHaveBeenCalled();
  });

  it('links to its details in the take-away flow only', async () => {
    const onPress = jest.fn();
    const onPressLink = jest.fn();
    const { unmount } = draw({ onPress, onPressLink });
    expect(screen.queryByText('Más detalles')).toBeNull();
    // The hook is swapped between two mounts, not under a living card, and the queries below meet
    // one card only.
    unmount();

    registerNeighbours({ useTAD: () => ({ flowType: FlowType.TAKE_AWAY }) });
    draw({ onPress, onPressLink });
    fireEvent.press(screen.getByRole('button', { name: /^Más detalles/ }));
    await waitFor(() => expect(onPressLink).toHaveBeenCalledTimes(1));
    expect(onPress).not.toHaveBeenCalled();
  });
});
