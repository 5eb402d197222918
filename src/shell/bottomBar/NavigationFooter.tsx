import { Suspense, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppDispatch } from '@/core/store';
import { setHeightStickyBar } from '@/core/utils';

import { loadedOnOpening } from '../navigation/loadedOnOpening';
import { reportFailure } from '../reportFailure';
import { Backdrop } from './Backdrop';
import { FooterBar } from './FooterBar';
import type { Tab } from './tabs';

// Right behind the bar's own code, so that a sheet opens at once.
const { Screen: Sheets, load } = loadedOnOpening(async () => (await import('./Sheets')).Sheets);
load().catch(reportFailure('The bar’s sheets could not be loaded'));

/** The bar with its four sheets. */
export function NavigationFooter({ velari }: { velari: boolean }) {
  const dispatch = useAppDispatch();
  const [active, setActive] = useState<Tab>('home');
  const [footerHeight, setFooterHeight] = useState(0);
  const dismiss = useCallback(() => setActive('home'), []);

  return (
    <View
      style={styles.host}
      onLayout={({ nativeEvent }) => dispatch(setHeightStickyBar(nativeEvent.layout.height))}
    >
      <Backdrop visible={active !== 'home'} onDismiss={dismiss} indexFront />
      <Suspense fallback={null}>
        <Sheets {...{ active, dismiss, footerHeight }} />
      </Suspense>
      <FooterBar {...{ active, setActive, setFooterHeight, velari }} />
    </View>
  );
}

const styles = StyleSheet.create({ host: { zIndex: 0 } });
