import { DAY, madridClock, nextOf } from '@/core/dates/madridClock';

import { groupBy } from './groupBy';
import type { MenuGroupRow, MenuPriceRow } from '../lists';
import { Check } from '../model';

/** The lists name few days, thousands of times. */
const days = new Map<string, string>();

/** "DD/MM/YYYY" as a text to compare; empty when it can't be read. */
function dayOf(date = ''): string {
  const known = days.get(date);
  if (known !== undefined) return known;
  const [, day, month, year] = /^(\d\d)\/(\d\d)\/(\d{4})$/.exec(date) ?? [];
  const read = year ? `${year}-${month}-${day}` : '';
  days.set(date, read);
  return read;
}

const isTime = (text = '') => /^\d\d:\d\d:\d\d$/.test(text);

function inMadridTexts(now: Date) {
  const shown = new Date(madridClock(now));
  const text = shown.toISOString();
  return { day: text.slice(0, 10), time: text.slice(11, 19), weekday: (shown.getUTCDay() + 6) % 7 };
}

/** The rows that hold now, highest order first. Their hours don't run past midnight. */
export function filterValidGroupsByDate(rows: MenuGroupRow[], now: Date): MenuGroupRow[] {
  const { day, time, weekday } = inMadridTexts(now);
  return rows
    .filter(({ DiasSemana, DeHora = '', HastaHora = '', DeFecha, AFecha }) => {
      if (DiasSemana?.[weekday] !== Check.enable || !isTime(DeHora) || !isTime(HastaHora))
        return false;
      const from = dayOf(DeFecha);
      return (
        DeHora <= time && time <= HastaHora && from !== '' && from <= day && day <= dayOf(AFecha)
      );
    })
    .sort((one, other) => (other.Orden ?? 0) - (one.Orden ?? 0));
}

/** When other rows will hold: as one's hours begin or end, or the day does. */
export const changesAt = (rows: MenuGroupRow[], now: Date): number =>
  nextOf(
    rows.flatMap(({ DeHora = '', HastaHora = '' }) => [DeHora, HastaHora].filter(isTime)),
    now,
  );

/** Served during a part of the day only. */
export const isRotating = ({ DeHora, HastaHora }: MenuGroupRow) =>
  DeHora !== '00:00:00' || HastaHora !== '23:59:59';

/** "A" in even ISO weeks, "B" in odd ones. */
export function weekIsEvenOrOdd(now: Date): 'A' | 'B' {
  const today = Math.floor(madridClock(now) / DAY);
  // A week belongs to the year of its Thursday; day 0 was one.
  const thursday = today - ((today + 3) % 7) + 3;
  const newYear = Date.UTC(new Date(thursday * DAY).getUTCFullYear(), 0) / DAY;
  return Math.floor((thursday - newYear) / 7) % 2 ? 'A' : 'B';
}

/** Each article's price of today: the newest that has come into force. A lone one holds anyway. */
export function pricesOn(rows: MenuPriceRow[], now: Date): Map<string, MenuPriceRow> {
  const today = inMadridTexts(now).day;
  const prices = new Map<string, MenuPriceRow>();
  for (const [article, all] of groupBy(rows, ({ IdArticulo }) => IdArticulo)) {
    const inForce = all.filter(({ FechaVigor }) => dayOf(FechaVigor) <= today);
    const price = (all.length === 1 ? all : inForce).reduce<MenuPriceRow | undefined>(
      (best, row) => (best && dayOf(best.FechaVigor) >= dayOf(row.FechaVigor) ? best : row),
      undefined,
    );
    if (price) prices.set(article, price);
  }
  return prices;
}
