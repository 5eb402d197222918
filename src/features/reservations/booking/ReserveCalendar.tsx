/*
 * The second step: a calendar in which the offered days are marked as enabled. Each new answer is
 * also judged here, and it can send people back a page or drop a chosen day that is no longer
 * offered.
 */
import { useEffect, useEffectEvent, useMemo } from 'react';

import { AlertCard } from '@/Components/Molecules/AlertCard';
import { CalendarReservation } from '@/Components/Organisms/CalendarReservation';
import { dayjs } from '@/core/dates';
import { dataOf } from '@/core/loading';
import { Colors } from '@/theme';

import { ReservationErrors } from '../records';
import { useDraft } from './draft';
import { Step } from './Step';
import type { Offer } from './useOffer';

interface ReserveCalendarProps {
  offer: Offer['days'];
  /** There is no day for so many, or the days could not be read. */
  onMissing: (reason: 'none' | 'failed') => void;
}

export function ReserveCalendar({ offer: { load }, onMissing }: ReserveCalendarProps) {
  const { draft, addStep, clearStep } = useDraft();
  const { date } = draft;
  const days = dataOf(load);

  const take = useEffectEvent(() => {
    if (load.status === 'failed') {
      // An unknown restaurant counts as having no days, since trying again would not help.
      const isUnknown = load.error.message === ReservationErrors.NotFoundRestaurant;
      onMissing(isUnknown ? 'none' : 'failed');
    } else if (days?.length === 0) onMissing('none');
    else if (days && date && !days.includes(date)) clearStep('date');
  });
  // Runs for a new `load` only; picking a day does not repeat the check.
  useEffect(() => take(), [load]);

  const marked = useMemo(
    () => Object.fromEntries((days ?? []).map(day => [day, { enabled: true }])),
    [days],
  );
  // Relies on the days being in ascending order. A last day of 2030-05-31 gives the limit
  // 2030-06-01, and UTC keeps the phone's time zone from shifting it.
  const last = days?.at(-1);

  return (
    <Step screenIndex={1} question="¿Para qué día quieres la reserva?">
      <CalendarReservation
        value={date}
        marked={marked}
        calendarLimit={last && dayjs.utc(last).add(1, 'day').format('YYYY-MM-DD')}
        addStep={addStep}
      />
      <AlertCard
        mode="generic"
        sizeDescription="s"
        descriptionColor={Colors.general.neutral[500]}
        description="Si no encuentras disponibilidad, desliza la flecha para ver los siguientes meses."
      />
    </Step>
  );
}
