import { inMadrid } from '.';

export const DAY = 86_400_000;

const TEXT =
  /^(\d{4}-\d\d-\d\d)(?:[T ](\d\d:\d\d(?::\d\d)?)(?:\.\d+)?)?(?:Z|([+-]\d\d):?(\d\d)?)?$/i;

/**
 * What Madrid's calendar and clock show at a moment, as a number to compare and subtract. Back ends
 * send dates by the hundred, nearly always in Madrid time, and those get here without a calendar.
 */
export const madridClock = (moment: Date): number => {
  const local = inMadrid(moment);
  return local.valueOf() + local.utcOffset() * 60_000;
};

/** The number of Madrid's day at a moment. */
export const madridDay = (moment: Date) => Math.floor(madridClock(moment) / DAY);

/** The first of some times of the day, "HH:mm:ss", that is still to come, or else midnight. */
export function nextOf(times: Iterable<string>, now: Date): number {
  const clock = madridClock(now);
  const today = clock - (clock % DAY);
  const ahead = [...new Set(times)]
    .map(time => Date.parse(`1970-01-01T${time}Z`))
    .filter(time => today + time >= clock);
  return now.getTime() + today + Math.min(DAY, ...ahead) - clock;
}

/** The others take a calendar, and lists read them again at each drawing. */
const converted = new Map<string, number>();

/** The same of a text with a date, or date and time; nothing for a missing or unreadable one. */
export function readClock(text?: string | null): number | undefined {
  const [, day, time = '00:00', hours, minutes = '00'] = TEXT.exec(text ?? '') ?? [];
  const written = Date.parse(`${day}T${time}Z`);
  if (!text || Number.isNaN(written)) return undefined;
  if (!hours && !/z$/i.test(text)) return written;
  const known = converted.get(text);
  if (known !== undefined) return known;
  const offset = Number(hours ?? 0) * 60 + Number(`${hours?.[0] ?? ''}${minutes}`);
  const clock = madridClock(new Date(written - offset * 60_000));
  converted.set(text, clock);
  return clock;
}

/** A back end's date as people read it, "DD/MM/YYYY"; empty when there is none. */
export function formatMadridDay(text?: string | null): string {
  const clock = readClock(text);
  if (clock === undefined) return '';
  const [year, month, day] = new Date(clock).toISOString().slice(0, 10).split('-');
  return `${day}/${month}/${year}`;
}
