import { Skeleton } from '@/Components/Atoms/Skeleton';

/** Stands in for a list of benefits that is still loading. */
export const BenefitsPlaceholder = () =>
  [1, 2, 3].map(bar => <Skeleton key={bar} width="100%" height={32} borderRadius={8} />);
