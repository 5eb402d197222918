import { type BrandName, BRANDS } from '@/core/brands';
import { DATE_FORMAT, inMadrid, readMadrid } from '@/core/dates';

import type { NewsItem } from './service';

/** How news name the brand of a theme; the club's own name none. */
export const matchBrand = (themeName: string): string =>
  (BRANDS as Partial<typeof BRANDS>)[themeName as BrandName]?.contentName ?? '';

/** Two bounds count as whole days, a single one to the minute. One that can't be read is never met. */
export function validateDate(start: string, end: string, now: Date): boolean {
  const read = (text: string) => readMadrid(text, DATE_FORMAT['DD/MM/YYYY - HH:mm']);
  if (start && end) {
    const today = inMadrid(now).startOf('day').valueOf();
    return (
      read(start).startOf('day').valueOf() <= today && today <= read(end).startOf('day').valueOf()
    );
  }
  return (
    (!start || read(start).valueOf() < now.valueOf()) &&
    (!end || now.valueOf() < read(end).valueOf())
  );
}

/** What a brand has to tell at the moment, in the order given. */
export const visibleNews = (news: NewsItem[], themeName: string, now: Date) =>
  news.filter(
    ({ status, brand, startDate, endDate }) =>
      status !== '0' && brand === matchBrand(themeName) && validateDate(startDate, endDate, now),
  );
