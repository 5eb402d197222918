import { useAppSelector } from '@/core/store';

import { useOnOpening } from '../opening';
import { getServicesFAQThunk } from './slice';

/** How the club works, asked for anew each time a screen opens. */
export function useHowVelariWorks() {
  const { error, data } = useAppSelector(state => state.faq);
  const reload = useOnOpening(getServicesFAQThunk);
  return {
    isLoading: !data && !error,
    failed: !!error,
    reload,
    mainInfo: data?.howItWorks,
    faqInfo: data?.velariFAQ,
  };
}
