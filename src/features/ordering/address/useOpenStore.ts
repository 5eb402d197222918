import { useState } from 'react';

import { SCREEN_NAMES, useNavigation, useWaitHere } from '@/core/navigation';

import { useCms } from '../store/useCms';
import { useDelivery } from './useDelivery';

/** Leads from the delivery address to the menu of the restaurant that delivers there. */
export function useOpenStore() {
  const navigation = useNavigation();
  const waitHere = useWaitHere();
  const { getStore } = useDelivery();
  const { getCmsData } = useCms();
  const [isOpening, setIsOpening] = useState(false);
  /** Why nothing is delivered. */
  const [problem, setProblem] = useState<'noStore' | 'closed'>();

  const showMenu = async () => {
    const isAwaited = waitHere();
    await getCmsData();
    if (isAwaited()) navigation.navigate(SCREEN_NAMES.ORDER_SCREEN);
  };
  return {
    isOpening,
    openStore: async () => {
      setIsOpening(true);
      await getStore(showMenu, opensAt => setProblem(opensAt ? 'closed' : 'noStore'));
      setIsOpening(false);
    },
    problem,
    leave: () => {
      setProblem(undefined);
      navigation.navigate(SCREEN_NAMES.HOME);
    },
  };
}
