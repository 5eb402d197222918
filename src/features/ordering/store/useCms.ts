import { useCallback } from 'react';

import { cmsValue, getCmsDataThunk } from '@/core/cms';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/store';

/** Article ids of the brands' plastic bags, where the content service names no others. */
const PLASTIC_BAGS = {
  plasticbagdorrels: '64-00005',
  plasticbagquentas: '31',
  plasticbagpellini: '33',
  plasticbagkiro: '32',
};

export const plasticBagIds = (state: Pick<RootState, 'cms'>): string[] =>
  Object.entries(PLASTIC_BAGS).flatMap(([variable, fallback]) =>
    cmsValue(state, variable, fallback).replaceAll(' ', '').split(','),
  );

/** Named parameters of the content service. */
export function useCms() {
  const dispatch = useAppDispatch();
  const cms = useAppSelector(state => state.cms);
  const getCmsData = useCallback(() => dispatch(getCmsDataThunk()), [dispatch]);
  return {
    loading: cms.isLoading,
    called: cms.called,
    getCmsData,
    getCmsDataParam: (variable: string, fallback?: string) => cmsValue({ cms }, variable, fallback),
    getFullPlasticBagValues: () => plasticBagIds({ cms }),
  };
}
