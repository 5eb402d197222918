/*
 * Gives components the benefits state and a way to ask for it. Nothing is fetched until
 * getBenefits is called, and the results are shared through the store by all who use the hook.
 */
import { useCallback } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/store';

import { readPoints } from './catalog';
import { benefitsSelectors, getServicesBenefitsThunk } from './slice';

/** What each level gives, and what a meal is worth at the level asked for. */
export function useBenefits() {
  const dispatch = useAppDispatch();
  const foodDinner = useAppSelector(benefitsSelectors.foodDinnerSelector);
  return {
    benefitLoader: useAppSelector(benefitsSelectors.benefitsLoaderSelector),
    benefitError: useAppSelector(benefitsSelectors.benefitsErrorSelector),
    benefits: useAppSelector(benefitsSelectors.benefitsSelector),
    generalBenefits: useAppSelector(benefitsSelectors.generalBenefitsSelector),
    innerBenefits: useAppSelector(benefitsSelectors.innerBenefitsSelector),
    foodDinner,
    /** 0 until it is known. */
    benefitValue: readPoints(foodDinner[0]?.OMN_BenefitValue__c),
    getBenefits: useCallback(
      async (level?: string) => {
        // The promise carries no result: the outcome shows in the store's values, benefitError
        // among them.
        await dispatch(getServicesBenefitsThunk(level));
      },
      [dispatch],
    ),
  };
}
