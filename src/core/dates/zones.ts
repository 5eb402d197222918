import type { Dayjs, PluginFunc } from 'dayjs';

/** All calendar rules count here, whatever zone the device is in. */
export const TIME_ZONE = 'Europe/Madrid';

const formats = new Map<string, Intl.DateTimeFormat>();

function formatFor(zone: string) {
  let format = formats.get(zone);
  if (!format) {
    format = new Intl.DateTimeFormat('en-US', {
      timeZone: zone,
      hour12: false,
      year: 'numeric',
      month: 'numeric',
      day: 'numeric',
      hour: 'numeric',
      minute: 'numeric',
      second: 'numeric',
    });
    formats.set(zone, format);
  }
  return format;
}

/** What a clock in the zone shows, written as a UTC moment. */
function wallClock(moment: Date, zone: string): Date {
  const shown = Object.fromEntries(
    formatFor(zone)
      .formatToParts(moment)
      .map(part => [part.type, Number(part.value)]),
  ) as Record<'year' | 'month' | 'day' | 'hour' | 'minute' | 'second', number>;
  // Some platforms write midnight as 24.
  const hour = shown.hour % 24;
  return new Date(
    Date.UTC(shown.year, shown.month - 1, shown.day, hour, shown.minute, shown.second) +
      moment.getMilliseconds(),
  );
}

/**
 * The date library turns a moment into a zone's time by reading back a text that the platform wrote
 * for people, and some phones write it with blanks that they can't read. This takes its place.
 */
export const steadyZones: PluginFunc = (_options, DayjsClass, dayjs) => {
  DayjsClass.prototype.tz = function (this: Dayjs, zone = TIME_ZONE, keepLocalTime) {
    if (!this.isValid()) return this;
    const local = keepLocalTime
      ? this.format('YYYY-MM-DDTHH:mm:ss.SSS')
      : wallClock(this.toDate(), zone).toISOString().slice(0, -1);
    const offset = keepLocalTime
      ? dayjs.tz(local, zone).utcOffset()
      : Math.round((Date.parse(`${local}Z`) - this.valueOf()) / 60_000);
    const moved = dayjs(local).utcOffset(offset, true) as Dayjs & { $x: { $timezone?: string } };
    moved.$x.$timezone = zone;
    return moved;
  };
};
