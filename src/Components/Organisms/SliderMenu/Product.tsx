/*
 * Draws one product of the menu strip as a card to press, with its picture, club level, price,
 * name and description. The name and description come from the item's Spanish entries, and
 * whatever is empty is left out of the spoken label. The exported card is memoised, so it relies
 * on its parent to pass the same item and handler again when nothing has changed.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { dishSvg } from '@/artwork/dish';
import { Pressable } from '@/Components/Atoms/Pressable';
import { SvgDrawing } from '@/Components/Atoms/Svg';
import { Text } from '@/Components/Atoms/Text';
import { View } from '@/Components/Atoms/View';
import { RemoteImage } from '@/Components/Molecules/RemoteImage';
import { type MenuStripProduct } from '@/Components/neighbours';
import { CurrencyFormat } from '@/core/money';
import { Colors } from '@/theme';

const { neutral } = Colors.general;

interface ProductProps<P extends MenuStripProduct> {
  item: P;
  /** The club level that the product is for. */
  level?: string;
  /** Ground of the level's label. */
  color?: string;
  /**
   * Receives the item itself, so one handler can serve every card.
   */
  onPress: (item: P) => void;
}

function ProductCard<P extends MenuStripProduct>({ item, level, color, onPress }: ProductProps<P>) {
  const name = item.DesProducto?.es?.trim();
  const description = item.Observaciones?.es;
  // Compared as a number, so '0.00' counts as zero and gives no price, on the card or in the
  // label. An empty string or null converts to zero as well.
  const price = Number(item.PrecioVigente) === 0 ? '' : CurrencyFormat(item.PrecioVigente);

  return (
    <Pressable
      onPress={() => onPress(item)}
      accessibilityLabel={[name, price, description].filter(Boolean).join(', ')}
      dimmed={false}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <RemoteImage
        source={item.PreviewImagen}
        contentFit="contain"
        placeholder={<SvgDrawing xml={dishSvg} width="100%" height="100%" />}
        style={styles.picture}
      />
      <View row wrap justifyContentBetween marginTop="spacer8">
        <View backgroundColor={color}>
          {!!level && (
            <Text.Body size="s" strong color={color && neutral.white}>{`CLUB ${level}`}</Text.Body>
          )}
        </View>
        {!!price && (
          <Text.Body size="l" strong>
            {price}
          </Text.Body>
        )}
      </View>
      <Text.Body size="m" strong numberOfLines={2}>
        {name}
      </Text.Body>
      <View marginTop="spacer4">
        <Text.Body size="s" color={neutral[500]} numberOfLines={3} ellipsizeMode="tail">
          {description}
        </Text.Body>
      </View>
    </Pressable>
  );
}

/**
 * memo would lose the type parameter P; the cast gives it back to callers.
 */
export const Product = memo(ProductCard) as typeof ProductCard;

/**
 * The card's 200 less 7 of padding and 1 of border on each side leaves the picture's 184, so these
 * numbers belong together.
 */
const styles = StyleSheet.create({
  card: {
    width: 200,
    minHeight: 300,
    marginRight: 8,
    padding: 7,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: neutral[300],
    backgroundColor: neutral.white,
  },
  pressed: { backgroundColor: '#f7f7f7' },
  picture: { width: 184, height: 184, borderRadius: 2 },
});
