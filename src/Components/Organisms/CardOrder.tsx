/*
 * Draws one order as a pressable card: a row of badges for brand, order type and status, then the
 * store's name and a line of information with its icon. Everything shown is derived from the props
 * on each render, with two lookup tables for the brand's logo and the type's label. Whether the
 * order is in progress decides the border, the text colours, the logo's opacity and the look of
 * the status badge.
 */
import { type ComponentType, memo } from 'react';
import { StyleSheet } from 'react-native';

import { DorrelBadgeSvg, KiroBadgeSvg, PelliniBadgeSvg, QuentaBadgeSvg } from '@/artwork/logos';
import { Badge } from '@/Components/Atoms/Badge';
import { Icon } from '@/Components/Atoms/Icon';
import { Pressable } from '@/Components/Atoms/Pressable';
import { Text } from '@/Components/Atoms/Text';
import { View } from '@/Components/Atoms/View';
import { BrandTypeIdEnum } from '@/core/brands';
import { FlowType } from '@/core/ordering/flowType';
import { Colors, Spacer } from '@/theme';

const { neutral } = Colors.general;

type BrandBadge = ComponentType<{ width: number; height: number; opacity: number }>;

/**
 * The value type includes undefined because `brand` is a plain string: a brand with no entry here
 * gets no logo, and the other badges still show.
 */
const brandBadges: Record<string, BrandBadge | undefined> = {
  [BrandTypeIdEnum.DORRELS]: DorrelBadgeSvg,
  [BrandTypeIdEnum.DIZEREV]: QuentaBadgeSvg,
  [BrandTypeIdEnum.PELLINI]: PelliniBadgeSvg,
  [BrandTypeIdEnum.KIRO]: KiroBadgeSvg,
};
const typeLabels = {
  [FlowType.EMPTY]: '',
  [FlowType.TAKE_AWAY]: 'A recoger',
  [FlowType.DELIVERY]: 'A domicilio',
};

export interface CardOrderProps {
  /** The store's name. */
  title: string;
  brand: string;
  type: FlowType;
  /**
   * The `string & {}` part accepts any string while editors still suggest the two named values.
   */
  status: 'progress' | 'cancelled' | (string & {});
  iconInfo: string;
  info: string;
  onPress?: () => void;
}

export const CardOrder = memo(function CardOrder({
  title,
  brand,
  type,
  status,
  iconInfo,
  info,
  onPress,
}: CardOrderProps) {
  const inProgress = status === 'progress';
  // Any status other than the two named ones counts as delivered, so a new status needs its own
  // branch here to read differently.
  const statusLabel = inProgress ? 'En curso' : status === 'cancelled' ? 'Cancelado' : 'Entregado';
  // The fallback covers a type missing from the table at run time. An empty label is filtered out
  // of the spoken text, so no stray comma is left.
  const typeLabel = typeLabels[type] ?? '';
  // Shared by the information line and its icon, so that both fade together once the order is no
  // longer in progress.
  const infoColor = inProgress ? neutral[500] : neutral[400];
  const BrandBadge = brandBadges[brand];

  return (
    <Pressable
      onPress={onPress}
      accessibilityLabel={[title, typeLabel, statusLabel, info].filter(Boolean).join(', ')}
      dimmed={false}
      style={({ pressed }) => [
        styles.card,
        inProgress && styles.inProgress,
        pressed && styles.pressed,
      ]}
    >
      <View row alignItemsCenter>
        <View flex1 row wrap alignItemsCenter style={styles.badges}>
          {BrandBadge && <BrandBadge width={60} height={25} opacity={inProgress ? 1 : 0.3} />}
          <Badge outlined color="white" label={typeLabel} />
          <Badge
            outlined={!inProgress}
            color={inProgress ? 'general600' : 'white'}
            label={statusLabel}
          />
        </View>
        <Icon iconName="chevron-right" fill={neutral[600]} />
      </View>
      <View marginTop="spacer8">
        <Text.Body size="l" strong color={inProgress ? neutral[600] : neutral[400]}>
          {title}
        </Text.Body>
        <View row alignItemsCenter marginTop="spacer4">
          <Icon iconName={iconInfo} width={20} height={20} fill={infoColor} />
          <View flex1 marginLeft="spacer4">
            <Text.Body size="s" color={infoColor}>
              {info}
            </Text.Body>
          </View>
        </View>
      </View>
    </Pressable>
  );
});

/**
 * `inProgress` and `pressed` each override one colour of `card`, so they must come after it in the
 * style array.
 */
const styles = StyleSheet.create({
  card: {
    paddingVertical: Spacer.spacer12,
    paddingHorizontal: Spacer.spacer16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: neutral[300],
    backgroundColor: neutral.white,
  },
  inProgress: { borderColor: neutral[400] },
  pressed: { backgroundColor: neutral[100] },
  badges: { gap: Spacer.spacer4 },
});
