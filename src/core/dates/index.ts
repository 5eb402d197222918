import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import duration from 'dayjs/plugin/duration';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';

import { clock } from '../clock';
import { steadyZones, TIME_ZONE } from './zones';

dayjs.extend(utc);
dayjs.extend(timezone);
dayjs.extend(steadyZones);
dayjs.extend(duration);
dayjs.extend(customParseFormat);
dayjs.tz.setDefault(TIME_ZONE);

export { dayjs, type Dayjs, TIME_ZONE };

export const DATE_FORMAT = {
  'D/M/YYYY': 'D/M/YYYY',
  'DD/MM/YYYY': 'DD/MM/YYYY',
  'DD/MM/YYYY HH:mm:ss': 'DD/MM/YYYY HH:mm:ss',
  'DD/MM/YYYY - HH:mm': 'DD/MM/YYYY - HH:mm',
  'YYYY-MM-DD': 'YYYY-MM-DD',
  'YYYY-MM-DDTHH:mm:ss.sssZ': 'YYYY-MM-DDTHH:mm:ss.sssZ',
} as const;

/** A moment as Madrid's calendar and clocks show it. */
export const inMadrid = (moment: Date = clock.now()): Dayjs => dayjs(moment).tz(TIME_ZONE);

/** Reads a text that gives a Madrid time. The result is invalid when the text is no such date. */
export function readMadrid(text: string, pattern: string): Dayjs {
  if (!dayjs.utc(text, pattern, true).isValid()) return dayjs('');
  return dayjs.tz(text, pattern, TIME_ZONE).tz(TIME_ZONE);
}

/** A stored day, "YYYY-MM-DD", as people write it; nothing for one that is missing or unreadable. */
export function writtenDay(stored = '') {
  const day = readMadrid(stored, DATE_FORMAT['YYYY-MM-DD']);
  return day.isValid() ? day.format(DATE_FORMAT['DD/MM/YYYY']) : '';
}

/** Whether the text is a real date, today at the latest. */
export function isValidStringDate(text: string, pattern: string): boolean {
  const date = dayjs.utc(text, pattern, true);
  const day = DATE_FORMAT['YYYY-MM-DD'];
  return date.isValid() && date.format(day) <= inMadrid().format(day);
}

const readBirthDate = (text: string) => {
  const [, day, month, year] = /^(\d\d)[/-]?(\d\d)[/-]?(\d{4})$/.exec(text) ?? [];
  return readMadrid(`${day}/${month}/${year}`, 'DD/MM/YYYY');
};

/** A real day, "DD/MM/YYYY". */
export const isDay = (text: string) => readBirthDate(text).isValid();

/** Full years between a day, "DD/MM/YYYY", and now. */
export const ageOf = (text: string, now: Date) => inMadrid(now).diff(readBirthDate(text), 'year');

export const delay = (ms: number) => new Promise<void>(resolve => setTimeout(resolve, ms));
