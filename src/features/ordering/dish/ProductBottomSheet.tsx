/*
 * Shows a dish in a sheet, lets people choose its options and quantity, and sends the result to
 * the basket. The choices live in the shared order from `useOrder`, not in the component: an
 * effect starts it with the default options, the options and the bar write to it, and total and
 * completeness are worked out from it on rendering. `useBasketLine` turns it into a basket line
 * and asks for the age first where the dish is alcoholic. An ordered line is shown read-only and
 * leaves the shared order alone.
 */
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { DishSheet } from '@/Components/Organisms/DishSheet';
import { chosenModifiers } from '@/core/basket';
import { centsToEuros, CurrencyFormat } from '@/core/money';
import { useIsInFront } from '@/core/navigation';
import { Spacer } from '@/theme';

import { useShoppingCart } from '../basket/useShoppingCart';
import type { EcommerceBasketItem, NewBasketItem } from '../commerce';
import { useIsOrdering } from '../store/accessors';
import { type EntityType, TypeItem } from '../store/enums';
import { useProductEvents } from '../store/funnel';
import type { StoreMenuItem } from '../store/service';
import { useShownStore } from '../store/shown';
import { useCms } from '../store/useCms';
import { AddProductToBasket } from './AddProductToBasket';
import { AgeNotice } from './AgeNotice';
import { Options } from './options';
import { usePictures } from './pictures';
import {
  buildBasketLine,
  buildModifierGroups,
  defaultQualifiers,
  isSelectedModifier,
  type PreOrder,
  requiredGroupsMet,
  runningPrice,
  type SheetModifierGroup,
  startPreOrder,
} from './rules';
import { useOrder } from './useOrder';

interface ProductProps {
  /** The opener hides the sheet and clears the order that was put together in it. */
  onClose: () => void;
  /** The product is a line of the basket, which the order at hand names. */
  update?: boolean;
  /** Nothing can be chosen: the product is an ordered line, its price in euros. */
  readOnly?: boolean;
}

interface ProductBottomSheetProps extends ProductProps {
  visible: boolean;
  entity?: { type: EntityType.Item; data: StoreMenuItem & Partial<EcommerceBasketItem> };
}

/** A product to choose options of and put into the basket. Gives way to the basket's own dialogs. */
export function ProductBottomSheet({ visible, entity, ...how }: ProductBottomSheetProps) {
  const { isOpenModal } = useShoppingCart('isOpenModal');
  // Returning null unmounts `Product`, so its local state is lost, the age answer included; the
  // choices are in the shared order and don't go with it.
  if (!visible || !entity || isOpenModal) return null;
  // The key gives another product a fresh start, without the age answer or the order remembered
  // for the last one.
  return <Product key={entity.data.id} product={entity.data} {...how} />;
}

