import { StyleSheet, View } from 'react-native';

import {
  ClubBadgeSvg,
  DorrelBadgeSvg,
  KiroBadgeSvg,
  PelliniBadgeSvg,
  QuentaBadgeSvg,
} from '@/artwork/logos';
import { Icon } from '@/Components/Atoms/Icon';
import { Link } from '@/Components/Atoms/Link';
import { Pressable } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { BorderRadius, Colors, Spacer } from '@/theme';

const size = { width: 60, height: 25 };
const kiroBadge = <KiroBadgeSvg {...size} />;
const badges = new Map([
  ['pellini', <PelliniBadgeSvg key="pellini" {...size} />],
  ['dorrels', <DorrelBadgeSvg key="dorrels" {...size} />],
  ['dizerev', <QuentaBadgeSvg key="dizerev" {...size} />],
  ['club', <ClubBadgeSvg key="club" {...size} />],
]);

interface CuponCardProps {
  /** A brand's key, or "club". */
  brand?: string;
  /** A short label beside the badge. */
  medal?: string | false;
  title?: string;
  endDate?: string;
  /** The coupon is the chosen one. */
  active?: boolean;
  /** A chevron in place of the link. */
  orders?: boolean;
  /** Opens the coupon. */
  onPress: () => void;
  /** The card is one of several to choose from: pressing the rest of it chooses the coupon. */
  onChoose?: () => void;
}

/** A coupon that the order or ticket at hand accepts. */
export function CuponCard({
  brand = '',
  medal,
  title,
  endDate,
  active,
  orders,
  onPress,
  onChoose,
}: CuponCardProps) {
  const until = endDate && `Disponible hasta el ${endDate}`;
  return (
    <View style={[styles.card, active && styles.active]}>
      {onChoose && (
        <Pressable
          role="radio"
          aria-checked={!!active}
          aria-label={[title, medal, until].filter(Boolean).join(', ')}
          onPress={onChoose}
          style={StyleSheet.absoluteFill}
        />
      )}
      <View style={styles.top}>
        <View style={styles.marks} aria-hidden={!!onChoose}>
          {badges.get(brand) ?? kiroBadge}
          {!!medal && (
            <View style={styles.medal}>
              <Text.Body size="s">{medal}</Text.Body>
            </View>
          )}
        </View>
        <View style={styles.way}>
          {orders ? (
            <Icon
              iconName="chevron-right"
              width={21}
              height={21}
              accessibilityLabel="Ver detalle"
              onPress={onPress}
            />
          ) : (
            <Link label="Ver detalle" onPress={onPress} />
          )}
        </View>
      </View>
      <View style={styles.texts} aria-hidden={!!onChoose}>
        <Text.Body size="l" strong>
          {title}
        </Text.Body>
        {!!until && <Text.Body size="s">{until}</Text.Body>}
      </View>
    </View>
  );
}

const { neutral, success } = Colors.general;
const styles = StyleSheet.create({
  card: {
    gap: Spacer.spacer4,
    padding: Spacer.spacer16,
    borderWidth: 1,
    borderRadius: BorderRadius.border8,
    borderColor: neutral[300],
  },
  active: { borderColor: success[0] },
  // Presses on the card's content reach what lies under it.
  top: { flexDirection: 'row', alignItems: 'center', pointerEvents: 'box-none' },
  marks: { flexDirection: 'row', gap: Spacer.spacer8, pointerEvents: 'none' },
  texts: { gap: Spacer.spacer4, pointerEvents: 'none' },
  medal: {
    paddingHorizontal: Spacer.spacer4,
    borderWidth: 1,
    borderRadius: BorderRadius.border2,
    borderColor: neutral[400],
  },
  way: { marginLeft: 'auto' },
});
