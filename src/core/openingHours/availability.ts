import { clock } from '../clock';
import { DATE_FORMAT, dayjs, inMadrid } from '../dates';
import { dayNames, DayType, formatHours, type ScheduleEntry, type ScheduleRow } from './schedule';

export interface RestaurantAvailability {
  open: boolean;
  /** Status line for the guest; empty when the schedule has no hours for today. */
  message: string;
  /** The closures that cover today. */
  filteredtempClose?: ScheduleEntry[];
  /** Today's rows of the asked kind of day. */
  matchDay?: ScheduleEntry[];
  /** The opening time to announce while closed. */
  nextHourOpen?: string | null;
}

interface Shift {
  open: string;
  close: string;
  /** Seconds since midnight; a shift that ends after midnight ends beyond the day's length. */
  from: number;
  to: number;
}

const DAY = 24 * 3600;

export const isStartingDay = (time?: string): boolean => time === '00:00' || time === '0:00';

function secondsOf(time: string): number {
  const [, hours, minutes] = /^(\d{1,2}):(\d{2})$/.exec(time) ?? [];
  return Number(hours) * 3600 + Number(minutes) * 60;
}

/** A row's one or two shifts. A shift that lacks one of its ends is none. */
const shiftsOf = ({ open, close, open2, close2 }: ScheduleEntry): Shift[] =>
  [
    { open: open ?? '', close: close ?? '' },
    { open: open2 ?? '', close: close2 ?? '' },
  ].flatMap(shift => {
    const from = secondsOf(shift.open);
    const to = secondsOf(shift.close);
    return Number.isNaN(from + to) ? [] : [{ ...shift, from, to: to < from ? to + DAY : to }];
  });

/** The shift to speak of: the running or next one, or the day's first when all are over. */
const shiftToShow = (shifts: Shift[], second: number) =>
  shifts.find(shift => second < shift.to) ?? shifts[0];

/** The calendar day of a closure's end, "YYYY-MM-DD"; null when it can't be read. */
function closureDay(text: string | undefined, today: string): string | null {
  if (!text) return today;
  const day = DATE_FORMAT['YYYY-MM-DD'];
  const date = /T.*(Z|[+-]\d\d:?\d\d)$/.test(text) ? inMadrid(new Date(text)) : dayjs.utc(text);
  return date.isValid() ? date.format(day) : null;
}

/** Whether a closure covers a day, "YYYY-MM-DD". */
export function coversDay({ startDay, endDay }: ScheduleEntry, day: string): boolean {
  const start = closureDay(startDay, day);
  const end = closureDay(endDay, day);
  return start !== null && end !== null && start <= day && day <= end;
}

/**
 * Whether a restaurant is open, and what its status line says. Hours after midnight that
 * belong to a new day stand in that day's own row.
 */
export function checkAvailabilityRestaurant(
  horarioSf?: ScheduleRow[] | null,
  dayType: string = DayType.normal,
  now: Date = clock.now(),
): RestaurantAvailability {
  const madrid = inMadrid(now);
  const matchDay = formatHours(horarioSf, dayType).filter(
    entry => entry.day === dayNames[madrid.day()]?.id,
  );
  const shifts = matchDay[0] ? shiftsOf(matchDay[0]) : [];
  const second = madrid.hour() * 3600 + madrid.minute() * 60 + madrid.second();
  const shown = shiftToShow(shifts, second);
  if (!shown) return { open: false, message: '' };

  const today = madrid.format(DATE_FORMAT['YYYY-MM-DD']);
  const filteredtempClose = formatHours(horarioSf, DayType.cierre).filter(entry =>
    coversDay(entry, today),
  );
  const found = { filteredtempClose, matchDay };
  if (filteredtempClose.length) {
    return { ...found, open: false, message: 'CERRADO TEMPORALMENTE', nextHourOpen: null };
  }
  return shown.from < second && second < shown.to
    ? { ...found, open: true, message: `Abierto hasta las ${shown.close} h`, nextHourOpen: null }
    : {
        ...found,
        open: false,
        message: `CERRADO - Abre a las ${shown.open} h`,
        nextHourOpen: shown.open,
      };
}
