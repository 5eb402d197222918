import { BrandTypeIdEnum } from '@/core/brands';
import type { RootState } from '@/core/store';
import { userSelectors } from '@/features/account';
import { getTheme } from '@/theme';

/** Whom the commerce service is called for, and in which brand's shop. */
export interface Caller {
  /** The brand's code. */
  brand: string;
  isLoggedIn: boolean;
  /** The member's id in the member pool. */
  cognitoSub?: string;
}

/** Every call names a shop, also those that are about all brands. */
const ANY_BRAND = BrandTypeIdEnum.KIRO;

export const callerOf = (state: RootState, brand?: string): Caller => ({
  brand: brand ?? getTheme(state)?.brandTypeId ?? ANY_BRAND,
  isLoggedIn: !!state.user.isLoggedIn,
  cognitoSub: userSelectors.cognitoSubSelector(state),
});

/** Who uses the phone: what a guest has begun isn't the member's, nor the other way round. */
export const whoOrders = (state: RootState) => {
  const { isLoggedIn, cognitoSub } = callerOf(state);
  return [isLoggedIn, cognitoSub];
};
