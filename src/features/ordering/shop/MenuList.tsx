/*
 * Shows the menu's sections as a list of cards and opens a sheet for the pressed one. Sections
 * carry just types and ids; the restaurant's items and categories supply the data, and references
 * without data are filtered out before drawing. A category's sheet holds another such list, so
 * menus can nest. The basket supplies the number on each product card, and a new set of sections
 * writes a list event.
 */
import { type ComponentProps, useCallback, useEffect, useEffectEvent, useMemo } from 'react';
import { View } from 'react-native';

import { DishList } from '@/Components/Organisms/DishList';
import { TallSheet } from '@/Components/Organisms/DishSheet';
import { useAppSelector } from '@/core/store';

import { basketShop } from '../basket/shop';
import { useShoppingCart } from '../basket/useShoppingCart';
import { ProductBottomSheet } from '../dish/ProductBottomSheet';
import { useOpened, useOrder } from '../dish/useOrder';
import { useRestaurant } from '../store/accessors';
import { EntityType } from '../store/enums';
import { useProductEvents } from '../store/funnel';
import { type MenuEntityRef, type MenuSection, sectionOf } from '../store/lists';
import type { StoreCategory, StoreMenuItem } from '../store/service';
import { isSameStore } from '../store/shop';
import { shopOfMenu } from '../store/slice';
import { CardProduct } from './CardProduct';

type MenuEntity =
  | { type: EntityType.Item; data: StoreMenuItem }
  | { type: EntityType.Category; data: StoreCategory };

interface MenuListProps extends Pick<
  ComponentProps<typeof DishList>,
  'header' | 'tools' | 'empty'
> {
  sections: MenuSection[];
}

/** An empty row, which the menu sets apart with. */
const FILLER = '-1';

const isCategory = ({ type }: MenuEntityRef) => type === EntityType.Category;

/** The store's menu; a press opens the product, or the category. */
export function MenuList({ sections, ...around }: MenuListProps) {
  const { items, menuSelected } = useRestaurant();
  // The effect below returns this as its cleanup, so it runs when a list goes away, including the
  // one inside a category's sheet.
  const { clearPreOrder } = useOrder();
  const { opened, open, close } = useOpened<MenuEntity>();
  const counts = useCounts();
  useListEvent(sections);
  // A link may lead to another restaurant's menu while a dish is open.
  useEffect(() => clearPreOrder, [clearPreOrder]);

  // Items may be missing for an id, so such references are dropped here. A filler passes without
  // an item. Keys are positions, '0', '1' and so on, which keeps sections with equal titles apart.
  const listed = useMemo(() => {
    const isThere = ({ type, id }: MenuEntityRef) =>
      type === EntityType.Category
        ? menuSelected?.categories?.[id]
        : type === EntityType.Item && (id === FILLER || items?.[id]);
    return sections.map(({ title, data }, place) => ({
      key: `${place}`,
      title,
      dishes: data.filter(isThere),
    }));
  }, [sections, items, menuSelected]);

  // Kept stable, like openCategory, so that a changed basket redraws just the memoised cards whose
  // quantity differs.
  const openProduct = useCallback(
    (data: StoreMenuItem) => open({ type: EntityType.Item, data }),
    [open],
  );
  const openCategory = useCallback(
    (data: StoreCategory) => open({ type: EntityType.Category, data }),
    [open],
  );
  const renderDish = useCallback(
    ({ type, id }: MenuEntityRef) => {
      const category = type === EntityType.Category && menuSelected?.categories?.[id];
      if (category) return <CardProduct item={category} onPress={openCategory} />;
      // A filler that has no item ends here as null. A product that is not in the basket gets an
      // undefined quantity, not 0.
      const item = items?.[id];
      return item ? (
        <CardProduct item={item} quantity={counts.get(id)} onPress={openProduct} />
      ) : null;
    },
    [items, menuSelected, counts, openProduct, openCategory],
  );

  return (
    <>
      <DishList
        sections={listed}
        renderDish={renderDish}
        titleLines={2}
        isPlain={isCategory}
        {...around}
      />
      {opened?.type === EntityType.Item && (
        <ProductBottomSheet visible entity={opened} onClose={close} />
      )}
      {opened?.type === EntityType.Category && (
        <CategorySheet category={opened.data} onClose={close} />
      )}
    </>
  );
}

interface CategorySheetProps {
  category: StoreCategory;
  onClose: () => void;
}

function CategorySheet({ category, onClose }: CategorySheetProps) {
  // The memo matters beyond speed: a new array on each render would rerun the list event's effect
  // and write the event again.
  const sections = useMemo(() => [sectionOf(category)], [category]);
  return (
    <TallSheet visible onClose={onClose}>
      <View style={{ flex: 1 }}>
        <MenuList sections={sections} />
      </View>
    </TallSheet>
  );
}

/** How many of each product the basket has, by the product that people chose; none of another restaurant's. */
function useCounts() {
  const { shoppingCart } = useShoppingCart('shoppingCart');
  // When the basket belongs to another store than the menu shown, the loop gets an empty list and
  // no card has a count.
  const isBaskets = useAppSelector(state => isSameStore(basketShop(state), shopOfMenu(state)));
  return useMemo(() => {
    const counts = new Map<string, number>();
    for (const { c_ard_masterID, product_id, quantity } of isBaskets ? shoppingCart : []) {
      // Lines that share a master product add up under its id: quantities 2 and 1 give 3. A line
      // without one counts under its own product id.
      const id = c_ard_masterID ?? product_id;
      counts.set(id, (counts.get(id) ?? 0) + quantity);
    }
    return counts;
  }, [isBaskets, shoppingCart]);
}

function useListEvent(sections: MenuSection[]) {
  const { items } = useRestaurant();
  const { productOf, write } = useProductEvents();
  const counts = useCounts();
  // An effect event reads the latest items and counts without being a dependency, so adding a dish
  // does not write the event again.
  const tell = useEffectEvent(() => {
    // Just the first section is told. References without an item, such as fillers, flatten away;
    // with no sections at all, products is undefined and nothing is written.
    const products = sections[0]?.data.flatMap(({ id }) => {
      const item = items?.[id];
      return item ? productOf(item, counts.get(id) ?? 0) : [];
    });
    if (products) write('view_item_list', 'carta', { products });
  });
  useEffect(() => tell(), [sections]);
}
