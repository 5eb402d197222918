/*
 * Shows the brands in a bottom sheet and applies the chosen one as the theme. A choice runs
 * through `change`, which also deals with a pending return to the home screen and with the
 * restaurant filters before it closes the sheet. An effect closes the sheet too when the theme's
 * name changes in some other way.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { BrandSelector } from '@/Components/Molecules/BrandSelector';
import { FooterBottomSheet } from '@/Components/Organisms/FooterBottomSheet';
import { useAppContextProvider } from '@/core/appContext';
import { config } from '@/core/config';
import { navigate, SCREEN_NAMES } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { capitalizeFirstLetter } from '@/core/text';
import { useTAD } from '@/features/ordering';
import { useRestaurants } from '@/features/restaurants';
import { Spacer, useCustomTheme } from '@/theme';

import type { SheetProps } from './tabs';

export function BrandSelectorMenu({ visible, dismiss, footerHeight }: SheetProps) {
  const { theme, themeName, setTheme } = useCustomTheme();
  const { goToHome, setGoToHome } = useAppContextProvider();
  const { flowType } = useTAD();
  const { filters, eraseFilters } = useRestaurants('filters');

  // Holds the last name seen, so that neither the effect's run on mount nor one caused only by a
  // new `dismiss` closes the sheet.
  const shownTheme = useRef(themeName);
  useEffect(() => {
    if (shownTheme.current === themeName) return;
    shownTheme.current = themeName;
    dismiss();
  }, [dismiss, themeName]);

  const change = (brand: string) => {
    if (brand) setTheme(capitalizeFirstLetter(brand));
    if (goToHome) navigate(SCREEN_NAMES.HOME);
    // The wish to go home holds for one choice only.
    setGoToHome(false);
    // Take-away counts either as the current flow or as a service picked in the filters; in both
    // cases the filters survive the change of brand.
    const takesAway =
      flowType === FlowType.TAKE_AWAY || filters.servicios.includes(config('TAKE_AWAY_SERVICE'));
    if (!takesAway) eraseFilters();
    // Also for who stays with the brand that they have.
    dismiss();
  };

  return (
    <FooterBottomSheet
      visible={visible}
      title="Selecciona una marca"
      footerHeight={footerHeight}
      onClose={dismiss}
    >
      <View style={styles.brands}>
        <BrandSelector
          initialValue={theme?.colors.name.toLowerCase()}
          onClose={dismiss}
          onChange={change}
        />
      </View>
    </FooterBottomSheet>
  );
}

const styles = StyleSheet.create({
  brands: { paddingHorizontal: Spacer.spacer24, paddingBottom: Spacer.spacer24 },
});
