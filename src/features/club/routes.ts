import type { UserLevel } from '@/core/appContext';
import type { Inside } from '@/core/navigation';

import type { Coupon, TabName } from './promotions';

declare module '@/core/navigation' {
  interface RouteParams {
    EL_CLUB: undefined;
    HISTORIC: undefined;
    WELCOME_VELARI: { navigateDeeplink?: boolean } | undefined;
    HOW_VELARI_WORKS: undefined;
    HOW_TO_OBTAIN_POINTS: { userLevel?: UserLevel } | undefined;
    PROMOTIONS: Inside<'Promos' | 'Ocio' | 'Canjeadas'> | undefined;
    Promos: undefined;
    Ocio: undefined;
    Canjeadas: undefined;
    PROMOTION_DETAIL: { tabName: TabName; item: Coupon };
    PROMOTION_PAY_GO: { tabName: TabName; item: Coupon };
  }
}
