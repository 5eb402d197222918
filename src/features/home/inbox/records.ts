import { inMadrid } from '@/core/dates';
import { DAY } from '@/core/dates/madridClock';
import { asSent, type ReadBy, record, text } from '@/core/http/answers';

/** One message of the member's inbox, as the loyalty back end sends it. */
export const memberNotification = record(
  {
    notificationId: asSent,
    title: text,
    /** Names the link. */
    subtitle: text,
    message: text,
    link: text,
    /** "true" or "false": a text, not a truth value. */
    isRead: text,
    createdAt: text,
  },
  'notificationId',
);
export type MemberNotification = ReadBy<typeof memberNotification>;

export const isUnread = ({ isRead }: MemberNotification) => isRead === 'false';

/** The days that the inbox covers, today included; nothing without their number. */
export function getLapse(days: number | undefined, now: Date) {
  if (days === undefined) return undefined;
  const today = inMadrid(now);
  return { from: today.subtract(days, 'day').format('DDMMYY'), to: today.format('DDMMYY') };
}

const timeOf = ({ createdAt = '' }: MemberNotification) => Date.parse(createdAt) || 0;

export const newestFirst = (list: MemberNotification[]) =>
  [...list].sort((one, other) => timeOf(other) - timeOf(one));

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** How long ago a message came; its date from the second day on. */
export function getElapsedTime(createdAt: string | undefined, now: Date): string {
  const created = new Date(createdAt ?? '');
  const age = Math.max(0, now.getTime() - created.getTime());
  if (Number.isNaN(age)) return '';
  const whole = (unit: number) => Math.floor(Number((age / unit).toFixed(2)));
  if (age < HOUR) return `${whole(MINUTE)} min`;
  if (age < DAY) return `${whole(HOUR)} h`;
  return inMadrid(created).format('DD/MM/YY');
}
