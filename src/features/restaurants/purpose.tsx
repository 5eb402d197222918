import { type PropsWithChildren } from 'react';

import { FlowType } from '@/core/ordering/flowType';
import type { RootState } from '@/core/store';
import { ShopOnShow } from '@/features/ordering';

const shopFor =
  (flowType: FlowType) =>
  ({ deliveryTakeaway }: RootState) => ({ ...deliveryTakeaway, flowType });
const takeAway = shopFor(FlowType.TAKE_AWAY);
const visit = shopFor(FlowType.EMPTY);

interface PurposeProps {
  /** As the screen's route tells it. */
  takesAway?: boolean;
}

/** What people look at restaurants for: to order from them or to visit them, whatever lies in a basket. */
export const Purpose = ({ takesAway, children }: PropsWithChildren<PurposeProps>) => (
  <ShopOnShow value={takesAway ? takeAway : visit}>{children}</ShopOnShow>
);
