import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { navigate, SCREEN_NAMES, useIsInFront, useNavigation } from '@/core/navigation';
import { isOver } from '@/core/store';
import { showAlert } from '@/platform/alert';

import type { NewBooking } from '../records';
import { sentTo } from '../sentBookings';
import { UNANSWERED } from '../service';
import { createReservation } from '../slice';
import { useReservation } from '../useReservation';
import { REFUSED, UNKNOWN } from './dialogs';

/** What people are asked or told about the booking that they confirm. */
type Question = 'modify' | 'refused' | 'unanswered' | 'repeat';

/** For people whom a link has led away from the sheet for good: they must hear of it all the same. */
const tellLater = (title: string, name: string, code?: string) =>
  showAlert({
    title,
    message: name,
    buttons: [
      { text: 'Entendido', style: 'cancel' },
      ...(code
        ? [
            {
              text: 'Ver mi reserva',
              onPress: () => navigate(SCREEN_NAMES.RESERVE_CONFIRMATION, { code, from: 'reserve' }),
            },
          ]
        : []),
    ],
  });

/** Books the table, at most once, and then shows the booking. */
export function useBookOnce(booking: NewBooking) {
  const navigation = useNavigation();
  const reservation = useReservation();
  const [question, setQuestion] = useState<Question>();
  const [isCreating, setCreating] = useState(false);
  const isSent = useRef(false);
  const [code, setCode] = useState<string>();

  const { name, slug, reservationCode: former } = booking.restaurantData;

  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => void (isGone.current = true);
  }, []);

  const book = async () => {
    setQuestion(undefined);
    if (isSent.current) return;
    isSent.current = true;
    setCreating(true);
    const answer = await reservation.createReservation(booking);
    setCreating(false);
    if (createReservation.fulfilled.match(answer)) {
      if (former) void reservation.getCancelReservationM(former);
      const { id_reserv: made } = answer.payload;
      return isGone.current ? tellLater('Tu mesa está reservada', name, made) : setCode(made);
    }
    isSent.current = false;
    const { code: reason } = answer.error;
    // The app has told that there is no connection.
    if (answer.meta.condition || reason === 'OFFLINE' || isOver(answer.error)) return;
    const isUnanswered = reason === UNANSWERED;
    if (isGone.current) tellLater(isUnanswered ? UNKNOWN : REFUSED, name);
    else setQuestion(isUnanswered ? 'unanswered' : 'refused');
  };

  const submit = async () => {
    if (await sentTo(slug)) setQuestion('repeat');
    else if (former) setQuestion('modify');
    else void book();
  };

  const isInFront = useIsInFront();
  // Whoever left now would not learn whether the table is booked.
  usePreventRemove(isCreating && isInFront, () => undefined);

  const show = useEffectEvent(() => {
    navigation.popToTop();
    navigation.navigate(SCREEN_NAMES.RESERVE_CONFIRMATION, {
      code,
      from: 'reserve',
      dataPrevious: !!former,
    });
  });
  // Whoever has followed a link meanwhile sees it on the way back, not in the middle of something else.
  useEffect(() => {
    if (code && isInFront) show();
  }, [code, isInFront]);

  return { question, isCreating, submit, book, close: () => setQuestion(undefined) };
}
