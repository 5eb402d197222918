import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { RemoteImage } from '@/Components/Molecules/RemoteImage';
import { BorderRadius, Colors, Spacer } from '@/theme';

import type { MenuProduct } from '../model';
import { listPrice } from './rows';

const { neutral } = Colors.general;
const PICTURE = 90;

interface MenuCardProps {
  dish: MenuProduct;
  onPress: (dish: MenuProduct) => void;
}

/** A dish in the list. */
export const MenuCard = memo(function MenuCard({ dish, onPress }: MenuCardProps) {
  const title = dish.DesCorta?.es?.trim() || dish.DesProducto?.es?.trim() || '';
  const description = dish.Observaciones?.es?.replace(/[\r\n]+/g, ' ').trim() ?? '';
  const price = listPrice(dish);

  return (
    <Pressable
      accessibilityLabel={[title, price, description].filter(Boolean).join(', ')}
      onPress={() => onPress(dish)}
      style={styles.card}
      testID="card-menu"
    >
      <View style={styles.texts}>
        <Text.Body size="l" strong color={neutral[600]} numberOfLines={1} ellipsizeMode="tail">
          {title}
        </Text.Body>
        <Text.Body size="s" numberOfLines={price ? 2 : 3} style={styles.description}>
          {description}
        </Text.Body>
        {!!price && (
          <Text.Body size="m" strong numberOfLines={1}>
            {price}
          </Text.Body>
        )}
      </View>
      <RemoteImage
        source={dish.PreviewImagen || dish.Imagen}
        contentFit="contain"
        // A shimmering one is too much work for a list that people fling.
        placeholder={<View style={styles.waiting} />}
        missing={null}
        style={styles.picture}
        testID="card-cover"
      />
    </Pressable>
  );
});

/** Its texts outgrow the picture once letters are large. */
export const menuCardHeight = (fontScale: number) =>
  Math.max(PICTURE, 22 * fontScale + Spacer.spacer4 + 52 * fontScale) + Spacer.spacer12 + 1;

const styles = StyleSheet.create({
  card: {
    flex: 1,
    flexDirection: 'row',
    marginHorizontal: Spacer.spacer24,
    borderBottomWidth: 1,
    borderColor: neutral[300],
  },
  texts: { flex: 2, marginRight: Spacer.spacer12 },
  description: { marginTop: Spacer.spacer4 },
  picture: {
    width: PICTURE,
    height: PICTURE,
    borderRadius: BorderRadius.border8,
    // Without a picture nothing shows.
    backgroundColor: 'transparent',
  },
  waiting: { ...StyleSheet.absoluteFill, backgroundColor: neutral[200] },
});
