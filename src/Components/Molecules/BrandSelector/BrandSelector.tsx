import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/Components/Atoms/Pressable';
import { neighbours } from '@/Components/neighbours';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { Spacer } from '@/theme';

import { chosen } from '../chosen';
import { BrandItem } from './BrandItem';
import { type BrandKey, brandRows } from './brandRows';

interface BrandSelectorProps {
  initialValue?: string;
  onChange: (brand: BrandKey) => void;
  /** The guest keeps the basket, and with it the brand. */
  onClose?: () => void;
}

export function BrandSelector({ initialValue, onChange, onClose }: BrandSelectorProps) {
  const [selected, setSelected] = useState(initialValue);
  const { ispendingCart, basketId, onOpenModalShoppingCart, deleteDataBasket } =
    neighbours.useShoppingCart();
  const { flowType } = neighbours.useTAD();

  const { navigate } = useNavigation();

  const select = (brand: BrandKey) => {
    setSelected(brand);
    onChange(brand);
  };

  const choose = (brand: BrandKey) => {
    if (!ispendingCart) {
      if (flowType !== FlowType.EMPTY) navigate(SCREEN_NAMES.HOME);
      select(brand);
      return;
    }

    const changeBrand = () => {
      // Nobody waits for it: the new brand holds at once.
      deleteDataBasket(basketId);
      select(brand);
      if (flowType === FlowType.DELIVERY) navigate(SCREEN_NAMES.NEW_ADDRESS);
      else navigate(SCREEN_NAMES.RESTAURANTS, { validatedPermissions: true });
    };
    onOpenModalShoppingCart('CHANGE_BRAND', changeBrand, onClose);
  };

  return (
    <View style={styles.list}>
      {brandRows.map(brand => (
        <Pressable
          key={brand.key}
          aria-label={brand.label}
          {...chosen(brand.key === selected)}
          onPress={() => choose(brand.key)}
        >
          <BrandItem brand={brand} selected={brand.key === selected} />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { width: '100%', gap: Spacer.spacer8 },
});
