import { inMadrid } from '@/core/dates';
import { load, remove, save } from '@/core/storage';

/**
 * The bookings that were sent and not answered, each restaurant's day. They outlive the app: who
 * gives up waiting and starts it anew must not book the same table twice.
 */
const SENT_BOOKINGS = 'SENT_BOOKINGS';

const read = async () => (await load<Record<string, string>>(SENT_BOOKINGS)) ?? {};

export const rememberSent = async (restaurant: string, date: string) => {
  await save(SENT_BOOKINGS, { ...(await read()), [restaurant]: date });
};

/** It has been answered, or found; with a date, only when it was for that day. */
export const forgetSent = async (restaurant: string, date?: string) => {
  const { [restaurant]: sentFor, ...others } = await read();
  if (sentFor && (!date || date === sentFor)) await save(SENT_BOOKINGS, others);
};

/** Somebody else is about to use the phone. */
export const forgetSentBookings = () => remove(SENT_BOOKINGS);

export const mayBeBooked = async (restaurant: string) =>
  ((await read())[restaurant] ?? '') >= inMadrid().format('YYYY-MM-DD');
