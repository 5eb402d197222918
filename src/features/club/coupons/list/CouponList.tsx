import { type ReactElement, useEffect, useRef } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Loader } from '@/Components/Atoms/Loader';
import { useUserSession } from '@/features/account';
import { Spacer } from '@/theme';

import { type Coupon, TAB_CANJEADAS, type TabName, usePromotions } from '../../promotions';
import { Message } from '../Message';

interface CouponListProps {
  tabName: TabName;
  renderCoupon: (coupon: Coupon, imageSize: number) => ReactElement;
  emptyText?: string;
  /** Follows the last coupon, or the word that there is none. */
  footer?: ReactElement;
}

/** What a tab shows: its coupons, or why there are none. */
export function CouponList({ tabName, renderCoupon, emptyText, footer }: CouponListProps) {
  const { isLoggedIn } = useUserSession();
  const { loading, errorPromos, getPromotions, promotions, removeFilters, ...lists } =
    usePromotions();
  const coupons = lists[tabName];
  const { width } = useWindowDimensions();
  const imageSize = Math.round(Math.min(width, WIDEST) * 0.24);
  const list = useRef<FlatList<Coupon>>(null);

  // Another choice of filters is another list: it is read from its start.
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [coupons]);

  if (!isLoggedIn) return <Message alertType="notLoggedIn" />;
  if (loading) return <Loader visible size="large" />;
  if (errorPromos) {
    return (
      <Message alertType="emptySimple" text="No hemos podido cargar tus promociones.">
        <View style={styles.retry}>
          <Button
            duduv
            mode="outlined"
            size="medium"
            label="Reintentar"
            onPress={() => void getPromotions()}
          />
        </View>
      </Message>
    );
  }
  if (!coupons.length && promotions[tabName].length && tabName !== TAB_CANJEADAS) {
    return <Message alertType="empty" emptyAction={() => removeFilters(tabName)} />;
  }
  if (!coupons.length) {
    return (
      <View style={styles.fill}>
        <Message alertType="emptySimple" text={emptyText} />
        {footer}
      </View>
    );
  }
  return (
    <FlatList
      ref={list}
      data={coupons}
      keyExtractor={({ marca, numeroDeCupon }) => `${marca}-${numeroDeCupon}`}
      renderItem={({ item }) => renderCoupon(item, imageSize)}
      ListFooterComponent={footer}
      initialNumToRender={7}
      windowSize={7}
      bounces={false}
      style={styles.fill}
      contentContainerStyle={styles.rows}
    />
  );
}

const WIDEST = 600;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // The bottom bar's round button reaches over the end of the list.
  rows: { paddingBottom: Spacer.spacer24 },
  retry: { marginTop: Spacer.spacer16 },
});
