import { useCallback, useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/store';

import { readPoints } from './catalog';
import { benefitsSelectors, getServicesBenefitsThunk } from './slice';

/** What each level gives, and what a meal is worth at the level asked for. */
export function useBenefits() {
  const dispatch = useAppDispatch();
  const foodDinner = useAppSelector(benefitsSelectors.foodDinnerSelector);
  const [benefitValue, setBenefitValue] = useState(0);

  // While the benefits load again there is none, and the last known value stays.
  const value = foodDinner[0]?.OMN_BenefitValue__c;
  const points = value ? readPoints(value) : benefitValue;
  if (points !== benefitValue) setBenefitValue(points);

  return {
    benefitLoader: useAppSelector(benefitsSelectors.benefitsLoaderSelector),
    benefits: useAppSelector(benefitsSelectors.benefitsSelector),
    generalBenefits: useAppSelector(benefitsSelectors.generalBenefitsSelector),
    innerBenefits: useAppSelector(benefitsSelectors.innerBenefitsSelector),
    foodDinner,
    benefitValue: points,
    getBenefits: useCallback(
      async (level?: string) => {
        await dispatch(getServicesBenefitsThunk(level));
      },
      [dispatch],
    ),
  };
}
