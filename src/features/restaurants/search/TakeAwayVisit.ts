/*
 * Renders nothing: mounting it registers two events on the order screen, `process_start` and then
 * `step1`, which share the funnel fields of `step` and differ in `eventName`.
 */
import { useRegisterNavigation } from '@/core/analytics';
import { SCREEN_NAMES } from '@/core/navigation';

const step = {
  processFunnelType: 'take away',
  contentGroup1: 'take away',
  contentGroup2: 'restaurantes',
  contentScreenName: 'restaurantes',
  processStepDescription: 'restaurantes',
};

/** Writes that people have set out to order. */
export function TakeAwayVisit() {
  useRegisterNavigation(SCREEN_NAMES.ORDER_SCREEN, { ...step, eventName: 'process_start' });
  useRegisterNavigation(SCREEN_NAMES.ORDER_SCREEN, { ...step, eventName: 'step1' });
  return null;
}
