import { type Dayjs } from '@/core/dates';
import { dayNames } from '@/core/openingHours';
import { capitalizeFirstLetter, MONTHS } from '@/core/text';

export const nameMonths = MONTHS.map(capitalizeFirstLetter);

const [sunday, ...others] = dayNames;
/** From Monday, as the weeks of the calendar run. */
export const weekdays = [...others, sunday];

export interface Day {
  /** "YYYY-MM-DD" */
  text: string;
  number: number;
}

/** A month as weeks of seven places; those of the neighbouring months stay empty. */
export function monthWeeks(month: Dayjs): (Day | undefined)[][] {
  const before = (month.startOf('month').day() + 6) % 7;
  const count = month.daysInMonth();
  const weeks = Math.ceil((before + count) / 7);
  return Array.from({ length: weeks }, (_, week) =>
    Array.from({ length: 7 }, (_place, weekday) => {
      const number = week * 7 + weekday - before + 1;
      if (number < 1 || number > count) return undefined;
      return { text: `${month.format('YYYY-MM')}-${String(number).padStart(2, '0')}`, number };
    }),
  );
}
