/*
 * Turns an event into iCalendar text. Its values are escaped or brought into UTC form first, then
 * each finished line is folded and closed with CRLF, so the folding also counts property names and
 * added backslashes.
 */
import type { CalendarEvent } from './types';

const LONGEST_LINE = 75;

/**
 * 2024-03-01T09:05:07.123Z becomes 20240301T090507Z. A text that is no date makes `toISOString`
 * throw.
 */
const utcTime = (iso: string) =>
  new Date(iso).toISOString().replace(/\.\d+/, '').replace(/[-:]/g, '');

/**
 * Backslashes come first: the other way round, the one written for a line break would be doubled.
 */
const escaped = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r\n?|\n/g, '\\n');

const bytes = (character: string) => new TextEncoder().encode(character).length;

/** Lines are cut by bytes, though never inside a character; a blank marks what goes on. */
function folded(line: string): string {
  let length = 0;
  let result = '';
  for (const character of line) {
    if (length + bytes(character) > LONGEST_LINE) {
      result += '\r\n ';
      // The blank that opens the next line counts towards its 75 bytes.
      length = 1;
    }
    result += character;
    length += bytes(character);
  }
  return result;
}

/** The event as a calendar file, RFC 5545. */
export const toICalendar = ({ id, title, start, end, writtenAt, notes }: CalendarEvent) =>
  [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Velari//Velari//ES',
    'BEGIN:VEVENT',
    `UID:${escaped(id)}@velari`,
    `DTSTAMP:${utcTime(writtenAt)}`,
    `DTSTART:${utcTime(start)}`,
    `DTEND:${utcTime(end)}`,
    `SUMMARY:${escaped(title)}`,
    `DESCRIPTION:${escaped(notes)}`,
    'END:VEVENT',
    'END:VCALENDAR',
  ]
    .map(line => `${folded(line)}\r\n`)
    .join('');
