/*
 * Draws the bar below a dish: a stepper for the quantity, and the button that adds or updates it
 * with the total on its label. It keeps nothing itself: the stepper hands the next quantity to
 * `onChange`, and the caller passes the new quantity and total back in.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Text } from '@/Components/Atoms/Text';
import { Colors, Spacer } from '@/theme';

interface AddProductToBasketProps {
  quantity: number;
  /**
   * Gets the new quantity itself, not a step: from 2, minus sends 1 and plus sends 3.
   */
  onChange: (quantity: number) => void;
  /** Of all of them, as text. */
  total: string;
  /** They are in the basket already. */
  update?: boolean;
  /**
   * Holds back just the add button; the quantity can still be changed while it is set.
   */
  disabled: boolean;
  isLoading: boolean;
  onAddProduct: () => void;
}

/** How many, and the way into the basket. */
export function AddProductToBasket({
  quantity,
  onChange,
  total,
  update,
  disabled,
  isLoading,
  onAddProduct,
}: AddProductToBasketProps) {
  // Minus is disabled at 1, so it never sends 0; plus has no upper limit here. While a request
  // runs both are blocked, so the quantity can't change under it.
  return (
    <View style={styles.bar}>
      <View style={styles.quantity}>
        <Button
          mode="outlined"
          size="small"
          iconLeft="minus"
          accessibilityLabel="Quitar uno"
          disabled={isLoading || quantity <= 1}
          onPress={() => onChange(quantity - 1)}
        />
        <Text.Heading size="m" strong aria-live="polite" style={styles.count}>
          {quantity}
        </Text.Heading>
        <Button
          mode="outlined"
          size="small"
          iconLeft="plus"
          accessibilityLabel="Añadir uno"
          disabled={isLoading}
          onPress={() => onChange(quantity + 1)}
        />
      </View>
      <View style={styles.add}>
        <Button
          label={`${update ? 'Actualizar' : 'Agregar'} (${total})`}
          disabled={disabled}
          loading={isLoading}
          onPress={onAddProduct}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacer.spacer16,
    paddingHorizontal: Spacer.spacer24,
    paddingTop: Spacer.spacer16,
    borderTopWidth: 1,
    borderColor: Colors.general.neutral[300],
    backgroundColor: Colors.general.neutral.white,
  },
  quantity: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minWidth: 100,
  },
  count: { minWidth: 24, textAlign: 'center' },
  add: { flex: 2 },
});
