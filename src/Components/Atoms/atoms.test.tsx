/*
 * Tests the small components by what a user or a screen reader meets: roles, names, states and
 * computed styles. Most cases render a component and query the screen; the icon colours and the
 * drawing ids are checked as plain functions. Where a component depends on its owner, `rerender`
 * plays the owner and passes new properties.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactElement } from 'react';
import { Provider } from 'react-redux';

import { withUniqueIds } from '@/artwork/uniqueIds';
import { createStore } from '@/core/store';
import { duduvTheme, pelliniTheme, ThemeProvider } from '@/theme';

import { FooterBottomSheet } from '../Organisms/FooterBottomSheet';
import { Button } from './Button';
import { Checkbox } from './Checkbox';
import { paletteColor } from './Icon';
import { Pill } from './Pill';
import { Pressable } from './Pressable';
import { RadioButton } from './RadioButton';
import { Text } from './Text';
import { View } from './View';

// Each case gives properties and the style they must lead to. The pairs with `row` and `column`
// differ only in order, which is what decides between them, while `borderWidth` is given before
// `border` and still has to win.
it.each([
  [
    'names of the scales',
    { paddingHorizontal: 'spacer24', borderRadius: 'border16' },
    { paddingHorizontal: 24, borderRadius: 16 },
  ],
  ['the flag given later', { row: true, column: true }, { flexDirection: 'column' }],
  ['the other order', { column: true, row: true }, { flexDirection: 'row' }],
  ['a flag that is off', { column: true, row: false }, { flexDirection: 'column' }],
  [
    'measures over flags',
    { borderWidth: 2, border: true },
    { borderWidth: 2, borderColor: '#ccc' },
  ],
  [
    'an edge at 0',
    { absolute: true, bottom: 0, left: '5%' },
    { position: 'absolute', bottom: 0, left: '5%' },
  ],
] as const)('a layout box takes %s', (_what, props, style) => {
  render(<View testID="box" {...props} />);
  expect(screen.getByTestId('box')).toHaveStyle(style);
});

// Underline and strike-through both set `textDecorationLine`, so just the later one,
// strike-through, remains. The caller's `lineHeight` comes after the size's own.
it('styles text in a fixed order, the caller last', () => {
  render(
    <Text.Body size="m" color="" underlined struckThrough style={{ lineHeight: 30 }}>
      Hola
    </Text.Body>,
  );
  expect(screen.getByTestId('text-body')).toHaveStyle({
    fontFamily: 'Rubik-Regular',
    fontSize: 14,
    lineHeight: 30,
    color: '#434343',
    textDecorationLine: 'line-through',
  });
});

// A text that leads to a single colour gives that colour. One that stops at a whole scale, or is
// no path, comes back unchanged, and `none` becomes `transparent`.
it.each([
  ['dorrels.primary.red.0', '#D50032'],
  ['general.neutral[400]', '#C4C4C4'],
  ['general.neutral', 'general.neutral'],
  ['white', 'white'],
  ['none', 'transparent'],
])('icon colour %s', (text, color) => expect(paletteColor(text)).toBe(color));

// The id and both kinds of reference to it must change together, or the drawing would lose its
// fill. `#abc` stays, being a colour and not the id of an element.
it('gives the ids of a drawing, and what points to them, a name of their own', () => {
  expect(
    withUniqueIds('<g id="a" fill="url(#a)"/><use xlink:href="#a"/><path fill="#abc"/>', 'x'),
  ).toBe('<g id="x-a" fill="url(#x-a)"/><use xlink:href="#x-a"/><path fill="#abc"/>');
});

// The level 1 heading takes the id that the panel is labelled by. The level 2 heading takes none,
// so its text must not name the panel.
it('calls a panel by the title inside it, or by a label where it has none', () => {
  render(
    <>
      <FooterBottomSheet visible>
        <Text.Heading level={1}>Marcas</Text.Heading>
        <Text.Heading level={2}>Favorita</Text.Heading>
      </FooterBottomSheet>
      <FooterBottomSheet visible label="Menú" />
    </>,
  );
  expect(screen.getByRole('heading', { name: 'Marcas' })).toBeOnTheScreen();
  expect(screen.getByLabelText('Marcas').props.role).toBe('dialog');
  expect(screen.getByLabelText('Menú').props.role).toBe('dialog');
  expect(screen.queryByLabelText('Favorita')).toBeNull();
});

// The label is still found, which shows that the element was drawn and merely has no button role.
it('is no button where a press does nothing', () => {
  render(<Pressable accessibilityLabel="Mesa 4" />);
  expect(screen.getByLabelText('Mesa 4')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});

describe('Button', () => {
  // The first press proves that the handler is connected; the count must then stay at 1 through
  // the disabled and the loading state.
  it('calls nothing while it is disabled or loading', () => {
    const onPress = jest.fn();
    const { rerender } = render(<Button label="Pagar" onPress={onPress} />);
    fireEvent.press(screen.getByRole('button', { name: 'Pagar' }));
    expect(onPress).toHaveBeenCalledTimes(1);

    rerender(<Button label="Pagar" onPress={onPress} disabled />);
    fireEvent.press(screen.getByRole('button', { name: 'Pagar', disabled: true }));
    rerender(<Button label="Pagar" onPress={onPress} loading iconLeft="pin" />);
    fireEvent.press(screen.getByRole('button', { name: 'Pagar', busy: true }));
    expect(onPress).toHaveBeenCalledTimes(1);
    // While loading, neither the text nor the left icon is drawn, yet the button was found by its
    // name just above.
    expect(screen.queryByText('Pagar')).toBeNull();
    expect(screen.queryByTestId('icon-button-left')).toBeNull();
  });

  // The cases rank the sources of colour: `duduv` beats `velari`, and the disabled state beats
  // `velari` too. The zero `height` shows that the minimum of 44 holds regardless.
  it.each([
    ['the brand', {}, '#00553E'],
    ['the club', { velari: true }, '#081837'],
    ['every brand, which win', { velari: true, duduv: true }, '#434343'],
    ['a disabled button', { velari: true, disabled: true }, '#F5F5F5'],
  ])('has the colours of %s', (_whose, props, backgroundColor) => {
    render(
      <ThemeProvider theme={pelliniTheme}>
        <Button testID="box" label="Pagar" height={0} onPress={jest.fn()} {...props} />
      </ThemeProvider>,
    );
    expect(screen.getByTestId('box')).toHaveStyle({
      backgroundColor,
      minHeight: 44,
      borderRadius: 2,
    });
  });

  it('tells why a tile is disabled only when it can', () => {
    // The press on the disabled tile must reach the second function and not the first.
    const [onPress, why] = [jest.fn(), jest.fn()];
    render(<Button.Card label="Pedir" disabled onPress={onPress} onDisabledPress={why} />);
    fireEvent.press(screen.getByRole('button', { name: 'Pedir' }));
    expect(why).toHaveBeenCalledTimes(1);
    expect(onPress).not.toHaveBeenCalled();
  });
});

describe('Pill', () => {
  const draw = (pill: ReactElement) => <Provider store={createStore()}>{pill}</Provider>;

  // Right after the tap the pill looks selected although `selected` is still false.
  it('shows a tap at once and then follows its owner', () => {
    const onPress = jest.fn();
    const pill = (selected: boolean) =>
      draw(<Pill label="Postres" selected={selected} onPress={onPress} />);
    const { rerender } = render(pill(false));
    fireEvent.press(screen.getByRole('button', { selected: false }));
    expect(screen.getByRole('button', { selected: true })).toHaveStyle({
      backgroundColor: '#AA1923',
    });
    // Passing through true makes the return to false a real change of the property. Another false
    // straight away would equal the value before the tap and give the pill nothing to follow.
    rerender(pill(true));
    rerender(pill(false));
    expect(screen.getByRole('button', { selected: false })).toBeOnTheScreen();
    expect(onPress).toHaveBeenCalledTimes(1);
  });

  it('takes the neutral colours in every variant', () => {
    render(draw(<Pill testID="p" label="a" duduv variant="solid" />));
    // The expected colour comes from the theme object itself, although no `ThemeProvider`
    // surrounds the pill, so `duduv` alone has to bring it in.
    const { textColor } = duduvTheme.colors.pillTheme!.solid.enabled;
    expect(screen.getByTestId('p-a-label')).toHaveStyle({ color: textColor });
  });
});

// The checkbox reports a press, while the radio button reports its `checked` value.
it('leaves the choice of a checkbox and a radio button to their owner', () => {
  const [onCheck, onChecked] = [jest.fn(), jest.fn()];
  const draw = (checked: boolean) => (
    <>
      <Checkbox label="Acepto" checked={checked} onCheck={onCheck} />
      <RadioButton checked={checked} onChecked={onChecked} />
    </>
  );
  const { rerender } = render(draw(false));
  fireEvent.press(screen.getByRole('checkbox', { name: 'Acepto', checked: false }));
  expect(onCheck).toHaveBeenCalledTimes(1);
  rerender(draw(false));
  rerender(draw(true));
  // The first report comes from mounting and the second from the change to true. The rerender with
  // the same false in between adds none.
  expect(onChecked.mock.calls).toEqual([[false], [true]]);
});
