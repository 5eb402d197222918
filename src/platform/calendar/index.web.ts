import { toICalendar } from './iCalendar';
import type { AddToCalendar } from './types';

/** Downloads a file that any calendar opens. */
export const addToCalendar: AddToCalendar = async event => {
  const file = new Blob([toICalendar(event)], { type: 'text/calendar;charset=utf-8' });
  const address = URL.createObjectURL(file);
  Object.assign(document.createElement('a'), {
    href: address,
    download: `${event.id}.ics`,
  }).click();
  // The browser reads the file after the click.
  setTimeout(() => URL.revokeObjectURL(address), 60_000);
};
