import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

interface OpenModal {
  close: () => void;
  /** What the navigation marks the browser's step with on which it opened. */
  step: unknown;
  /** How many steps the browser had behind it. */
  place: number;
  /** Belongs to no screen that would hide it. */
  isOfApp: boolean;
}

/** In a browser, the foremost last. */
export const openModals: OpenModal[] = [];

interface StepsOfPage {
  canGoBack: boolean;
  currentEntry: { index: number } | null;
}
/** Older browsers don't tell. */
const stepsOfPage = () => (window as { navigation?: StepsOfPage }).navigation;
export const placeOfStep = () => stepsOfPage()?.currentEntry?.index ?? 0;

export function useOpenModal(isOpen: boolean, onRequestClose?: () => void) {
  const isOfApp = !use(NavigationContext);
  const close = useEffectEvent(() => onRequestClose?.());
  useEffect(() => {
    if (!isOpen) return;
    // On the page's first step the way back would leave the app: there it needs one to take.
    if (stepsOfPage()?.canGoBack === false) window.history.pushState(window.history.state, '');
    const step = window.history.state?.id;
    const modal = { close: () => close(), step, place: placeOfStep(), isOfApp };
    openModals.push(modal);
    return () => void openModals.splice(openModals.indexOf(modal), 1);
  }, [isOpen, isOfApp]);
}
