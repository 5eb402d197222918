import { useCallback, useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/store';

import { readPoints } from './catalog';
import { benefitsSelectors, getServicesBenefitsThunk } from './slice';

/** What each level gives, and how many meals are worth a number of points. */
export function useBenefits() {
  const dispatch = useAppDispatch();
  const foodDinner = useAppSelector(benefitsSelectors.foodDinnerSelector);
  const [benefitValue, setBenefitValue] = useState(0);
  const [nDishes, setNDishes] = useState(0);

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
    nDishes,
    setNDishes,
    /** None while the worth of a meal isn't known. */
    calculateDishes: useCallback(
      (missingPoints: number) => setNDishes(points > 0 ? Math.ceil(missingPoints / points) : 0),
      [points],
    ),
    getBenefits: useCallback(
      async (level?: string) => {
        await dispatch(getServicesBenefitsThunk(level));
      },
      [dispatch],
    ),
  };
}
