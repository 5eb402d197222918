/*
 * Shows a piece of the menu on the home: the restaurant's name if one is selected, category pills
 * over a strip of products, and a button to the whole menu. What is selected, loading or failed
 * comes from the menu feature's hooks. On an error the pills and the strip give way to a message
 * with a retry, and the button is disabled.
 */
import { useRef } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { SvgDrawing } from '@/Components/Atoms/Svg';
import { Text } from '@/Components/Atoms/Text';
import { AlertCard } from '@/Components/Molecules/AlertCard';
import { LoadFailed } from '@/Components/Molecules/LoadFailed';
import type { MenuStripProduct } from '@/Components/neighbours';
import { SliderMenu } from '@/Components/Organisms/SliderMenu';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { useMenuFiltersNew, useMenuStandard } from '@/features/menu';
import { CategoryPills, MenuOutdated } from '@/features/menu/components';
import { Spacer, useThemeContext } from '@/theme';

/**
 * Kept as text because SvgDrawing takes its drawing as xml. The shapes inherit the group's grey,
 * so the theme doesn't colour them, and the 16 by 18 viewBox matches the size it is drawn at.
 */
const pin = `<svg viewBox="0 0 16 18" fill="none"><g fill="#747474">
<path fill-rule="evenodd" d="M8 0a5.5 5.5 0 0 0-5.5 5.5C2.5 9.3 8 14.5 8 14.5s5.5-5.2 5.5-9A5.5 5.5 0 0 0 8 0Zm0 1.4a4.1 4.1 0 0 1 4.1 4.1c0 2.3-2.7 5.5-4.1 7-1.4-1.5-4.1-4.7-4.1-7A4.1 4.1 0 0 1 8 1.4Z"/>
<circle cx="8" cy="5.5" r="1.7"/>
<path d="M3.6 12.6C1.5 13.1 0 14 0 15c0 1.7 3.6 3 8 3s8-1.3 8-3c0-1-1.5-1.9-3.6-2.4l-.9 1.1c1.9.3 3.1.9 3.1 1.3 0 .7-2.7 1.6-6.6 1.6S1.4 15.7 1.4 15c0-.4 1.2-1 3.1-1.3Z"/>
</g></svg>`;

/** A taste of the menu on show: the brand's, or that of a restaurant whose code was read. */
export function MenuPreview() {
  const navigation = useNavigation();
  const { name: theme } = useThemeContext();
  const { restaurantSelected, isLoading, hasError, clearFilterByQuery } = useMenuFiltersNew();
  const { handleMenuRefresh } = useMenuStandard();
  // Links two siblings: the strip fills the ref with its list, and the pills' reset scrolls that
  // list back to the start without animation. The ref is null while no list is mounted, hence the
  // optional call.
  const products = useRef<FlatList<MenuStripProduct>>(null);
  // An empty nombre also falls through to DesTienda. If neither holds a name, the row with the pin
  // is left out and the notice that products vary between restaurants appears under the button.
  const restaurant = restaurantSelected?.nombre || restaurantSelected?.DesTienda;

  return (
    <View style={styles.preview}>
      <Text.Headline size={theme === 'Dizerev' ? 'm' : 's'} role="heading" style={styles.inset}>
        Especiales de la carta
      </Text.Headline>
      {!!restaurant && (
        <View style={[styles.inset, styles.restaurant]}>
          <SvgDrawing xml={pin} width={16} height={18} />
          <Text.Body size="m" style={styles.name}>
            {restaurant}
          </Text.Body>
        </View>
      )}
      {hasError ? (
        <LoadFailed
          text="No hemos podido cargar la carta."
          onRetry={() => void handleMenuRefresh({ updateMenu: true })}
          style={styles.inset}
        />
      ) : (
        <>
          <MenuOutdated style={styles.inset} />
          <CategoryPills
            handleReset={() => products.current?.scrollToOffset({ offset: 0, animated: false })}
          />
          <SliderMenu slideRef={products} />
        </>
      )}
      <View style={[styles.inset, styles.foot]}>
        <Button
          size="fullWidth"
          label="Ver la carta"
          iconRight="chevron-right"
          disabled={isLoading || hasError}
          onPress={() => {
            // Comes before the navigation, so that clearing has been asked for by the time the
            // menu opens.
            clearFilterByQuery();
            navigation.navigate(SCREEN_NAMES.MENU);
          }}
        />
        {!restaurant && (
          <AlertCard
            mode="generic"
            description="La disponiblidad de productos de la carta puede variar entre restaurantes"
          />
        )}
      </View>
    </View>
  );
}

/**
 * The outer view has no side margin, so the pills and the strip can reach the screen's edges;
 * whatever should stand in from them takes inset itself.
 */
const styles = StyleSheet.create({
  preview: { gap: Spacer.spacer16 },
  inset: { marginHorizontal: Spacer.spacer24 },
  restaurant: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flexShrink: 1 },
  foot: { gap: Spacer.spacer16 },
});
