/*
 * Draws the bottom bar's five places and turns presses into a change of the active tab. The parent
 * owns `active` and is told the bar's measured height, while `button` bundles the state, press
 * handler and arrow-key props for one place. 'home' also means that no sheet is open, so a second
 * press on an open tab sets 'home' and thereby closes its sheet.
 */
import { StyleSheet, View } from 'react-native';

import { useArrowKeys } from '@/Components/Atoms/useArrowKeys';
import { View as Box } from '@/Components/Atoms/View';
import { navigate, SCREEN_NAMES } from '@/core/navigation';
import { useAppStore } from '@/core/store';
import { loadingSelector } from '@/features/menu';
import { Colors } from '@/theme';

import { BrandSelectorButton } from './BrandSelectorButton';
import { FooterButton } from './FooterButton';
import { type Tab, TABS } from './tabs';

interface FooterBarProps {
  active: Tab;
  setActive: (tab: Tab) => void;
  setFooterHeight: (height: number) => void;
  velari: boolean;
}

export function FooterBar({ active, setActive, setFooterHeight, velari }: FooterBarProps) {
  // Takes the store rather than a selected value: loading is read at the moment of the press, and
  // the bar needn't render again when it changes.
  const store = useAppStore();
  const press = (tab: Tab) => () => {
    // A sheet over a menu that is still loading would act on the old one.
    if (!loadingSelector(store.getState())) setActive(tab === active ? 'home' : tab);
    // Stands outside the loading check, so the home button still navigates while a menu loads.
    if (tab === 'home') navigate(SCREEN_NAMES.HOME);
  };
  // On the club's screens the one in the middle is no button.
  const tabs: readonly Tab[] = velari ? TABS.filter(tab => tab !== 'brand-selector') : TABS;
  // Counts only the tabs in use. With `velari` the middle one is filtered out, so `button` asks
  // for its keys with index -1; BrandSelectorButton doesn't use them in that case.
  const keys = useArrowKeys(tabs.length, tabs.indexOf(active));
  const button = (tab: Tab) => ({
    active: active === tab,
    onPress: press(tab),
    keys: keys(tabs.indexOf(tab)),
  });
  return (
    <Box
      shadow2={active === 'home'}
      style={styles.bar}
      onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
    >
      <View style={styles.row} accessibilityRole="tablist">
        <FooterButton
          icon="home"
          label="Inicio"
          {...button('home')}
          active={active === 'home' && !velari}
        />
        <FooterButton
          icon="restaurant"
          label="Pedidos y reservas"
          {...button('restaurant')}
          tourStep={2}
          tourText="Puedes hacer pedidos y reservas desde aquí"
          tourOffset={15}
        />
        <BrandSelectorButton
          {...button('brand-selector')}
          velari={velari}
          tourStep={3}
          tourText="Encuentra todas tus marcas aquí"
        />
        <FooterButton icon="qr" label="Código QR" {...button('qr')} />
        <FooterButton icon="menu-2" label="Menú" {...button('menu')} />
      </View>
    </Box>
  );
}

const styles = StyleSheet.create({
  bar: { zIndex: 999, backgroundColor: Colors.general.neutral.white },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
});
