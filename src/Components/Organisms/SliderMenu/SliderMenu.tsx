/*
 * Draws a horizontal strip of product cards that ends in a tile leading to the whole menu. The
 * products, the loading and error states and the filter resets come from a hook reached through
 * neighbours. A card opens the menu screen with its product, while the tile resets the filters and
 * opens it without one.
 */
import { type Ref, useCallback } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { ScrollableCardsPlaceholder } from '@/Components/Atoms/Placeholders';
import { Pressable } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { View } from '@/Components/Atoms/View';
import { type MenuStripProduct, neighbours } from '@/Components/neighbours';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { Colors } from '@/theme';

import { Product } from './Product';

const ALL = 'Ver todos';

export interface SliderMenuProps {
  /**
   * Points at the list itself, which is not there while loading or after an error.
   */
  slideRef?: Ref<FlatList<MenuStripProduct>>;
  /** The club level shown on every card. */
  level?: string;
  /** Takes the presses on the icon and text of the last tile. */
  pressButton?: () => void;
}

export function SliderMenu({ slideRef, level, pressButton }: SliderMenuProps) {
  const navigation = useNavigation();
  const { localData, isLoading, hasError, clearCategoryId, clearFilterByQuery } =
    neighbours.useMenuFiltersNew('slider');

  // Stays the same function for as long as navigation does; a new one on each render would defeat
  // the memoised Product and redraw the cards.
  const openProduct = useCallback(
    (productDetail: MenuStripProduct) => navigation.navigate(SCREEN_NAMES.MENU, { productDetail }),
    [navigation],
  );
  // Both filters are reset before the navigation, and a test holds the calls to this order.
  const openMenu = () => {
    clearFilterByQuery();
    clearCategoryId();
    navigation.navigate(SCREEN_NAMES.MENU);
  };

  // Loading is tested first, so it wins over an error. Both returns come after the hooks, which
  // have to run on every render.
  if (isLoading) return <ScrollableCardsPlaceholder cards={6} cardsContentWidth={180} />;
  if (hasError) return null;

  const sign = (
    <>
      <Icon iconName="plus-circle-fill" width={44} height={44} fill={Colors.general.neutral[500]} />
      <View marginTop="spacer8">
        <Text.Body size="l" strong>
          {ALL}
        </Text.Body>
      </View>
    </>
  );

  // The index in the key keeps it unique when a product occurs twice. An empty menu gets no
  // closing tile either, so nothing in the strip can be pressed.
  return (
    <FlatList
      horizontal
      ref={slideRef}
      data={localData}
      keyExtractor={({ IdProducto }, index) => `${index}_${IdProducto}`}
      renderItem={({ item }) => <Product item={item} level={level} onPress={openProduct} />}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
      ListFooterComponent={
        localData.length > 0 ? (
          <Pressable onPress={openMenu} accessibilityLabel={ALL} style={styles.all}>
            {pressButton ? (
              <Pressable onPress={pressButton} accessibilityLabel={ALL} style={styles.sign}>
                {sign}
              </Pressable>
            ) : (
              sign
            )}
          </Pressable>
        ) : null
      }
    />
  );
}

const styles = StyleSheet.create({
  strip: { paddingHorizontal: 10 },
  all: { width: 100, height: 300, alignItems: 'center', justifyContent: 'center' },
  sign: { alignItems: 'center' },
});
