/*
 * Renders the bottom bar's menu sheet: a header row, a list of links and, for guests, an
 * invitation to sign up. Presses on the header and the rows run through `then`, which does the
 * action and afterwards calls `dismiss`; the parent holds the open state and hands it back as
 * `visible`. The login decides the header's target and label, whether the account or the sign-in
 * row shows, and what stands at the end.
 */
import { StyleSheet, View as RNView } from 'react-native';

import { Badge } from '@/Components/Atoms/Badge';
import { Icon } from '@/Components/Atoms/Icon';
import { Logo } from '@/Components/Atoms/Logo';
import { Text } from '@/Components/Atoms/Text';
import { View } from '@/Components/Atoms/View';
import { InvitationMessage } from '@/Components/Molecules/InvitationMessage';
import { FooterBottomSheet } from '@/Components/Organisms/FooterBottomSheet';
import { getLevel, type UserLevel } from '@/core/appContext';
import { formatPoints } from '@/core/money';
import { navigate, type PlainRouteName, SCREEN_NAMES } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { unreadCountSelector } from '@/features/home';
import { useTickets } from '@/features/payments';
import { Colors, Spacer } from '@/theme';

import { MenuItem } from './MenuItem';
import type { SheetProps } from './tabs';

const { neutral } = Colors.general;

interface AppMenuProps extends SheetProps {
  isLoggedIn: boolean;
  userLevel?: UserLevel;
  userPoints: string | number;
}

export function AppMenu(props: AppMenuProps) {
  const { visible, dismiss, footerHeight, isLoggedIn, userLevel, userPoints } = props;
  const unread = useAppSelector(unreadCountSelector);
  const { doomTicket } = useTickets();

  // Builds a press handler that also closes the sheet. Calling it during render runs nothing yet;
  // the action waits for the press.
  const then = (action: () => void) => () => {
    action();
    dismiss();
  };
  // Passes a name and no parameters, so a nested target such as SIGN_IN inside AUTH needs a
  // handler of its own.
  const go = (name: PlainRouteName) => then(() => navigate(name));
  // The ticket call isn't awaited: navigation and closing go ahead without its result.
  const signIn = then(() => {
    void doomTicket();
    navigate(SCREEN_NAMES.AUTH, { screen: SCREEN_NAMES.SIGN_IN });
  });
  // `userPoints` may be text or a number, so it is made a number before it is formatted.
  const points = `${formatPoints(Number(userPoints))} puntos`;
  // Stays undefined without a `userLevel`, which leaves the level out of both the spoken name and
  // the header.
  const level = userLevel && `Nivel ${getLevel(userLevel).toUpperCase()}`;
  // What a screen reader says for the header row. filter(Boolean) drops a missing level, so a
  // member without one gets 'Velari' and the points with no trailing comma, while a guest gets
  // 'Velari' alone.
  const name = isLoggedIn ? ['Velari', points, level].filter(Boolean).join(', ') : 'Velari';
  // The icon's name is put together from the level, so a new UserLevel value also needs an icon
  // named 'avatar-tier-' plus that value. Guests and members without a level get the star.
  const levelIcon = isLoggedIn && userLevel ? `avatar-tier-${userLevel}` : 'star-club';

  return (
    <FooterBottomSheet label="Menú" visible={visible} footerHeight={footerHeight}>
      <View
        row
        alignItemsCenter
        justifyContentBetween
        marginTop="spacer16"
        style={styles.row}
        accessibilityRole="button"
        accessibilityLabel={name}
        onPress={go(isLoggedIn ? SCREEN_NAMES.EL_CLUB : SCREEN_NAMES.WELCOME_VELARI)}
      >
        <RNView style={styles.side}>
          <Icon iconName={levelIcon} fill={neutral[600]} />
          <Logo duduv whiteBackground />
        </RNView>
        {isLoggedIn && (
          <RNView style={styles.side}>
            <RNView style={styles.level}>
              <Badge outlined label={points} />
              {level && (
                <Text.Body size="xs" color={neutral[500]}>
                  {level}
                </Text.Body>
              )}
            </RNView>
            <Icon iconName="chevron-right" fill={neutral[600]} />
          </RNView>
        )}
      </View>
      <MenuItem icon="discounts" title="Mis promociones" onPress={go(SCREEN_NAMES.PROMOTIONS)} />
      <MenuItem
        icon="clock"
        title="Mis pedidos y reservas"
        onPress={go(SCREEN_NAMES.ORDERS_RESERVATIONS)}
      />
      <MenuItem
        icon="notification"
        title="Notificaciones"
        notifications={String(unread)}
        onPress={go(SCREEN_NAMES.NOTIFICATION_SCREEN)}
      />
      {isLoggedIn ? (
        <MenuItem
          icon="user-circle"
          title="Mi cuenta"
          onPress={go(SCREEN_NAMES.MY_ACCOUNT_SCREEN)}
        />
      ) : (
        <MenuItem icon="user-circle" title="Iniciar sesión" onPress={signIn} />
      )}
      <RNView style={styles.line} />
      <MenuItem icon="info" title="Quiénes somos" onPress={go(SCREEN_NAMES.ABOUT)} />
      <MenuItem
        icon="question"
        title="Preguntas frecuentes y Legales"
        onPress={go(SCREEN_NAMES.FREQUENT_QUESTIONS)}
      />
      <MenuItem icon="mail" title="Contáctanos" onPress={go(SCREEN_NAMES.CONTACT_US)} />
      {isLoggedIn ? (
        <RNView style={styles.line} />
      ) : (
        <InvitationMessage
          onPress={() => navigate(SCREEN_NAMES.AUTH, { screen: SCREEN_NAMES.SIGN_UP })}
        />
      )}
    </FooterBottomSheet>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: Spacer.spacer24, paddingVertical: Spacer.spacer8 },
  side: { flexDirection: 'row', alignItems: 'center', gap: Spacer.spacer8 },
  level: { alignItems: 'flex-end', marginRight: Spacer.spacer8, gap: Spacer.spacer2 },
  line: { height: 1, backgroundColor: neutral[300], marginVertical: Spacer.spacer4 },
});
