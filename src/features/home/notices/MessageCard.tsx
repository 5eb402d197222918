/*
 * Draws one notice of the home screen's strip, with the icon and the link that suit its type.
 * `useWay` turns the type and the id into an icon, a label, a way to open and a waiting flag, and
 * the card merely lays these out. Notices about a restaurant, a bill or a basket lead to the menu,
 * the ticket or the basket; the rest are taken for orders and looked up among the member's own.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Link } from '@/Components/Atoms/Link';
import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import type { MessagerCardProps } from '@/Components/Molecules/Messager';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { useUserSession } from '@/features/account';
import { useMenuFiltersNew } from '@/features/menu';
import { MESSAGE_ENUM, useOpenOrder, useOrders } from '@/features/ordering';
import { BorderRadius, Colors, Spacer } from '@/theme';

import { useOpenBasket } from '../services/useOpenBasket';
import { useOpenTicket } from '../services/useOpenTicket';
import type { HomeMessage } from './notices';

const grey = Colors.general.neutral[600];

/**
 * The card reads these in order: a spinner while `isLoading`, otherwise a link if there is an
 * `open`, otherwise the label as plain text.
 */
interface Way {
  icon: string;
  label: string;
  /** Absent where there is nothing to open. */
  open?: () => void;
  isLoading?: boolean;
}

/** Where a notice leads. */
function useWay({ type, id }: Pick<HomeMessage, 'type' | 'id'>): Way {
  // All the hooks are called before the type is looked at, because React needs the same ones in
  // the same order on each render. One moved into a case would break that when a card's type
  // changes.
  const navigation = useNavigation();
  const { isLoggedIn } = useUserSession();
  const { clearFilterByQuery, isLoading } = useMenuFiltersNew();
  const { orders, loading } = useOrders();
  const { openBasket, isOpening } = useOpenBasket();
  const openTicket = useOpenTicket();
  const openOrder = useOpenOrder();

  switch (type) {
    case MESSAGE_ENUM.UNIT:
      return {
        icon: 'shop',
        label: 'Ver la carta',
        isLoading,
        // The query filter is cleared before the menu opens, so that a search made earlier doesn't
        // narrow what is shown there.
        open: () => {
          clearFilterByQuery();
          navigation.navigate(SCREEN_NAMES.MENU);
        },
      };
    case MESSAGE_ENUM.PAY_AND_GO:
      return {
        icon: 'dish',
        label: 'Revisa el detalle de tu cuenta',
        open: () => void openTicket(),
      };
    case MESSAGE_ENUM.PENDING_CART:
      return {
        icon: 'shopping-cart',
        label: 'Ver carrito',
        isLoading: isOpening,
        open: () => void openBasket(),
      };
    // Any other type lands here, so a new kind of notice that isn't about an order needs a case of
    // its own above.
    default: {
      // The notice's id is the order's number. There may be no match, either because the orders
      // are still loading or because this one isn't among them; the link then leads to the list of
      // orders.
      const order = orders.data.find(({ order_no }) => order_no === id);
      const isDelivery = type === MESSAGE_ENUM.DELIVERY;
      // The label drops the prefix, so "aa-1" reads "#1", while the lookup above needs the whole
      // id. A member sees the spinner only while the order is missing and the orders load; one
      // already found stays open to a press during a later load. A guest gets the label without a
      // link.
      return {
        icon: isDelivery ? 'orders' : 'take-away',
        label: `ID del pedido: #${id.replace(/aa-|ai-/g, '')}`,
        isLoading: isLoggedIn && !order && loading,
        open: isLoggedIn
          ? () => (order ? openOrder(order) : navigation.navigate(SCREEN_NAMES.ORDERS_LIST))
          : undefined,
      };
    }
  }
}

/** A notice as a page of the strip. */
export function MessageCard(props: MessagerCardProps<HomeMessage>) {
  // The strip decides the width, and the chevron, which hints at a further page, is left out on
  // the last one.
  const { title, message, cardWidth, isLast } = props;
  const { icon, label, open, isLoading } = useWay(props);
  return (
    <View style={[styles.frame, { width: cardWidth }]}>
      <View style={styles.card}>
        <Icon iconName={icon} width={23} height={23} fill={grey} />
        <View style={styles.texts}>
          {!!title && (
            <Text.Body size="m" strong>
              {title}
            </Text.Body>
          )}
          <Text.Body size="m" numberOfLines={2}>
            {message}
          </Text.Body>
          <View style={styles.way}>
            {isLoading ? (
              <Loader visible size="xsmall" />
            ) : open ? (
              <Link label={label} onPress={open} />
            ) : (
              <Text.Body size="m">{label}</Text.Body>
            )}
          </View>
        </View>
        {!isLast && <Icon iconName="chevron-right" width={30} height={30} fill={grey} />}
      </View>
    </View>
  );
}

/**
 * The least height of `way` gives the spinner, the link and the plain label the same room, so the
 * card doesn't jump when one replaces another.
 */
const styles = StyleSheet.create({
  frame: { padding: Spacer.spacer16 },
  card: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacer.spacer12,
    padding: Spacer.spacer16,
    borderRadius: BorderRadius.border8,
    backgroundColor: Colors.general.neutral.white,
  },
  texts: { flex: 1 },
  way: { minHeight: 20, alignItems: 'flex-start', justifyContent: 'center' },
});
