/*
 * Runs `checkAvailabilityRestaurant` over hand-built schedule rows for one Friday and compares its
 * message, `open` flag and next opening hour. The cases go from plain hours to temporary closures
 * and then to the choice among several rows. `friday` builds a row from a short text and `at`
 * fixes the moment, so the results don't hang on the clock; the one call without a moment has no
 * rows to judge.
 */
import { checkAvailabilityRestaurant, DayType, type ScheduleRow } from '.';

// 10 May 2024 is a Friday; Madrid is two hours ahead of UTC.
const at = (time: string, day = '2024-05-10') => new Date(`${day}T${time}+02:00`);

function friday(hours: string, more: Partial<ScheduleRow> = {}): ScheduleRow {
  // Splits at slashes and at the space: '13:00/23:30' fills the first shift and leaves the second
  // undefined, while '13:00/16:00 20:00/-' gives four parts, the last being "-".
  const [horaInicio, horaFin, horaInicio2, horaFin2] = hours.split(/[ /]/);
  // `more` comes last so that a case can replace the kind of day or the weekday.
  return { tipoDia: '3', diaSemana: 'V', horaInicio, horaFin, horaInicio2, horaFin2, ...more };
}

// The opening second still counts as closed and so does the closing one: 13:00/23:30 is open from
// 13:00:01 and closed at 23:30:00. A closing hour of 00:00 or 02:00 belongs to the following
// night, yet at 01:00 today's 20:00/02:00 row has not opened.
it.each([
  ['13:00/23:30', '12:59:00', 'CERRADO - Abre a las 13:00 h'],
  ['13:00/23:30', '13:00:00', 'CERRADO - Abre a las 13:00 h'],
  ['13:00/23:30', '13:00:01', 'Abierto hasta las 23:30 h'],
  ['13:00/23:30', '23:30:00', 'CERRADO - Abre a las 13:00 h'],
  ['13:00/23:30 -/-', '14:00:00', 'Abierto hasta las 23:30 h'],
  ['13:00/16:00 20:00/-', '21:00:00', 'CERRADO - Abre a las 13:00 h'],
  ['9:30/00:00', '21:00:00', 'Abierto hasta las 00:00 h'],
  ['20:00/02:00', '23:00:00', 'Abierto hasta las 02:00 h'],
  ['20:00/02:00', '01:00:00', 'CERRADO - Abre a las 20:00 h'],
  ['13:00/16:00 20:00/23:30', '14:00:00', 'Abierto hasta las 16:00 h'],
  ['13:00/16:00 20:00/23:30', '17:00:00', 'CERRADO - Abre a las 20:00 h'],
  ['13:00/16:00 20:00/23:30', '21:00:00', 'Abierto hasta las 23:30 h'],
  ['13:00/16:00 20:00/23:30', '23:45:00', 'CERRADO - Abre a las 13:00 h'],
  ['13:00/16:00 20:00/00:00', '22:00:00', 'Abierto hasta las 00:00 h'],
  ['13:00/16:00 20:00/02:00', '21:00:00', 'Abierto hasta las 02:00 h'],
  ['13:00/16:00 20:00/02:00', '18:00:00', 'CERRADO - Abre a las 20:00 h'],
  ['00:00/02:00 12:00/23:30', '01:00:00', 'Abierto hasta las 02:00 h'],
  ['00:00/02:00 12:00/23:30', '05:00:00', 'CERRADO - Abre a las 12:00 h'],
  ['00:00/00:00', '12:00:00', 'CERRADO - Abre a las 00:00 h'],
  ['-/-', '12:00:00', ''],
])('with hours %s at %s: %s', (hours, time, message) => {
  const found = checkAvailabilityRestaurant([friday(hours)], DayType.normal, at(time));
  expect(found.message).toBe(message);
  expect(found.open).toBe(message.startsWith('Abierto'));
  // Takes the hour out of the expected message, '13:00' from 'CERRADO - Abre a las 13:00 h'. Open
  // and empty messages don't match and give undefined.
  const next = /Abre a las (\S+)/.exec(message)?.[1];
  // `toBe` tells null from undefined, so both are brought to undefined first.
  expect(found.nextHourOpen ?? undefined).toBe(next);
});

// Both ends count, and days are Madrid's: 22:00 UTC on the 9th already begins the 10th, while
// 22:00 UTC on the 10th begins the 11th. A missing start sets no limit, but an unreadable one
// covers nothing.
it.each([
  ['2024-05-09', '2024-05-11', true],
  ['2024-05-10', '2024-05-10', true],
  ['2024-05-09T22:00:00.000Z', '2024-05-10T21:59:59.000Z', true],
  [undefined, '2024-05-10', true],
  ['2024-05-01', '2024-05-09', false],
  ['2024-05-10T22:00:00.000Z', undefined, false],
  ['soon', undefined, false],
])('a closure from %s to %s covers the day: %s', (fechaInicio, fechaFin, closed) => {
  const closure = { tipoDia: '7', fechaInicio, fechaFin };
  const schedule = [friday('13:00/23:30'), closure];
  // Half past midnight in Madrid is still 22:30 of the day before in UTC, so a comparison by UTC
  // dates would fail here.
  const found = checkAvailabilityRestaurant(schedule, DayType.normal, at('00:30:00'));
  expect(found.message === 'CERRADO TEMPORALMENTE').toBe(closed);
  expect(found.filteredtempClose).toHaveLength(closed ? 1 : 0);
  // A closure with no row of hours beside it gives an empty message, whether or not it covers the
  // day.
  expect(checkAvailabilityRestaurant([closure], DayType.normal, at('14:00:00')).message).toBe('');
});

it("goes by today's first row of the asked kind", () => {
  const schedule = [
    friday('08:00/10:00', { diaSemana: 'J' }),
    friday('13:00/16:00'),
    friday('18:00/22:00'),
    friday('19:00/21:00', { tipoDia: DayType.takeAway }),
  ];
  const message = (type: string) =>
    checkAvailabilityRestaurant(schedule, type, at('20:00:00')).message;
  // The second Friday row, 18:00/22:00, would be open at 20:00; the closed message shows that it
  // isn't consulted.
  expect(message(DayType.normal)).toBe('CERRADO - Abre a las 13:00 h');
  expect(message(DayType.takeAway)).toBe('Abierto hasta las 21:00 h');
  expect(message(DayType.delivery)).toBe('');
  expect(checkAvailabilityRestaurant(undefined)).toEqual({ open: false, message: '' });
});
