import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Link } from '@/Components/Atoms/Link';
import { Pressable } from '@/Components/Atoms/Pressable';
import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { QuantityPick } from '@/Components/Molecules/QuantityPick';
import { Colors, Spacer } from '@/theme';

import type { CartLine } from '../basket/lines';
import { useBasketActions } from '../basket/useShoppingCart';
import type { EcommerceBasketItem } from '../commerce';
import { usePictures } from '../dish/pictures';
import type { StoreMenu } from '../store/service';
import { useCms } from '../store/useCms';
import { CardItemCart } from './CardItemCart';
import { shownLine } from './shownLine';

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
}: CartListProps) {
  // Opened for these lines: other ones start closed again.
  const [opened, setOpened] = useState<EcommerceBasketItem[]>();
  const isOpen = opened === data;
  const shown = isOpen ? data : data.slice(0, minProducts);

  const items = menu?.items;
  const isLast = data.length === 1;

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
      {shown.map((line, place) => (
        <Line
          key={line.item_id || `new-${place}`}
          {...{ line, items, linkText, onPressLink, isManage, loadingData }}
          remove={isLast ? onDropCart : undefined}
        />
      ))}
    </View>
  );
}

interface LineProps extends Pick<
  CartListProps,
  'linkText' | 'onPressLink' | 'isManage' | 'loadingData'
> {
  line: EcommerceBasketItem;
  items?: StoreMenu['items'];
  /** In place of removing the line alone. */
  remove?: () => void;
}

/** Drawn again only when something of its own changes. */
const Line = memo(function Line({
  line,
  items,
  linkText,
  onPressLink,
  isManage,
  loadingData,
  remove,
}: LineProps) {
  const { updateProduct, removeProduct } = useBasketActions();
  const { getFullPlasticBagValues } = useCms();
  const { inList } = usePictures();
  const { name, options, price } = shownLine(line, items, getFullPlasticBagValues());
  // The product that people chose, also where an option took its place.
  const product = items?.[line.c_ard_masterID ?? line.product_id];
  return (
    <CardItemCart
      name={name}
      options={isManage ? options : undefined}
      price={price}
      image={inList(product?.image_url)}
      linkText={linkText}
      onPressLink={product && (() => onPressLink({ ...product, ...line }))}
      quantity={
        isManage ? (
          <QuantityPick
            initialValue={line.quantity}
            // A new line can be changed once the basket has it.
            isLoading={loadingData || !line.item_id}
            onRemove={() => (remove ? remove() : void removeProduct(line))}
            onChange={quantity => {
              const { product_id, item_id: c_item_id, c_ard_qualifiers } = line;
              void updateProduct({ quantity, product_id, c_item_id, c_ard_qualifiers });
            }}
          />
        ) : (
          <Text.Heading size="m" strong>
            {line.quantity}
          </Text.Heading>
        )
      }
    />
  );
});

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
