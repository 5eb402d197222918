import { useWaitHere } from '@/core/navigation';
import { useGeolocation } from '@/features/restaurants';

/** Goes on once the device's position is known, unless people have turned to something else. */
export function useWayOn() {
  const { getLocation } = useGeolocation();
  const waitHere = useWaitHere();
  return async (goOn: () => void) => {
    const isAwaited = waitHere();
    const found = await getLocation();
    if (!isAwaited()) return { error: false };
    if (found) goOn();
    return { error: !found };
  };
}