function Product({
  product,
  onClose,
  update,
  readOnly,
}: ProductProps & { product: StoreMenuItem & Partial<EcommerceBasketItem> }) {
  const menu = useShownStore(store => store.menu);
  const { preOrder, addProductToPreOrder, selectedModifierHandler } = useOrder();
  const { getFullPlasticBagValues } = useCms();
  const { inDetail, inList } = usePictures();
  const isOrdering = useIsOrdering();
  const groups = useMemo(() => buildModifierGroups(product, menu), [product, menu]);
  const basket = useBasketLine(product, groups, { update, readOnly, onClose });

  const isInFront = useIsInFront();
  // The order as it was when the screen last went out of sight; undefined on the first start.
  const left = useRef<PreOrder>(undefined);
  // An effect event, so it reads the current order and groups without being a reason for the
  // effect to run again; otherwise a choice could start the order over.
  const start = useEffectEvent(() => {
    if (readOnly) return;
    const defaults = defaultQualifiers(groups, getFullPlasticBagValues());
    addProductToPreOrder(left.current ?? startPreOrder(preOrder, product, defaults));
  });
  const leave = useEffectEvent(() => {
    left.current = preOrder;
  });
  // Another dish may be put together behind a link before people come back to this one.
  useEffect(() => {
    // Coming to the front starts or restores the order; the cleanup saves it when the screen stops
    // being in front.
    if (!isInFront) return undefined;
    start();
    return () => leave();
  }, [isInFront]);

  // The shared order may be another product's until the effect has run. Until then the plain price
  // is shown and adding is disabled.
  const isOwn = preOrder.product_id === product.id;
  const { quantity = 1 } = preOrder;
  const unit = isOwn ? runningPrice(preOrder, product) : (product.price ?? 0);
  // `unit` is in cents and includes the options: (1000 + 250 + 150) × 2 gives 28,00 €.
  const total = CurrencyFormat(centsToEuros(unit * quantity)) || '0';
  // An ordered line's 12.5 is in euros and reads 12,50 €; a menu's 1000 is in cents and reads
  // 10,00 €.
  const price = CurrencyFormat(readOnly ? product.price : centsToEuros(product.price ?? 0));
  const { short_description, title, description } = product;

  // When read-only, the marks come from the product itself, as no order was started for it. In an
  // update, options of type `P` are locked.
  return (
    <DishSheet
      visible
      onClose={onClose}
      image={inDetail(product.image_url)}
      fallbackImage={inList(product.image_url)}
      heading={short_description?.translations?.es || (title?.translations?.es ?? '')}
      footer={
        !readOnly && (
          <AddProductToBasket
            quantity={quantity}
            onChange={next => addProductToPreOrder({ ...preOrder, quantity: next })}
            total={total}
            update={update}
            disabled={!isOwn || !requiredGroupsMet(preOrder, groups)}
            isLoading={basket.isLoading}
            onAddProduct={basket.submit}
          />
        )
      }
    >
      {isOrdering && !!price && (
        <Text.Body size="l" strong style={styles.text}>
          {price}
        </Text.Body>
      )}
      {!!description?.translations?.es && (
        <Text.Body size="m" style={styles.text}>
          {description.translations.es.trim()}
        </Text.Body>
      )}
      <Options
        groups={groups}
        total={total}
        isChosen={option =>
          readOnly ? isSelectedModifier(product, option) : selectedModifierHandler(option)
        }
        isFixed={({ modifier_type }) => !!readOnly || (!!update && modifier_type === TypeItem.P)}
      />
      <AgeNotice {...basket.ageNotice} onRefuse={onClose} />
    </DishSheet>
  );
}

/** Puts the product into the basket, or its changes; alcohol only for adults. */
function useBasketLine(
  product: StoreMenuItem,
  groups: SheetModifierGroup[],
  { update, readOnly, onClose }: ProductProps,
) {
  const { addProduct, updateProduct, cartLoading } = useShoppingCart('cartLoading');
  const { preOrder } = useOrder();
  const { productOf, write } = useProductEvents();
  const [isAsking, setIsAsking] = useState(false);
  const [isAdult, setIsAdult] = useState(false);

  const see = useEffectEvent(() => {
    const seen = productOf(product, preOrder.quantity ?? 1);
    write('view_item', 'detalle producto', {
      product: readOnly ? { ...seen, price: product.price ?? 0 } : seen,
    });
  });
  useEffect(() => see(), []);

  const send = () => {
    const line = buildBasketLine(preOrder);
    if (update) {
      const { product_id, quantity, c_ard_qualifiers } = line;
      // The line's id comes from the order at hand; without one nothing is sent.
      const { item_id: c_item_id } = preOrder;
      if (c_item_id)
        void updateProduct({ c_item_id, product_id, quantity, c_ard_qualifiers }, onClose);
      return;
    }
    // `onClose` goes along as a callback, so a failed request leaves the sheet's choices in place.
    // The event below doesn't wait for the answer.
    void addProduct([line], onClose);
    const additional = optionsOf(line, groups);
    write('add_to_cart', 'detalle producto', {
      product: { ...productOf(product, line.quantity), additional },
    });
  };

  return {
    isLoading: cartLoading,
    submit: () => {
      if (product.dish_info?.alcoholic && !isAdult) setIsAsking(true);
      else send();
    },
    ageNotice: {
      visible: isAsking,
      onClose: () => setIsAsking(false),
      onConfirm: () => {
        setIsAdult(true);
        setIsAsking(false);
        // Calls `send`, not `submit`: `isAdult` is still false in this render, so `submit` would
        // ask again.
        send();
      },
    },
  };
}

/** The line's options with their names. */
const optionsOf = (line: NewBasketItem, groups: SheetModifierGroup[]) =>
  chosenModifiers(line).flatMap(({ groupId, items }) =>
    items.map(({ id, price, type, quantity }) => {
      // A line names its options by id; the names come from the groups, and an empty one stands in
      // where none fits.
      const option = groups.find(group => group.id === groupId)?.data.find(it => it.id === id);
      return { id, name: option?.title?.translations?.es?.trim() ?? '', price, type, quantity };
    }),
  );

const styles = StyleSheet.create({ text: { marginTop: Spacer.spacer8 } });
