import { useState } from 'react';

import { TextInput, type TextInputProps } from '@/Components/Molecules/TextInput';
import { clock } from '@/core/clock';
import { DATE_FORMAT, inMadrid, readMadrid } from '@/core/dates';
import { formatTextWithGaps, getOnlyNumbers } from '@/core/text';
import { DatePicker } from '@/platform/datePicker';
import { Colors } from '@/theme';

import {
  isDay,
  isNameSoFar,
  keepEmailCharacters,
  NAME_FIELD_MAX_LENGTH,
  OLDEST,
  ownDigits,
  YOUNGEST,
} from './rules';

const { success, neutral } = Colors.general;

interface FieldProps extends Pick<
  TextInputProps,
  | 'label'
  | 'placeholder'
  | 'maxLength'
  | 'ref'
  | 'returnKeyType'
  | 'onSubmitEditing'
  | 'autoComplete'
  | 'textContentType'
  | 'testID'
> {
  value: string;
  onChange: (value: string) => void;
  /** What is wrong with the value; absent when nothing is. */
  problem?: string;
  /** Shows the problem; by default a field keeps it to itself until it is edited. */
  touched?: boolean;
  /** The check mark: by default as soon as the value is right. */
  checked?: boolean;
}

/** What every field of a member's data has in common: its problem, or a check mark. */
function feedback({ problem, touched, checked = problem === undefined }: FieldProps) {
  return {
    required: true,
    error: !!touched && problem !== undefined,
    helperText: touched ? problem : undefined,
    actionIcon: checked ? 'check-circle-fill' : undefined,
    actionLabel: 'Correcto',
    fillActionIcon: success[0],
  };
}

const field = ({ problem, touched, checked, onChange, ...rest }: FieldProps) => ({
  // The keyboard stays up on the way to the next field.
  blurOnSubmit: rest.returnKeyType !== 'next',
  ...rest,
});

export const EmailField = (props: FieldProps) => (
  <TextInput
    label="Email"
    keyboardType="email-address"
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete="email"
    textContentType="emailAddress"
    {...field(props)}
    {...feedback(props)}
    blurOnSubmit={false}
    onChangeText={text => props.onChange(keepEmailCharacters(text))}
  />
);

/** A first name or surnames. */
export const NameField = (props: FieldProps) => (
  <TextInput
    maxLength={NAME_FIELD_MAX_LENGTH}
    autoCorrect={false}
    {...field(props)}
    {...feedback(props)}
    onChangeText={text => isNameSoFar(text) && props.onChange(text)}
    onBlur={() => props.value.trim() !== props.value && props.onChange(props.value.trim())}
  />
);

export const PhoneField = (props: FieldProps) => (
  <TextInput
    label="Teléfono"
    placeholder="Ejemplo: 612 345 678"
    type="phone"
    keyboardType="number-pad"
    autoComplete="tel-national"
    textContentType="telephoneNumber"
    {...field(props)}
    {...feedback(props)}
    // No `maxLength`: it would cut off the end of a number that is filled in with its prefix.
    onChangeText={text => props.onChange(ownDigits(text))}
  />
);

export const PostalCodeField = (props: FieldProps) => (
  <TextInput
    label="Código postal"
    placeholder="Indica tu código postal"
    keyboardType="number-pad"
    autoComplete="postal-code"
    maxLength={5}
    {...field(props)}
    {...feedback(props)}
    onChangeText={text => props.onChange(getOnlyNumbers(text).slice(0, 5))}
  />
);

const ISO = DATE_FORMAT['YYYY-MM-DD'];
const SHOWN = DATE_FORMAT['DD/MM/YYYY'];

/** A birth date, typed or picked, as "DD/MM/YYYY". */
export function BirthDateField(props: FieldProps) {
  const [picking, setPicking] = useState(false);
  const earliest = inMadrid(clock.now()).subtract(OLDEST, 'year').format(ISO);
  const latest = inMadrid(clock.now()).subtract(YOUNGEST, 'year').format(ISO);
  const typed = isDay(props.value) ? readMadrid(props.value, SHOWN).format(ISO) : '';
  return (
    <>
      <TextInput
        label="Fecha de nacimiento"
        placeholder="Ejemplo: dd/mm/aaaa"
        keyboardType="number-pad"
        maxLength={10}
        {...field(props)}
        {...feedback(props)}
        onChangeText={text => props.onChange(formatTextWithGaps(text, 8, [2, 4], '/', true))}
        actionIcon="calendar"
        actionLabel="Elegir en el calendario"
        fillActionIcon={neutral[600]}
        onAction={() => setPicking(true)}
      />
      <DatePicker
        visible={picking}
        title="Selecciona tu fecha de nacimiento"
        date={typed >= earliest && typed <= latest ? typed : latest}
        earliest={earliest}
        latest={latest}
        onCancel={() => setPicking(false)}
        onConfirm={day => {
          setPicking(false);
          props.onChange(readMadrid(day, ISO).format(SHOWN));
        }}
      />
    </>
  );
}
