/*
 * Joins a typed date field and a calendar on one value, which the parent holds as text in
 * "DD/MM/YYYY". Typing goes through a formatter before it reaches the parent; a picked day arrives
 * in ISO form and is turned round first. Only whether the calendar is open is kept here.
 */
import { useState } from 'react';

import { clock } from '@/core/clock';
import { DATE_FORMAT, inMadrid, isDay, readMadrid } from '@/core/dates';
import { formatTextWithGaps } from '@/core/text';
import { DatePicker, type DatePickerProps } from '@/platform/datePicker';
import { Colors } from '@/theme';

import { FormField, type FormFieldProps } from './FormField';

const ISO = DATE_FORMAT['YYYY-MM-DD'];
const SHOWN = DATE_FORMAT['DD/MM/YYYY'];

interface BirthDateFieldProps extends FormFieldProps {
  /** The ages between which the calendar offers days. */
  youngest: number;
  /**
   * Sets the earliest day on offer, as youngest sets the latest: with 18 and 100, on 10 June 2024,
   * the calendar runs from 2024-06-10 less 100 years to 2006-06-10.
   */
  oldest: number;
  calendar?: Partial<Pick<DatePickerProps, 'title' | 'confirmText' | 'cancelText'>>;
}

/** A birth date, typed or picked, as "DD/MM/YYYY". */
export function BirthDateField({ youngest, oldest, calendar, ...props }: BirthDateFieldProps) {
  const [picking, setPicking] = useState(false);
  const earliest = inMadrid(clock.now()).subtract(oldest, 'year').format(ISO);
  const latest = inMadrid(clock.now()).subtract(youngest, 'year').format(ISO);
  // ISO days have year, month and day in falling order, so comparing them as text compares them as
  // dates. An empty string sorts before any day, which makes the calendar open on the latest one.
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
        fillActionIcon={Colors.general.neutral[600]}
        onAction={() => setPicking(true)}
      />
      <DatePicker
        visible={picking}
        title="Selecciona tu fecha de nacimiento"
        {...calendar}
        date={typed >= earliest && typed <= latest ? typed : latest}
        earliest={earliest}
        latest={latest}
        onCancel={() => setPicking(false)}
        onConfirm={day => {
          // Closes the calendar before the parent hears of the day.
          setPicking(false);
          props.onChange(readMadrid(day, ISO).format(SHOWN));
        }}
      />
    </>
  );
}
