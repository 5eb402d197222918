/*
 * Builds a calendar event from the booking and offers to save it, or renders nothing when the
 * booking has no readable day and hour.
 */
import { Button } from '@/Components/Atoms/Button';
import { clock } from '@/core/clock';
import { addToCalendar } from '@/platform/calendar';

import { calendarEventOf, type ConfirmationData } from './rules';

export function SaveOnCalendarButton({ confirmationData }: { confirmationData: ConfirmationData }) {
  const event = calendarEventOf(confirmationData, clock.now());
  if (!event) return null;
  // A calendar that fails to open is logged and goes no further, so the booking on screen is left
  // as it was.
  const save = () =>
    addToCalendar(event).catch((error: unknown) =>
      console.debug('The calendar did not open:', error instanceof Error ? error.message : error),
    );
  return <Button mode="text" iconLeft="calendar" label="Añadir al calendario" onPress={save} />;
}
