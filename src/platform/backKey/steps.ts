interface Step {
  key: string;
  index: number;
  url: string | null;
}
interface StepsOfPage extends EventTarget {
  canGoBack: boolean;
  currentEntry: Step | null;
}
/** Older browsers don't tell. */
const steps = (window as { navigation?: StepsOfPage }).navigation;

/** How many steps the browser has behind this one. */
export const placeOfStep = () => steps?.currentEntry?.index ?? 0;

/** How a step back is being answered. */
export const stepBack: { isAnswering: boolean; returnsBy?: 'navigation' | 'page' } = {
  isAnswering: false,
};

/** The first step that the navigation knows: it has forgotten what lies before a reload. */
let firstKnown = placeOfStep();

/** The navigation takes an answered step back, but only to one that it knows. */
export function takeStepBack() {
  stepBack.returnsBy = placeOfStep() < firstKnown ? 'page' : 'navigation';
  if (stepBack.returnsBy === 'page') window.history.forward();
}

/** Once a step has been answered or stands. */
export function learnStep() {
  if (!stepBack.returnsBy) firstKnown = Math.min(firstKnown, placeOfStep());
}

const SPARE = 'SPARE_STEP';
/** Outlives a reload, as the browser's steps do, unless the browser stores nothing. */
let spare: string | null = null;
try {
  spare = sessionStorage.getItem(SPARE);
} catch {}

/** On the page's first step the way back would leave the app: what it is to close needs one more. */
export function addSpareStep() {
  // What the answer opens stands on the step that the browser comes back to.
  const isAway = stepBack.isAnswering || stepBack.returnsBy;
  if (isAway || steps?.canGoBack !== false) return;
  window.history.pushState(window.history.state, '');
  spare = steps.currentEntry?.key ?? '';
  try {
    sessionStorage.setItem(SPARE, spare);
  } catch {}
}

let left: Step | undefined;
steps?.addEventListener('currententrychange', event => {
  left = (event as Event & { from: Step }).from;
});

/** Whether the browser has just gone from the spare step to the first one, or the other way. */
export function moveOverSpareStep(): 'back' | 'forward' | undefined {
  if (!left || !spare) return undefined;
  if (left.key === spare && !steps?.canGoBack) {
    // The screen may have changed its address since.
    window.history.replaceState(window.history.state, '', left.url);
    return 'back';
  }
  return left.index === 0 && steps?.currentEntry?.key === spare ? 'forward' : undefined;
}
