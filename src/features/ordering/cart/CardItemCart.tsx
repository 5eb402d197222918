/*
 * Lays out one product row, with name, options, link and amounts on the left and the picture on
 * the right. It keeps no state and reads no store: the caller hands in the texts, the press
 * handler and a finished quantity element, so the same row can carry a picker or a plain count.
 */
import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Link } from '@/Components/Atoms/Link';
import { Text } from '@/Components/Atoms/Text';
import { RemoteImage } from '@/Components/Molecules/RemoteImage';
import { CurrencyFormat } from '@/core/money';
import { Colors, Spacer } from '@/theme';

interface CardItemCartProps {
  name: string;
  /** Of the chosen options; absent where they don't show. */
  options?: string;
  /** In euros. */
  price: number;
  /**
   * An empty string counts as no picture: RemoteImage then gets no source, but keeps its 70 by 70
   * box.
   */
  image?: string;
  /**
   * Also goes before the name in the accessibility label: "Ver más" on a dish called Paella
   * becomes "Ver más: Paella", which tells apart links that look alike in a list.
   */
  linkText: string;
  /** Absent for a product that has left the menu. */
  onPressLink?: () => void;
  /** How many, and how to change that. */
  quantity: ReactNode;
}

/** A line of a basket or an order. */
export const CardItemCart = ({
  name,
  options,
  price,
  image,
  linkText,
  onPressLink,
  quantity,
}: CardItemCartProps) => (
  <View role="group" aria-label={name} style={styles.line}>
    <View style={styles.texts}>
      <Text.Body size="m" strong>
        {name}
      </Text.Body>
      {!!options && (
        <Text.Body size="s" numberOfLines={1}>
          {options}
        </Text.Body>
      )}
      {onPressLink && (
        <Link
          label={linkText}
          accessibilityLabel={`${linkText}: ${name}`}
          rightIcon="chevron-right"
          onPress={onPressLink}
        />
      )}
      <View style={styles.amounts}>
        <Text.Body size="l" strong>
          {CurrencyFormat(price)}
        </Text.Body>
        {quantity}
      </View>
    </View>
    <RemoteImage
      source={image ? { uri: image } : undefined}
      contentFit="contain"
      style={styles.picture}
    />
  </View>
);

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacer.spacer12,
    paddingVertical: Spacer.spacer16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.general.neutral[300],
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: Spacer.spacer4 },
  amounts: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacer.spacer8,
  },
  picture: { width: 70, height: 70, backgroundColor: 'transparent' },
});
