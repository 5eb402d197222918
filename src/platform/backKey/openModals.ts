import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

interface OpenModal {
  close: () => void;
  /** What the navigation marks the browser's step with on which it opened. */
  step: unknown;
  /** Belongs to no screen that would hide it. */
  isOfApp: boolean;
}

/** In a browser, the foremost last. */
export const openModals: OpenModal[] = [];

const stepsOfPage = () => (window as { navigation?: { canGoBack: boolean } }).navigation;

export function useOpenModal(isOpen: boolean, onRequestClose?: () => void) {
  const isOfApp = !use(NavigationContext);
  const close = useEffectEvent(() => onRequestClose?.());
  useEffect(() => {
    if (!isOpen) return;
    // On the page's first step the way back would leave the app: there it needs one to take.
    if (stepsOfPage()?.canGoBack === false) window.history.pushState(window.history.state, '');
    const modal = { close: () => close(), step: window.history.state?.id, isOfApp };
    openModals.push(modal);
    return () => void openModals.splice(openModals.indexOf(modal), 1);
  }, [isOpen, isOfApp]);
}
