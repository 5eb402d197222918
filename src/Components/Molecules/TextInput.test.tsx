/*
 * Renders the field and checks when its action icon is drawn and works, and what is left of the
 * field when it takes a code.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { TextInput } from './TextInput';

it.each([
  ['an editable field', {}, true],
  ['a disabled field', { disabled: true }, false],
  ['a disabled field that keeps its action', { disabled: true, forceAction: true }, true],
])('offers the action of %s', (_field, props, works) => {
  const onAction = jest.fn();
  render(<TextInput label="Dirección" actionIcon="edit" onAction={onAction} {...props} />);
  // The icon is drawn in all three rows; a disabled field only stops the press from reaching
  // onAction.
  fireEvent.press(screen.getByTestId('text-input-action-icon'));
  expect(onAction).toHaveBeenCalledTimes(works ? 1 : 0);
});

it('has no label, placeholder or action as a code field', () => {
  render(<TextInput type="pin" label="Código" placeholder="000000" actionIcon="edit" />);
  expect(screen.queryByText('Código')).toBeNull();
  expect(screen.queryByPlaceholderText('000000')).toBeNull();
  expect(screen.queryByTestId('text-input-action-icon')).toBeNull();
  // Though no label is drawn, it still names the field for a screen reader.
  screen.getByLabelText('Código');
});

it('draws no action for a name that is no icon', () => {
  // The prop takes any string, so an unknown name gets past the type check and has to be caught
  // while rendering.
  render(<TextInput label="Nombre" actionIcon="nothing-of-the-kind" />);
  expect(screen.queryByTestId('text-input-action-icon')).toBeNull();
});
