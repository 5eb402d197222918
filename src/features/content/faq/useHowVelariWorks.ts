import { useCallback, useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/store';

import { getServicesFAQThunk } from './slice';

/** How the club works, asked for anew each time a screen opens. */
export function useHowVelariWorks() {
  const dispatch = useAppDispatch();
  const { error, data } = useAppSelector(state => state.faq);
  const reload = useCallback(() => void dispatch(getServicesFAQThunk()), [dispatch]);
  useEffect(reload, [reload]);
  return {
    isLoading: !data && !error,
    failed: !!error,
    reload,
    mainInfo: data?.howItWorks,
    faqInfo: data?.velariFAQ,
  };
}
