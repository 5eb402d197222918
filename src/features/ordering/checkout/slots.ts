import { inMadrid } from '@/core/dates';
import {
  checkAvailabilityRestaurant,
  dayNames,
  DayType,
  formatHours,
  isStartingDay,
  type ScheduleRow,
} from '@/core/openingHours';
import { FlowType } from '@/core/ordering/flowType';

const DAY = 24 * 60;

function minuteOf(time = ''): number {
  const [, hours, minutes] = /^(\d{1,2}):(\d{2})$/.exec(time) ?? [];
  return Number(hours) * 60 + Number(minutes);
}

/** Whether a shift runs at that minute of its day. One that ends after midnight fills the day. */
function covers(open: string | undefined, close: string | undefined, minute: number) {
  const [from, to] = [minuteOf(open), minuteOf(close)];
  return from <= minute && (minute <= to || isStartingDay(close) || to < from);
}

const dayTypeOf = (flowType: FlowType) =>
  flowType === FlowType.DELIVERY ? DayType.delivery : DayType.takeAway;

const two = (n: number) => String(n).padStart(2, '0');

export interface SlotsAsked {
  horarioSf?: ScheduleRow[];
  flowType: FlowType;
  /** Minutes that the restaurant needs. */
  prepTime: number;
  now: Date;
}

/** The half hours of today, "HH:mm", for which an order can still be placed. */
export function timeSlots({ horarioSf, flowType, prepTime, now }: SlotsAsked): string[] {
  const dayType = dayTypeOf(flowType);
  const { filteredtempClose = [] } = checkAvailabilityRestaurant(horarioSf, dayType, now);
  if (filteredtempClose.length) return [];
  const today = inMadrid(now);
  const hours = formatHours(horarioSf, dayType).find(
    ({ day }) => day === dayNames[today.day()]?.id,
  );
  const ready = inMadrid(new Date(now.getTime() + prepTime * 60_000));
  if (!hours || !ready.isSame(today, 'day')) return [];

  const slots: string[] = [];
  const first = ready.minute() > 30 ? (ready.hour() + 1) * 60 : ready.hour() * 60 + 30;
  for (let minute = first; minute < DAY; minute += 30) {
    const { open, close, open2, close2 } = hours;
    if (covers(open, close, minute) || covers(open2, close2, minute))
      slots.push(`${two(Math.floor(minute / 60))}:${two(minute % 60)}`);
  }
  return slots;
}

/** The longest wait, in minutes, of a text like "20-30" or "45". */
export const longestWait = (waiting: string): number =>
  Number(waiting.includes('-') ? waiting.split('-')[1] : waiting);

/** When an order is wanted: at its time of today, or as soon as it can be ready. */
export function deliveryTime(slot: string | undefined, prepTime: number, now: Date) {
  if (!slot) return inMadrid(new Date(now.getTime() + prepTime * 60_000));
  const [hour = 0, minute = 0] = slot.split(':').map(Number);
  return inMadrid(now).hour(hour).minute(minute);
}

/**
 * Why an order can't be had when it is wanted: at a time that was chosen, or else as soon as
 * possible. Nothing when it can.
 */
export function timeProblem(asked: SlotsAsked, wanted?: Date): string | undefined {
  const { horarioSf, flowType, now } = asked;
  if (!wanted) {
    const { open } = checkAvailabilityRestaurant(horarioSf, dayTypeOf(flowType), now);
    return open ? undefined : 'El restaurante está cerrado ahora.';
  }
  const time = inMadrid(wanted);
  const slot = time.format('HH:mm');
  const isOffered = time.isSame(inMadrid(now), 'day') && timeSlots(asked).includes(slot);
  return isOffered ? undefined : `Ya no llegamos a las ${slot}.`;
}
