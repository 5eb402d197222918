/*
 * Gives screens the named parameters held in the `cms` state, the means to load them, and the ids
 * of the plastic bags, which callers without a hook can also get.
 */
import { useCallback } from 'react';

import { cmsValue, getCmsDataThunk, type ParameterName, type ParameterValue } from '@/core/cms';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/store';

const PLASTIC_BAGS = [
  'plasticbagdorrels',
  'plasticbagquentas',
  'plasticbagpellini',
  'plasticbagkiro',
] as const;

export const plasticBagIds = (state: Pick<RootState, 'cms'>): string[] =>
  PLASTIC_BAGS.flatMap(variable => cmsValue(state, variable));

/** Named parameters of the content service. */
export function useCms() {
  const dispatch = useAppDispatch();
  const cms = useAppSelector(state => state.cms);
  // Keeps its identity while `dispatch` does, so an effect can depend on it without running after
  // each render.
  const getCmsData = useCallback(() => dispatch(getCmsDataThunk()), [dispatch]);
  return {
    loading: cms.isLoading,
    called: cms.called,
    getCmsData,
    getCmsDataParam: <Name extends ParameterName>(
      variable: Name,
      fallback?: ParameterValue<Name>,
    ) => cmsValue({ cms }, variable, fallback),
    getFullPlasticBagValues: () => plasticBagIds({ cms }),
  };
}
