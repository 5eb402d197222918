/*
 * Lists the brands and carries out a change from one to another. A press without a pending basket
 * takes effect at once; with one, a brand that is neither the one shown nor the basket's must
 * first be confirmed in a dialog. The mark on the chosen row and the call to the parent happen
 * together, so a refused change leaves both as they were.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/Components/Atoms/Pressable';
import { neighbours } from '@/Components/neighbours';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { FlowType } from '@/core/ordering/flowType';
import { Spacer, useThemeContext } from '@/theme';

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
  // The initial value counts for the first render only; later the mark follows presses.
  const [selected, setSelected] = useState(initialValue);
  const { ispendingCart, basketId, basketService, basketBrand, ...cart } =
    neighbours.useShoppingCart();
  const { flowType } = neighbours.useTAD();
  const { name: shownBrand } = useThemeContext();

  const { navigate } = useNavigation();

  const select = (brand: BrandKey) => {
    setSelected(brand);
    onChange(brand);
  };

  // Runs only once the guest has confirmed. The basket's own service picks the next screen: a
  // delivery needs an address, any other goes to the restaurants with the take-away parameters.
  const changeBrand = (brand: BrandKey) => {
    // Nobody waits for it: the new brand holds at once.
    cart.deleteDataBasket(basketId);
    select(brand);
    if (basketService === FlowType.DELIVERY) navigate(SCREEN_NAMES.NEW_ADDRESS);
    else navigate(SCREEN_NAMES.RESTAURANTS, { validatedPermissions: true, takesAway: true });
  };

  // Theme and basket names are capitalised and the keys are not: "Kiro" must become "kiro" to
  // match. A missing name matches no brand.
  const choose = (brand: BrandKey) => {
    if (ispendingCart) {
      // Whoever stays with the brand, or turns back to that of the basket, keeps it.
      const isKept = [shownBrand, basketBrand].some(name => name?.toLowerCase() === brand);
      if (isKept) select(brand);
      else cart.onOpenModalShoppingCart('CHANGE_BRAND', () => changeBrand(brand), onClose);
      return;
    }
    // An order in progress, though with no basket yet, goes back to the home screen.
    if (flowType !== FlowType.EMPTY) navigate(SCREEN_NAMES.HOME);
    select(brand);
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
