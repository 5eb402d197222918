import { useState } from 'react';

import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { isOver } from '@/core/store';

import type { ReplacedReservation } from '../routes';
import { sentTo } from '../sentBookings';
import { UNANSWERED } from '../service';
import { createReservation } from '../slice';
import { useReservation } from '../useReservation';

/** What people are asked or told about the booking that they confirm. */
type Question = 'modify' | 'refused' | 'unanswered' | 'repeat';

/** Books the table, at most once, and then shows the booking. */
export function useBookOnce(replaced: ReplacedReservation | undefined) {
  const navigation = useNavigation();
  const reservation = useReservation('restaurantData');
  const [question, setQuestion] = useState<Question>();

  const former = replaced?.restaurantData.reservationCode;

  const book = async () => {
    setQuestion(undefined);
    const answer = await reservation.createReservation(former);
    if (!createReservation.fulfilled.match(answer)) {
      const { code } = answer.error;
      // It is on its way already, or the app has told that there is no connection.
      if (answer.meta.condition || code === 'OFFLINE' || isOver(answer.error)) return;
      return setQuestion(code === UNANSWERED ? 'unanswered' : 'refused');
    }
    if (former) void reservation.getCancelReservationM(former);
    navigation.popToTop();
    navigation.navigate(SCREEN_NAMES.RESERVE_CONFIRMATION, {
      code: answer.payload.id_reserv,
      from: 'reserve',
      dataPrevious: !!replaced,
    });
  };

  const submit = async () => {
    if (await sentTo(reservation.restaurantData.slug)) setQuestion('repeat');
    else if (replaced) setQuestion('modify');
    else void book();
  };

  return { question, former, submit, book, close: () => setQuestion(undefined) };
}
