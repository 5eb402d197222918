/*
 * Gathers session, profile and club values from three hooks and sends them to the store as one
 * analytics update. The effect runs after the first render and again whenever one of the listed
 * values changes, so a profile that arrives late is sent then.
 */
import { useEffect } from 'react';

import { updateAnalyticsThunk } from '@/core/analytics';
import { useAppContextProvider } from '@/core/appContext';
import { useAppDispatch } from '@/core/store';
import { useProfile, useUserSession } from '@/features/account';

/** Keeps the analytics records in step with who is using the app. */
export function useAnalyticsData() {
  const dispatch = useAppDispatch();
  const { isLoggedIn } = useUserSession();
  const { contact, flatProfile } = useProfile();
  const { userLevel: level, userPoints: points } = useAppContextProvider();
  const memberNumber = contact.partnerId;
  // Without a flat profile these four are undefined, and the update still goes out with them.
  const { marcaPreferida, codigoPostal, fechaNacimiento, email } = flatProfile ?? {};
  useEffect(() => {
    void dispatch(
      updateAnalyticsThunk({
        isLoggedIn,
        memberNumber,
        favoriteBrandId: marcaPreferida,
        postalCode: codigoPostal,
        birthDate: fechaNacimiento,
        email,
        level,
        points,
      }),
    );
  }, [
    codigoPostal,
    dispatch,
    email,
    fechaNacimiento,
    isLoggedIn,
    level,
    marcaPreferida,
    memberNumber,
    points,
  ]);
}
