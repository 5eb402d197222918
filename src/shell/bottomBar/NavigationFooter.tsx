import { Suspense, useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SCREEN_NAMES } from '@/core/navigation';
import { useAppDispatch } from '@/core/store';
import { setHeightStickyBar } from '@/core/utils';
import { useOpenModal } from '@/platform/modal';

import { loadedOnOpening } from '../navigation/loadedOnOpening';
import { reportFailure } from '../reportFailure';
import { Backdrop } from './Backdrop';
import { ComingSheet } from './ComingSheet';
import { FooterBar } from './FooterBar';
import type { Tab } from './tabs';

// Right behind the bar's own code, so that a sheet opens at once.
const { Standing: Sheets, load } = loadedOnOpening(() => import('./Sheets'), 'Sheets');
load().catch(reportFailure('The bar’s sheets could not be loaded'));

/** Each gives its own name until its first screen stands, which is no step on. */
const STACKS: (string | undefined)[] = [
  SCREEN_NAMES.AUTH,
  SCREEN_NAMES.VELARI,
  SCREEN_NAMES.PROFILE,
];

interface NavigationFooterProps {
  screen?: string;
  velari: boolean;
  /** Told whether a sheet covers the screens. */
  onCover: (isCovered: boolean) => void;
}

/** The bar, and the layer over all of the window in which its four sheets rise. */
export function NavigationFooter({ screen, velari, onCover }: NavigationFooterProps) {
  const dispatch = useAppDispatch();
  const [active, setActive] = useState<Tab>('home');
  const [footerHeight, setFooterHeight] = useState(0);
  // A browser's way forward leads on without closing them.
  const [below, setBelow] = useState(screen);
  if (screen !== below) {
    setBelow(screen);
    if (!STACKS.includes(below)) setActive('home');
  }
  const dismiss = useCallback(() => setActive('home'), []);
  const isOpen = active !== 'home';
  useOpenModal(isOpen, dismiss);
  useEffect(() => {
    onCover(isOpen);
    return () => onCover(false);
  }, [isOpen, onCover]);

  return (
    <>
      <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
        <Backdrop visible={isOpen} onDismiss={dismiss} indexFront />
        <Suspense fallback={isOpen && <ComingSheet {...{ dismiss, footerHeight, load }} />}>
          <Sheets {...{ active, dismiss, footerHeight }} />
        </Suspense>
      </View>
      <View onLayout={({ nativeEvent }) => dispatch(setHeightStickyBar(nativeEvent.layout.height))}>
        <FooterBar {...{ active, setActive, setFooterHeight, velari }} />
      </View>
    </>
  );
}
