import { inMadrid } from '@/core/dates';
import { load, save, SENT_BOOKINGS } from '@/core/storage';

/**
 * The last booking at a restaurant that was sent and not answered. It outlives the app: who gives
 * up waiting and starts it anew must not book the same table twice.
 */
export interface SentBooking {
  date: string;
  /** Code of the booking that it was to take the place of, and that still stands. */
  replaced?: string;
}

const read = async () => (await load<Record<string, SentBooking>>(SENT_BOOKINGS)) ?? {};

const isAhead = (sent?: SentBooking) =>
  !!sent && (sent.date ?? '') >= inMadrid().format('YYYY-MM-DD');

export const sentTo = async (restaurant: string): Promise<SentBooking | undefined> => {
  const { [restaurant]: sent } = await read();
  return isAhead(sent) ? sent : undefined;
};

/** Without a booking, none there waits for its answer any more. */
export const rememberSent = async (restaurant: string, sent?: SentBooking) => {
  await save(SENT_BOOKINGS, { ...(await read()), [restaurant]: sent });
};

/** A booking that was cancelled can't stand beside the one that was to replace it. */
export const forgetReplaced = async (code: string) => {
  const all = await read();
  const cleared = Object.entries(all).map(([restaurant, { date, replaced }]) => [
    restaurant,
    { date, replaced: replaced === code ? undefined : replaced },
  ]);
  await save(SENT_BOOKINGS, Object.fromEntries(cleared));
};
