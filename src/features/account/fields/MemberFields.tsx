import { useState } from 'react';

import { FormField, type FormFieldProps as FieldProps } from '@/Components/Molecules/FormField';
import { clock } from '@/core/clock';
import { DATE_FORMAT, inMadrid, readMadrid } from '@/core/dates';
import { formatTextWithGaps, NAME_FIELD_MAX_LENGTH, ownDigits } from '@/core/text';
import { DatePicker } from '@/platform/datePicker';
import { Colors } from '@/theme';

import { isDay, isNameSoFar, keepEmailCharacters, OLDEST, YOUNGEST } from './rules';

const { neutral } = Colors.general;

export const EmailField = (props: FieldProps) => (
  <FormField
    label="Email"
    keyboardType="email-address"
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete="email"
    textContentType="emailAddress"
    {...props}
    blurOnSubmit={false}
    onChange={text => props.onChange(keepEmailCharacters(text))}
  />
);

/** A first name or surnames. */
export const NameField = (props: FieldProps) => (
  <FormField
    maxLength={NAME_FIELD_MAX_LENGTH}
    autoCorrect={false}
    {...props}
    onChange={text => isNameSoFar(text) && props.onChange(text)}
    onBlur={() => props.value.trim() !== props.value && props.onChange(props.value.trim())}
  />
);

export const PhoneField = (props: FieldProps) => (
  <FormField
    label="Teléfono"
    placeholder="Ejemplo: 612 345 678"
    type="phone"
    keyboardType="number-pad"
    autoComplete="tel-national"
    textContentType="telephoneNumber"
    {...props}
    // No `maxLength`: it would cut off the end of a number that is filled in with its prefix.
    onChange={text => props.onChange(ownDigits(text))}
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
      <FormField
        label="Fecha de nacimiento"
        placeholder="Ejemplo: dd/mm/aaaa"
        keyboardType="number-pad"
        maxLength={10}
        {...props}
        onChange={text => props.onChange(formatTextWithGaps(text, 8, [2, 4], '/', true))}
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
