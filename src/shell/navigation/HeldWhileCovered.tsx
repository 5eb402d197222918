import { type ParamListBase, type RouteProp, useNavigationState } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { ReactReduxContext } from 'react-redux';

import { accountRoutes, mainRoutes, profileRoutes } from './routes';

const screens = new Map(
  [...accountRoutes, ...mainRoutes, ...profileRoutes].map(row => [row.name as string, row]),
);
const showsPrevious = (name: string) =>
  screens.get(name)?.options?.presentation === 'transparentModal';

/** Whether nothing can be seen of what lies around a screen. */
const Covered = createContext(false);

export interface OpenScreen {
  route: RouteProp<ParamListBase>;
  navigation: NativeStackNavigationProp<ParamListBase>;
  children: ReactNode;
}

function useIsCovered({ route, navigation }: OpenScreen) {
  const isAroundCovered = useContext(Covered);
  const isUnderAnother = useNavigationState(({ routes, index }) => {
    const own = routes.findIndex(({ key }) => key === route.key);
    return routes.slice(own + 1, index + 1).some(({ name }) => !showsPrevious(name));
  });
  // On a phone it also shows while the screen above it slides away, or is drawn aside by a finger.
  const [isMovingIn, setIsMovingIn] = useState(false);
  useEffect(
    () => navigation.addListener('transitionStart', ({ data }) => setIsMovingIn(!data.closing)),
    [navigation],
  );
  return isAroundCovered || (isUnderAnother && !isMovingIn);
}

/**
 * A screen that can't be seen isn't drawn for what changes in the store: that is made up for when
 * it comes back, in the same drawing that tells it so. Its own state, effects and calls go on.
 */
export function HeldWhileCovered(screen: OpenScreen) {
  const isCovered = useIsCovered(screen);
  const isStack = !screens.has(screen.route.name);
  return (
    <Covered.Provider value={isCovered}>
      {isStack ? screen.children : <Held isCovered={isCovered}>{screen.children}</Held>}
    </Covered.Provider>
  );
}

function Held({ isCovered, children }: { isCovered: boolean; children: ReactNode }) {
  const redux = useContext(ReactReduxContext)!;
  const isHeld = useRef(isCovered);
  useLayoutEffect(() => {
    isHeld.current = isCovered;
  }, [isCovered]);

  const [left, setLeft] = useState<unknown>();
  const [returns, setReturns] = useState(0);
  if (isCovered !== !!left) {
    const state = redux.store.getState();
    setLeft(isCovered ? state : undefined);
    if (!isCovered && state !== left) setReturns(returns + 1);
  }

  const value = useMemo(
    () => ({
      ...redux,
      // A new one makes everything that reads the store do so again.
      returns,
      subscription: {
        ...redux.subscription,
        addNestedSub: (draw: () => void) =>
          redux.subscription.addNestedSub(() => {
            if (!isHeld.current) draw();
          }),
      },
    }),
    [redux, returns],
  );
  return <ReactReduxContext.Provider value={value}>{children}</ReactReduxContext.Provider>;
}
