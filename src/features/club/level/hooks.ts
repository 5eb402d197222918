import { useEffect, useMemo } from 'react';

import { type UserLevel } from '@/core/appContext';
import { clock } from '@/core/clock';
import { usePresent } from '@/core/clock/present';
import { madridDay } from '@/core/dates/madridClock';
import { useProfile } from '@/features/account';

import { useBenefits } from '../benefits';
import { expiringPoints, pointsInfo } from './rules';

/** What separates the member from the next level. Asks for the benefits of the level by itself. */
export function usePartnerLevelInfo(userLevel: UserLevel, points: number) {
  const { levelRanks } = useProfile();
  const { benefitLoader, benefitValue, foodDinner, getBenefits } = useBenefits();

  useEffect(() => {
    getBenefits(userLevel);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each level
  }, [userLevel]);

  const isKnown = foodDinner.length > 0;
  const info = useMemo(
    () =>
      isKnown ? pointsInfo({ level: userLevel, points, levelRanks, mealPoints: benefitValue }) : {},
    [isKnown, userLevel, points, levelRanks, benefitValue],
  );
  return { pointsInfo: info, benefitLoader };
}

/** The points that the member is about to lose. */
export function useExpiredPoints() {
  const { contact, findMember, loyalty } = useProfile();
  // They expire on a later day than today, and that changes at midnight.
  usePresent(madridDay);
  return {
    expiredPoints: expiringPoints(loyalty, clock.now()),
    getExpiredPoints: () => findMember(contact.email),
  };
}
