/*
 * Lets the user count a product up and down, showing the new number at once while onChange passes
 * it on. If the shopping cart reports an error, the number falls back to the one the basket holds.
 * Both buttons rest while isLoading is set.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Text } from '@/Components/Atoms/Text';
import { neighbours } from '@/Components/neighbours';
import { Spacer } from '@/theme';

import { useOwnCopy } from './useOwnCopy';

interface QuantityPickProps {
  /** What the basket holds; the picker runs ahead of it until the basket answers. */
  initialValue: number;
  /**
   * When absent, quantity never equals it and the plus button has no upper limit.
   */
  maxValue?: number;
  onChange?: (quantity: number) => void;
  onRemove: () => void;
  isLoading?: boolean;
}

export function QuantityPick({
  initialValue,
  maxValue,
  onChange,
  onRemove,
  isLoading = false,
}: QuantityPickProps) {
  const { errorUpdate, resetError } = neighbours.useShoppingCart();
  const [quantity, setQuantity] = useOwnCopy(initialValue);

  // Uses the initialValue of the latest render: with 2 in the basket and 3 on screen, an error
  // brings back 2. The error is then reset, since the effect runs again only when errorUpdate
  // changes.
  const takeBack = useEffectEvent(() => {
    setQuantity(initialValue);
    resetError();
  });
  useEffect(() => {
    if (errorUpdate) takeBack();
  }, [errorUpdate]);

  const change = (next: number) => {
    setQuantity(next);
    onChange?.(next);
  };
  // At 1 the left button turns into a bin and calls onRemove, so onChange does not get a 0 from
  // there.
  const last = quantity === 1;

  return (
    <View style={styles.row}>
      <Button
        mode="outlined"
        size="small"
        iconLeft={last ? 'trash' : 'minus'}
        accessibilityLabel={last ? 'Eliminar producto' : 'Quitar uno'}
        disabled={isLoading}
        onPress={() => (last ? onRemove() : change(quantity - 1))}
      />
      <Text.Heading size="m" strong aria-live="polite" style={styles.quantity}>
        {quantity}
      </Text.Heading>
      <Button
        mode="outlined"
        size="small"
        iconLeft="plus"
        accessibilityLabel="Añadir uno"
        disabled={isLoading || quantity === maxValue}
        onPress={() => change(quantity + 1)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  quantity: { marginHorizontal: Spacer.spacer12, textAlign: 'center' },
});
