/*
 * Takes a booking from the press on confirm to the confirmation screen, asking or telling people
 * what they need to know on the way. submit() either puts a question or goes straight to book(),
 * and the dialogs' answers lead back to book(), repeat() or close().
 */
import { useState } from 'react';

import { SCREEN_NAMES, useNavigation } from '@/core/navigation';

import type { ReplacedReservation } from '../routes';
import { UNANSWERED } from '../service';
import { createReservation } from '../slice';
import { useReservation } from '../useReservation';

/** What people are asked or told about the booking that they confirm. */
type Question = 'modify' | 'refused' | 'unanswered' | 'repeat';

/** Books the table, at most once, and then shows the booking. */
export function useBooking(replaced: ReplacedReservation | undefined) {
  const navigation = useNavigation();
  const reservation = useReservation();
  const [question, setQuestion] = useState<Question>();

  const book = async () => {
    setQuestion(undefined);
    // The thunk's promise resolves even when the request fails, so the outcome is read from the
    // action and no catch is needed.
    const answer = await reservation.createReservation();
    if (!createReservation.fulfilled.match(answer)) {
      // condition is true when the thunk was held back before it ran: nothing was sent, so there
      // is nothing to tell.
      if (answer.meta.condition) return;
      return setQuestion(answer.error.code === UNANSWERED ? 'unanswered' : 'refused');
    }
    void reservation.getReservation(answer.payload.id_reserv);
    const former = replaced?.restaurantData.reservationCode;
    // The former booking is cancelled only now that the new one exists; a failure further up
    // returns first and leaves it standing.
    if (former) void reservation.getCancelReservationM(former);
    // Clears the sheet from the stack first, so that going back from the confirmation does not
    // lead into it again.
    navigation.popToTop();
    navigation.navigate(SCREEN_NAMES.RESERVE_CONFIRMATION, {
      code: answer.payload.id_reserv,
      from: 'reserve',
      dataPrevious: !!replaced,
    });
  };

  const submit = () => {
    const { unanswered, restaurantData } = reservation;
    // The open question of an earlier request comes before that of a change, since a second table
    // might be booked by mistake.
    if (unanswered?.restaurant === restaurantData.slug) setQuestion('repeat');
    else if (replaced) setQuestion('modify');
    else void book();
  };

  /** People have made sure that no table is theirs. */
  const repeat = () => {
    // Must go before booking, or the next submit would ask about the old request again.
    reservation.forgetUnanswered();
    void book();
  };

  return { question, submit, book, repeat, close: () => setQuestion(undefined) };
}
