import { navigate, SCREEN_NAMES } from '@/core/navigation';

import { useProfile, useUserSession } from '../../account';
import { useWayOn } from '../store/useWayOn';

/** Finds where to deliver: at the member's address, or around the device. */
export function useDelivery() {
  const { isLoggedIn } = useUserSession();
  const { contact } = useProfile();
  const goOnWithPosition = useWayOn();
  return {
    onValidateGeolocation: async () => {
      if (!isLoggedIn || !contact.direccion)
        return goOnWithPosition(() => navigate(SCREEN_NAMES.NEW_ADDRESS));
      navigate(SCREEN_NAMES.DELIVERY_ADDRESS);
      return { error: false };
    },
  };
}
