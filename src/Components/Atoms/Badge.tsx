/*
 * Draws a small coloured label that can carry a dot or an icon, or serve as a round counter. The
 * colour's name picks a ground from one table, and from that, the outline and what the badge holds
 * follow the colours of dot, icon and text. Further View props are spread last, so a caller can
 * override the layout and colours set here.
 */
import { StyleSheet, View as RNView } from 'react-native';

import { BorderRadius, Colors } from '@/theme';

import { Icon } from './Icon';
import { Text } from './Text';
import { View, type ViewProps } from './View';

const grounds = {
  generic: Colors.general.neutral[500],
  orange: Colors.VL_SORANGE,
  bronze: Colors.VL_BRONZE,
  gold: Colors.VL_GOLD,
  danger: Colors.GU_DANGER,
  dark: Colors.GU_N_600,
  dorrel: Colors.DS_PB_400,
  dizerev: Colors.ZQ_P_000,
  pellini: Colors.PL_P_000_D,
  info: Colors.GU_INFO,
  silver: Colors.VL_SILVER,
  success: Colors.GU_SUCCESS,
  kiro: Colors.KR_P_000,
  warning: Colors.GU_WARNING,
  white: Colors.GU_NWHITE,
  club: Colors.VL_PBLUE,
  general600: Colors.general.neutral[600],
} as const;

/**
 * Follows the table: an entry added to grounds is at once a colour that callers may name.
 */
export type BadgeColor = keyof typeof grounds;

export interface BadgeProps extends ViewProps {
  label?: string | number;
  color?: BadgeColor;
  iconName?: string;
  withDot?: boolean;
  outlined?: boolean;
  /** A round counter: never a dot or an icon. */
  notification?: boolean;
}

const { white, 400: n400, 600: n600 } = Colors.general.neutral;

export function Badge({
  label = '',
  color = 'generic',
  iconName,
  withDot,
  outlined,
  notification,
  ...rest
}: BadgeProps) {
  const own = grounds[color];
  // Only the empty text counts as no label, so a label of 0 is still shown. A lone dot carries the
  // colour itself: gold with withDot alone is a gold dot on white, while with the label "New" it
  // is a white dot on gold.
  const lone = label === '' && !iconName;
  // For what is drawn on a filled ground; club is the one colour that takes black.
  const ink = color === 'club' ? Colors.club.neutral.black : white;
  // White text would vanish on the white ground of an outlined badge or a white counter, and club
  // takes dark text as it takes a black icon.
  const darkLabel = outlined || color === 'club' || (notification && color === 'white');

  return (
    <View
      row
      centerItems
      minHeight={20}
      minWidth={20}
      paddingHorizontal={notification ? 'spacer8' : 'spacer4'}
      borderRadius={notification ? 'border32' : 'border2'}
      backgroundColor={outlined || (withDot && lone) ? white : own}
      borderWidth={outlined ? 0.5 : 0}
      borderColor={n400}
      {...rest}
    >
      {withDot && !notification ? (
        <RNView
          style={[
            styles.dot,
            { backgroundColor: outlined || lone ? (color === 'generic' ? n400 : own) : ink },
          ]}
        />
      ) : null}
      {iconName && !notification ? (
        <Icon
          iconName={iconName}
          fill={outlined ? own : ink}
          width={16}
          height={16}
          style={styles.icon}
        />
      ) : null}
      <Text.Body
        size={notification ? 'm' : 's'}
        strong={notification}
        color={darkLabel ? n600 : white}
      >
        {label}
      </Text.Body>
    </View>
  );
}

const styles = StyleSheet.create({
  dot: { width: 8, height: 8, borderRadius: BorderRadius.border4, marginRight: 4 },
  icon: { marginRight: 2 },
});
