import { createContext, type ReactNode, use } from 'react';
import { type Animated } from 'react-native';

/** Height of the bar that stays when the panel has collapsed. */
export const HEADER_HEIGHT = 80;

export type CustomHeader = ReactNode | ((isHidden: boolean) => ReactNode);

export interface HeaderScrollState {
  /** How far the content has been scrolled. */
  animHeaderValue: Animated.Value;
  /** Measured size of what the panel holds; 0 until then. */
  headerHeight: number;
  headerWidth: number;
  /** The panel takes up no more than this. */
  maxHeight: number;
  backgroundColor: string;
  duduv: boolean;
  elevatedExpanded: boolean;
  header?: CustomHeader;
  HEADER_HEIGHT: number;
  /** The panel has collapsed. */
  isHidden: boolean;
  setIsHidden: (isHidden: boolean) => void;
}

type OutsideState = { animHeaderValue: 0; headerHeight: 0 } & Partial<
  Omit<HeaderScrollState, 'animHeaderValue' | 'headerHeight'>
>;

export const HeaderScrollContext = createContext<HeaderScrollState | OutsideState>({
  animHeaderValue: 0,
  headerHeight: 0,
});

export const useHeaderScrollContext = () => use(HeaderScrollContext);
