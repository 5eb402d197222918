/*
 * Maps each slide to its analytics events and sends them whenever the slide comes into view, so
 * going back to one sends them again.
 */
import { type OnboardingSlideContent } from './slides';

/**
 * The last slide reports `process_finished` as soon as it is seen, not when its button is pressed.
 */
const steps: Record<OnboardingSlideContent['key'], { events: string[]; name: string }> = {
  'slide-1': { events: ['process_start', 'step1'], name: 'nos reinventamos' },
  'slide-2': { events: ['step2'], name: 'más sabores' },
  'slide-3': { events: ['step3'], name: 'más opciones' },
  'slide-4': { events: ['process_finished', 'step4'], name: 'más promos' },
};

/** Records that a slide is being seen. */
export function recordStep(
  key: OnboardingSlideContent['key'],
  registerEvent: (name: string, variables: Record<string, string>) => void,
) {
  const { events, name } = steps[key];
  for (const event of events) {
    registerEvent(event, {
      processFunnelType: 'onboarding',
      contentGroup1: 'onboarding',
      contentGroup2: name,
      contentScreenName: name,
      processStepDescription: name,
    });
  }
}
