import { useEffect, useEffectEvent, useMemo } from 'react';

import { AlertCard } from '@/Components/Molecules/AlertCard';
import { CalendarReservation } from '@/Components/Organisms/CalendarReservation';
import { dayjs } from '@/core/dates';
import { Colors } from '@/theme';

import { ReservationErrors } from '../records';
import { getCalendarAvailability } from '../slice';
import { useReservation } from '../useReservation';
import { Step } from './Step';

interface ReserveCalendarProps {
  /** There is no day for so many, or the days could not be read. */
  onMissing: (reason: 'none' | 'failed') => void;
}

export function ReserveCalendar({ onMissing }: ReserveCalendarProps) {
  const reservation = useReservation('reservationData', 'calendarAvailability');
  const { reservationData, calendarAvailability: days, addStep } = reservation;
  const { assistants, date } = reservationData;

  const { getCalendarAvailability: ask } = reservation;
  const take = useEffectEvent((answer: Awaited<ReturnType<typeof ask>>) => {
    if (!getCalendarAvailability.fulfilled.match(answer)) {
      if (answer.meta.aborted) return;
      const isUnknown = answer.error.message === ReservationErrors.NotFoundRestaurant;
      onMissing(isUnknown ? 'none' : 'failed');
    } else if (!answer.payload.length) onMissing('none');
    else if (date && !answer.payload.includes(date)) reservation.clearStep('date');
  });
  useEffect(() => {
    const asked = ask(String(assistants));
    void asked.then(take);
    return () => asked.abort();
  }, [ask, assistants]);

  const marked = useMemo(
    () => Object.fromEntries((days ?? []).map(day => [day, { enabled: true }])),
    [days],
  );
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
