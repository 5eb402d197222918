const inMadrid = new Intl.DateTimeFormat('en-CA', { timeZone: 'Europe/Madrid' });

/** The date so many days from today in Madrid, as "YYYY-MM-DD". */
export function day(fromToday: number): string {
  const date = new Date(`${inMadrid.format(new Date())}T00:00:00Z`);
  date.setUTCDate(date.getUTCDate() + fromToday);
  return date.toISOString().slice(0, 10);
}
