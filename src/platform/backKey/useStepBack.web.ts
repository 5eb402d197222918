import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';

import { pressBack } from './listen.web';
import { openModals, placeOfStep } from './openModals';

/** Tells whether anything took the step. What can't be closed takes it too. */
function answerStep() {
  const alert = [...document.querySelectorAll('dialog[open]')].at(-1);
  const modal = openModals.at(-1);
  if (alert) alert.dispatchEvent(new Event('cancel'));
  else if (modal) modal.close();
  else return pressBack();
  return true;
}

let isAnswering = false;
let isAnswered = false;

/** Comes before the navigation's own listener. */
function onStep(event: PopStateEvent) {
  // The navigation takes an answered step back.
  if (isAnswered) return void (isAnswered = false);
  const modal = openModals.at(-1);
  if (modal && modal.step === event.state?.id) {
    // The page's first step: the navigation knows of no other one.
    event.stopImmediatePropagation();
    answerStep();
    return;
  }
  // Nothing holds up a step forward.
  const here = placeOfStep();
  openModals.filter(({ isOfApp, place }) => isOfApp && place < here).forEach(it => it.close());
}
window.addEventListener('popstate', onStep, true);

export function useStepBack() {
  const navigation = use(NavigationContext);
  useEffect(
    () =>
      navigation?.addListener('beforeRemove', event => {
        // The answer may be to leave the screen, or others with it.
        if (window.event?.type !== 'popstate' || isAnswering || event.defaultPrevented) return;
        isAnswering = true;
        isAnswered = answerStep();
        isAnswering = false;
        if (isAnswered) event.preventDefault();
      }),
    [navigation],
  );
}
