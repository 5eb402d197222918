import { clock } from '@/core/clock';
import { delay } from '@/core/dates';

import type { Steps } from './assembly';

/** Leaves time to draw a frame and to answer a tap. */
const LONGEST_STEP_MS = 8;

/** Works while nobody has to wait for it. */
export async function inSteps<Result>(work: Steps<Result>): Promise<Result> {
  const now = () => clock.now().getTime();
  let start = now();
  for (;;) {
    const step = work.next();
    if (step.done) return step.value;
    if (now() - start < LONGEST_STEP_MS) continue;
    await delay(0);
    start = now();
  }
}
