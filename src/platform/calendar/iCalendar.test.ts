/*
 * Checks the calendar text whole for one event, then the folding of a long one.
 */
import { toICalendar } from './iCalendar';

/**
 * The texts hold what needs escaping: comma, semicolon, backslash and both kinds of line break.
 */
const dinner = {
  id: 'reserva-ABC123',
  title: 'Reserva en Kiro, Centro; "Ñ"',
  start: '2024-03-05T20:30:00.000Z',
  end: '2024-03-05T22:00:00.000Z',
  writtenAt: '2024-03-01T09:05:07.123Z',
  notes: 'Mesa\r\nA\\B\nX',
};

it('writes an event that calendars can read, texts escaped and times in UTC', () => {
  expect(toICalendar(dinner).split('\r\n')).toEqual([
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Velari//Velari//ES',
    'BEGIN:VEVENT',
    'UID:reserva-ABC123@velari',
    'DTSTAMP:20240301T090507Z',
    'DTSTART:20240305T203000Z',
    'DTEND:20240305T220000Z',
    'SUMMARY:Reserva en Kiro\\, Centro\\; "Ñ"',
    'DESCRIPTION:Mesa\\nA\\\\B\\nX',
    'END:VEVENT',
    'END:VCALENDAR',
    '',
  ]);
});

it('folds long lines by bytes, and no character in two', () => {
  // The pair takes 2 and 4 bytes in UTF-8, so the notes are 360 bytes long and must be folded
  // several times.
  const notes = 'ñ🍣'.repeat(60);
  const file = toICalendar({ ...dinner, notes });
  const lengths = file.split('\r\n').map(line => Buffer.byteLength(line));
  expect(Math.max(...lengths)).toBeLessThanOrEqual(75);
  // Taking out the breaks with their blanks must give the notes back unharmed.
  expect(file.replaceAll('\r\n ', '')).toContain(`DESCRIPTION:${notes}\r\n`);
});
