import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';

import { addSpareStep, placeOfStep } from './steps';

interface OpenModal {
  close: () => void;
  /** How many steps the browser had behind it. */
  place: number;
  /** Belongs to no screen that would hide it. */
  isOfApp: boolean;
}

/** In a browser, the foremost last. */
export const openModals: OpenModal[] = [];

export function useOpenModal(isOpen: boolean, onRequestClose?: () => void) {
  const isOfApp = !use(NavigationContext);
  const close = useEffectEvent(() => onRequestClose?.());
  useEffect(() => {
    if (!isOpen) return;
    addSpareStep();
    const modal = { close: () => close(), place: placeOfStep(), isOfApp };
    openModals.push(modal);
    return () => void openModals.splice(openModals.indexOf(modal), 1);
  }, [isOpen, isOfApp]);
}
