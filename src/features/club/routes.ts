/*
 * Adds the club's screens and their params to the app-wide RouteParams type by declaration
 * merging; it leaves nothing at run time.
 */
import type { UserLevel } from '@/core/appContext';
import type { Inside } from '@/core/navigation';

import type { FilteredTab } from './coupons/types';

declare module '@/core/navigation' {
  interface RouteParams {
    EL_CLUB: undefined;
    HISTORIC: undefined;
    /**
     * With `| undefined` the route can also be opened without params.
     */
    WELCOME_VELARI: { navigateDeeplink?: boolean } | undefined;
    HOW_VELARI_WORKS: undefined;
    HOW_TO_OBTAIN_POINTS: { userLevel?: UserLevel } | undefined;
    PROMOTIONS: Inside<'Promos' | 'Ocio' | 'Canjeadas'> | undefined;
    Promos: undefined;
    Ocio: undefined;
    Canjeadas: undefined;
    /** `id` is the coupon's number. */
    PROMOTION_DETAIL: { tabName: FilteredTab; id: string };
    /**
     * Has no `| undefined`, so both params are required.
     */
    PROMOTION_PAY_GO: { tabName: FilteredTab; id: string };
  }
}
