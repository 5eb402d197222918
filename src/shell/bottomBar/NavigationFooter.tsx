import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppContextProvider } from '@/core/appContext';
import { useAppDispatch } from '@/core/store';
import { setHeightStickyBar } from '@/core/utils';
import { useUserSession } from '@/features/account';

import { AppMenu } from './AppMenu';
import { Backdrop } from './Backdrop';
import { BrandSelectorMenu } from './BrandSelectorMenu';
import { FooterBar } from './FooterBar';
import { QrMenu } from './QrMenu';
import { RestaurantMenu } from './RestaurantMenu';
import type { Tab } from './tabs';

/** The bar with its four sheets. */
export function NavigationFooter({ velari }: { velari: boolean }) {
  const dispatch = useAppDispatch();
  const { isLoggedIn } = useUserSession();
  const { userLevel, userPoints } = useAppContextProvider();
  const [active, setActive] = useState<Tab>('home');
  const [footerHeight, setFooterHeight] = useState(0);
  const dismiss = useCallback(() => setActive('home'), []);
  const sheet = (tab: Tab) => ({ visible: active === tab, dismiss, footerHeight });

  return (
    <View
      style={styles.host}
      onLayout={({ nativeEvent }) => dispatch(setHeightStickyBar(nativeEvent.layout.height))}
    >
      <Backdrop visible={active !== 'home'} onDismiss={dismiss} indexFront />
      <RestaurantMenu {...sheet('restaurant')} isLoggedIn={isLoggedIn} />
      <BrandSelectorMenu {...sheet('brand-selector')} />
      <QrMenu {...sheet('qr')} isLoggedIn={isLoggedIn} />
      <AppMenu
        {...sheet('menu')}
        isLoggedIn={isLoggedIn}
        userLevel={userLevel}
        userPoints={userPoints || 0}
      />
      <FooterBar {...{ active, setActive, setFooterHeight, velari }} />
    </View>
  );
}

const styles = StyleSheet.create({ host: { zIndex: 0 } });
