export interface CalendarEvent {
  /** The same text for the same event: a later entry then takes the place of an earlier one. */
  id: string;
  title: string;
  /** Start, end, and when this was written: ISO texts in UTC. */
  start: string;
  end: string;
  writtenAt: string;
  notes: string;
}

/** Offers the event to the calendar; people decide there whether to keep it. */
export type AddToCalendar = (event: CalendarEvent) => Promise<void>;
