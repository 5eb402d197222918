/*
 * Tests the components that ask the user for an answer: the two selectors, the permission dialog
 * and the alert. They are rendered without a store or a context, and what matters is which
 * callback gets which value, and how often.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { AlertPopup } from '@/Components/Organisms/AlertPopup';
import { ModalSettings } from '@/Components/Organisms/ModalSettings';
import { SingleSelector } from '@/Components/Organisms/SingleSelector';
import { openAppSettings } from '@/platform/links';

import { ModalSelect } from '.';

// Keeps the settings from being opened for real and lets the test count the attempts.
jest.mock('@/platform/links', () => ({ openAppSettings: jest.fn(async () => undefined) }));

const press = (text: string) => fireEvent.press(screen.getByText(text));

it('ModalSelect shows the option picked from its list', () => {
  const options = [
    { id: 1, label: 'Mujer', code: 'M' },
    { id: 2, label: 'Hombre', code: 'H' },
  ];
  const onPicked = jest.fn();
  // ModalSelect keeps no choice of its own, so the form has to store the label and hand it back as
  // value.
  function Form() {
    const [value, setValue] = useState('');
    return (
      <ModalSelect
        label="Género"
        placeholder="Elige"
        modalTitle="Tu género"
        modalOptions={options}
        value={value}
        onSelectOption={option => {
          setValue(option.label);
          onPicked(option);
        }}
      />
    );
  }
  render(<Form />);
  press('Elige');
  press('Hombre');
  // The option comes back as the same whole object, including code, which ModalSelect itself does
  // not know.
  expect(onPicked).toHaveBeenCalledWith(options[1]);
  expect(screen.queryByText('Tu género')).toBeNull();

  // The list is closed now, so this text is the field's own; pressing it opens the list again with
  // the row checked.
  press('Hombre');
  expect(screen.getByRole('radio', { name: 'Hombre' })).toBeChecked();
});

// 'x' matches no option, so the default waits. 'n' matches and is reported once through onDefault.
// After 'DNI' has been picked, the new default 'd' is ignored, and onSelect has seen only the
// user's choice.
it('SingleSelector takes its default once, and never over a choice', () => {
  const [onSelect, onDefault] = [jest.fn(), jest.fn()];
  const options = [
    { label: 'DNI', value: 'd' },
    { label: 'NIE', value: 'n' },
  ];
  const view = (defaultSelected?: string) => (
    <SingleSelector
      label="Documento"
      options={options}
      defaultSelected={defaultSelected}
      onSelectOption={onSelect}
      onDefaultSelection={onDefault}
    />
  );
  render(view('x'));
  expect(onDefault).not.toHaveBeenCalled();
  screen.rerender(view('n'));
  expect(onDefault.mock.calls).toEqual([['n']]);
  press('DNI');
  screen.rerender(view('d'));
  expect(onSelect.mock.calls).toEqual([['d']]);
  expect(onDefault).toHaveBeenCalledTimes(1);
});

// Without flags the dialog asks for the location, with isAvatar for the gallery, and with isCamera
// added for the camera.
it.each([
  [{}, '¿Permites a Velari utilizar tu ubicación?', 'Compartir ubicación'],
  [{ isAvatar: true }, '¿Permites a Velari acceder a tu galería?', 'Permitir'],
  [{ isAvatar: true, isCamera: true }, '¿Permites a Velari acceder a tu cámara?', 'Permitir'],
])('ModalSettings %j asks %s', (kind, question, accept) => {
  const answer = jest.fn();
  const onClose = jest.fn();
  // The mock is shared by the three cases, so its count has to start again for each.
  jest.mocked(openAppSettings).mockClear();
  render(<ModalSettings {...kind} getOpenModalSettings={answer} />);
  screen.getByText(question);
  press(accept);
  expect(openAppSettings).toHaveBeenCalledTimes(1);
  press('No, gracias');
  fireEvent.press(screen.getByLabelText('Cerrar'));
  // The cross is pressed once without onClose and once with it, to tell the two outcomes apart.
  screen.rerender(<ModalSettings {...kind} getOpenModalSettings={answer} onClose={onClose} />);
  fireEvent.press(screen.getByLabelText('Cerrar'));
  // Accepting gives true, refusing gives false, and so does the cross without onClose. Given an
  // onClose, the cross calls that instead, so no fourth answer appears.
  expect(answer.mock.calls).toEqual([[true], [false], [false]]);
  expect(onClose).toHaveBeenCalledTimes(1);
});

it('AlertPopup has a label of its own for its button', () => {
  const onPress = jest.fn();
  render(<AlertPopup btnText="" heading="Aviso" topCloseButton onPress={onPress} />);
  press('Entendido');
  fireEvent.press(screen.getByLabelText('Cerrar'));
  // The button and the cross share onPress, hence two calls.
  expect(onPress).toHaveBeenCalledTimes(2);
});
