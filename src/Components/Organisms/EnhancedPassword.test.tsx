/*
 * Checks which rules the password field marks as missing and what it reports through onValidation.
 */
import { render, screen } from '@testing-library/react-native';

import { EnhancedPassword } from './EnhancedPassword';

/**
 * Finds rules by the end of their label and drops the bullet, so '• 1 número' gives '1 número'. An
 * idle field has no such labels.
 */
const missing = () =>
  screen.queryAllByLabelText(/, falta$/).map(({ props }) => props.children.replace('• ', ''));
const all = ['8 caracteres', '1 minúscula', '1 número', '1 mayúscula', '1 carácter especial'];

// Letters count in plain ASCII only: ñáé is no lower case here, and neither the blank nor € or ¿
// is a special character.
it.each([
  ['', false, []],
  ['', true, all],
  ['Abc123!', false, ['8 caracteres']],
  ['abc12345!', false, ['1 mayúscula']],
  ['ÑÁÉABC12ñáé!', false, ['1 minúscula']],
  ['Abc 12345€¿', false, ['1 carácter especial']],
  ['Abc12345~', false, []],
])('judges "%s" (touched: %s)', (value, touched, expected) => {
  const onValidation = jest.fn();
  render(<EnhancedPassword value={value} touched={touched} onValidation={onValidation} />);
  expect(missing()).toEqual(expected);
  // One call for each mount, and false for an empty value even where no rule is marked.
  expect(onValidation.mock.calls).toEqual([[value !== '' && expected.length === 0]]);
});

it('takes back its approval when the password is deleted', () => {
  const onValidation = jest.fn();
  render(<EnhancedPassword value="Abc12345~" onValidation={onValidation} />);
  screen.rerender(<EnhancedPassword value="" onValidation={onValidation} />);
  expect(onValidation.mock.calls).toEqual([[true], [false]]);
});
