import { useEffect, useEffectEvent, useState } from 'react';

import { useForm } from '@/core/forms';
import { useProfile, useUserSession } from '@/features/account';

import type { ReservationDraft, ReservationZones } from '../records';
import { useReservation } from '../useReservation';
import { guestRules, knownGuest, memberAsGuest } from './form';

const PERSON = ['name', 'lastName', 'email', 'phone'] as const;

/** A changed booking stays with whom it was made for; else members are who their profile says. */
export function useGuestForm(
  replaced: ReservationDraft | undefined,
  zones: ReservationZones['zones'],
) {
  const { isLoggedIn } = useUserSession();
  const { profile, contact } = useProfile();
  const { reservationData } = useReservation('reservationData');
  const [last] = useState(reservationData.reservationData);
  const member = memberAsGuest(profile, contact);
  const known = replaced ? knownGuest(replaced.reservationData, member) : knownGuest(member, last);
  const [first] = useState(known);
  const form = useForm(first, guestRules({ isLoggedIn, zones }));

  // The profile may arrive, or be changed, while the sheet lies open.
  const follow = useEffectEvent(() => {
    for (const field of PERSON) if (!form.touched[field]) form.reset(field, known[field]);
  });
  const person = PERSON.map(field => known[field]).join('\n');
  useEffect(() => follow(), [person]);
  return form;
}
