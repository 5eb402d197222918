import { usePromos } from '@/features/club';

/** How many steps paying the bill takes: one more for those who may take off a promotion. */
export const usePaySteps = () => (usePromos('POS').promotions.length ? 4 : 3);
