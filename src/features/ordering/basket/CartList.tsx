import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Link } from '@/Components/Atoms/Link';
import { Pressable } from '@/Components/Atoms/Pressable';
import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { QuantityPick } from '@/Components/Molecules/QuantityPick';
import { Colors, Spacer } from '@/theme';

import { useCms } from '../checkout/useCms';
import type { EcommerceBasketItem } from '../commerce';
import { usePictures } from '../store/product/pictures';
import type { StoreMenu } from '../store/service';
import { CardItemCart } from './CardItemCart';
import type { CartLine } from './lines';
import { shownLine } from './shownLine';
import { useShoppingCart } from './useShoppingCart';

interface CartListProps {
  data: EcommerceBasketItem[];
  menu?: StoreMenu;
  linkText: string;
  /** Gets the line with what the menu says of its product. */
  onPressLink: (line: CartLine) => void;
  /** The basket at hand, whose quantities can be changed. */
  isManage?: boolean;
  /** Empties the basket, once people have agreed. */
  onDropCart?: () => void;
  /** The quantities stay as they are for the moment. */
  loadingData?: boolean;
  /** How many lines show until the list is opened; all by default. */
  minProducts?: number;
  /** The number in the heading; that of the lines by default. */
  lengthProducts?: number;
  /** Business line of a past order's brand. */
  themeOrder?: string;
}

/** The lines of the basket or of an order. */
export function CartList({
  data,
  menu,
  linkText,
  onPressLink,
  isManage,
  onDropCart,
  loadingData,
  minProducts = data.length,
  lengthProducts = data.length,
  themeOrder,
}: CartListProps) {
  const { updateProduct, removeProduct } = useShoppingCart();
  const { getFullPlasticBagValues } = useCms();
  const { inList } = usePictures(themeOrder);
  const bagIds = getFullPlasticBagValues();
  // Opened for these lines: other ones start closed again.
  const [opened, setOpened] = useState<EcommerceBasketItem[]>();
  const isOpen = opened === data;
  const shown = isOpen ? data : data.slice(0, minProducts);

  const remove = (line: EcommerceBasketItem) => {
    if (data.length === 1 && onDropCart) onDropCart();
    else void removeProduct(line);
  };
  const picker = (line: EcommerceBasketItem) => (
    <QuantityPick
      initialValue={line.quantity}
      // A new line can be changed once the basket has it.
      isLoading={loadingData || !line.item_id}
      onRemove={() => remove(line)}
      onChange={quantity => {
        const { product_id, item_id: c_item_id, c_ard_qualifiers } = line;
        void updateProduct({ quantity, product_id, c_item_id, c_ard_qualifiers });
      }}
    />
  );

  return (
    <View style={styles.list}>
      <View style={styles.head}>
        <Text.Heading size="m" strong level={2}>
          {`Mis productos (${lengthProducts})`}
        </Text.Heading>
        {onDropCart ? (
          <Pressable onPress={onDropCart} style={styles.drop}>
            <Text.Body size="s" underlined color={neutral[500]}>
              Vaciar carrito
            </Text.Body>
            <Icon iconName="trash" width={16} height={16} fill={neutral[500]} />
          </Pressable>
        ) : (
          data.length > minProducts && (
            <Link
              size="s"
              label={isOpen ? 'Ver menos' : 'Ver todos'}
              onPress={() => setOpened(isOpen ? undefined : data)}
            />
          )
        )}
      </View>
      {shown.map((line, place) => {
        const { name, options, price } = shownLine(line, menu?.items, bagIds);
        // The product that people chose, also where an option took its place.
        const product = menu?.items?.[line.c_ard_masterID ?? line.product_id];
        return (
          <CardItemCart
            key={line.item_id || `new-${place}`}
            name={name}
            options={isManage ? options : undefined}
            price={price}
            image={inList(product?.image_url)}
            linkText={linkText}
            onPressLink={product && (() => onPressLink({ ...product, ...line }))}
            quantity={
              isManage ? (
                picker(line)
              ) : (
                <Text.Heading size="m" strong>
                  {line.quantity}
                </Text.Heading>
              )
            }
          />
        );
      })}
    </View>
  );
}

const { neutral } = Colors.general;

const styles = StyleSheet.create({
  list: { marginTop: Spacer.spacer24 },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacer.spacer8,
  },
  drop: { flexDirection: 'row', alignItems: 'center', gap: Spacer.spacer4 },
});
