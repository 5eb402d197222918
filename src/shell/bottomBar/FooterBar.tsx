import { StyleSheet, View } from 'react-native';

import { View as Box } from '@/Components/Atoms/View';
import { navigate, SCREEN_NAMES } from '@/core/navigation';
import { useAppStore } from '@/core/store';
import { loadingSelector } from '@/features/menu';
import { arrowKeys } from '@/platform/focus';
import { Colors } from '@/theme';

import { BrandSelectorButton } from './BrandSelectorButton';
import { FooterButton } from './FooterButton';
import type { Tab } from './tabs';

interface FooterBarProps {
  active: Tab;
  setActive: (tab: Tab) => void;
  setFooterHeight: (height: number) => void;
  velari: boolean;
}

export function FooterBar({ active, setActive, setFooterHeight, velari }: FooterBarProps) {
  const store = useAppStore();
  const press = (tab: Tab) => () => {
    // A sheet over a menu that is still loading would act on the old one.
    if (!loadingSelector(store.getState())) setActive(tab === active ? 'home' : tab);
    if (tab === 'home') navigate(SCREEN_NAMES.HOME);
  };
  return (
    <Box
      shadow2={active === 'home'}
      style={styles.bar}
      onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
    >
      <View style={styles.row} accessibilityRole="tablist" {...arrowKeys}>
        <FooterButton
          icon="home"
          label="Inicio"
          active={active === 'home' && !velari}
          onPress={press('home')}
        />
        <FooterButton
          icon="restaurant"
          label="Pedidos y reservas"
          active={active === 'restaurant'}
          onPress={press('restaurant')}
          tourStep={2}
          tourText="Puedes hacer pedidos y reservas desde aquí"
          tourOffset={15}
        />
        <BrandSelectorButton
          active={active === 'brand-selector'}
          onPress={press('brand-selector')}
          velari={velari}
          tourStep={3}
          tourText="Encuentra todas tus marcas aquí"
        />
        <FooterButton icon="qr" label="Código QR" active={active === 'qr'} onPress={press('qr')} />
        <FooterButton
          icon="menu-2"
          label="Menú"
          active={active === 'menu'}
          onPress={press('menu')}
        />
      </View>
    </Box>
  );
}

const styles = StyleSheet.create({
  bar: { zIndex: 999, backgroundColor: Colors.general.neutral.white },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
});
