/*
 * Makes a line of text for each entry whose weekday is known, for the Monday-to-Sunday week around
 * a moment in Madrid. Each entry gets its date in that week, and a closure covering the date
 * replaces its hours.
 */
import { DATE_FORMAT, dayjs, inMadrid } from '@/core/dates';
import { coversDay, dayNames, type ScheduleEntry } from '@/core/openingHours';

export interface WeekLine {
  day: string;
  hours: string;
}

/**
 * Returns a list of one or none, ready to be spread. A shift needs a digit at both ends, so
 * "10:00" with "-" gives nothing.
 */
const shift = (open?: string, close?: string) =>
  /\d/.test(open ?? '') && /\d/.test(close ?? '') ? [`${open} a ${close}`] : [];

/** The opening hours as people read them, for the week of the given moment. */
export function linesOfWeek(
  hours: ScheduleEntry[],
  closures: ScheduleEntry[],
  now?: Date,
): WeekLine[] {
  const isoDay = DATE_FORMAT['YYYY-MM-DD'];
  const today = inMadrid(now);
  // `day()` counts Sunday as 0, so Sunday gives (0 + 6) % 7 = 6 days since Monday, and Wednesday
  // gives (3 + 6) % 7 = 2.
  const sinceMonday = (today.day() + 6) % 7;
  // The Madrid date is read again as UTC, where days have equal length, so a change of clocks
  // can't shift the dates counted from here.
  const monday = dayjs.utc(today.format(isoDay)).subtract(sinceMonday, 'day');
  // Only a closure with both its ends shows here.
  const dated = closures.filter(({ startDay, endDay }) => startDay && endDay);

  return hours.flatMap(({ day, open, close, open2, close2 }) => {
    const weekday = dayNames.findIndex(({ id }) => id === day);
    if (weekday < 0) return [];
    // The same shift of the week's start: index 0, Sunday, lands six days after Monday and not one
    // day before it.
    const date = monday.add((weekday + 6) % 7, 'day').format(isoDay);
    const isClosed = dated.some(closure => coversDay(closure, date));
    const shifts = [...shift(open, close), ...shift(open2, close2)];
    return {
      day: dayNames[weekday]!.name,
      hours: isClosed ? 'Cerrado temporalmente' : shifts.join(' y ') || 'Cerrado',
    };
  });
}
