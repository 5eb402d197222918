import { type RefObject } from 'react';
import { type View } from 'react-native';

/** In a browser: moves the focus into a panel while it is open, and back afterwards. */
export const useFocusInside = (_panel: RefObject<View | null>, _isOpen: boolean) => undefined;

/** In a browser: gives a control the focus again that it loses while it can't be pressed. */
export const useFocusKept = (_control: RefObject<View | null>, _isBusy: boolean) => undefined;

/** In a browser: keeps the focus out of an area that something else covers. */
export const useCovered = (_area: RefObject<View | null>, _isCovered: boolean) => undefined;

/** In a browser: hands the focus on to what comes in a frame's place. */
export const useFocusHandedOn = (_frame: RefObject<View | null>) => undefined;

/** A phone's screen readers find their place by themselves. */
export const useFocusOnReturn = (_isInFront: boolean) => undefined;
