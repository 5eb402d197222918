import { NavigationContext } from '@react-navigation/native';
import { type ContextType, use, useEffect } from 'react';

import { pressBack } from './listen.web';
import { openModals } from './openModals';
import { learnStep, moveOverSpareStep, placeOfStep, stepBack, takeStepBack } from './steps';

const openAlert = () => [...document.querySelectorAll('dialog[open]')].at(-1);

/** Tells whether anything over the screens took the step. What can't be closed takes it too. */
function closeFront() {
  const alert = openAlert();
  const modal = openModals.at(-1);
  if (alert) alert.dispatchEvent(new Event('cancel'));
  else modal?.close();
  return !!(alert ?? modal);
}

function leaveSpareStep() {
  if (!closeFront()) return window.history.back();
  // What still stands there needs it again.
  setTimeout(() => {
    if (openAlert() || openModals.length) window.history.forward();
  });
}

/** Comes before the navigation's own listener. */
function onStep(event: PopStateEvent) {
  const { returnsBy } = stepBack;
  stepBack.returnsBy = undefined;
  const overSpare = returnsBy ? undefined : moveOverSpareStep();
  // The navigation takes the spare step and the first one for the same.
  if (overSpare || returnsBy === 'page') event.stopImmediatePropagation();
  if (overSpare === 'back') leaveSpareStep();
  if (overSpare || returnsBy) return;

  setTimeout(learnStep);
  // Nothing holds up a step forward.
  const here = placeOfStep();
  openModals.filter(({ isOfApp, place }) => isOfApp && place < here).forEach(it => it.close());
}
window.addEventListener('popstate', onStep, true);

type Navigation = ContextType<typeof NavigationContext>;

function stateOfAll(navigation: Navigation): unknown {
  const around = navigation?.getParent();
  return around ? stateOfAll(around) : navigation?.getState();
}

export function useStepBack() {
  const navigation = use(NavigationContext);
  useEffect(
    () =>
      navigation?.addListener('beforeRemove', event => {
        // The answer may be to leave the screen, or others with it.
        const isOwn = stepBack.isAnswering || event.defaultPrevented;
        if (window.event?.type !== 'popstate' || isOwn) return;
        const before = stateOfAll(navigation);
        stepBack.isAnswering = true;
        const isAnswered = closeFront() || pressBack();
        stepBack.isAnswering = false;
        if (!isAnswered) return;
        event.preventDefault();
        // Where the answer led elsewhere, the step stands.
        if (stateOfAll(navigation) === before) takeStepBack();
      }),
    [navigation],
  );
}
