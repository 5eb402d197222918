import { type ReactElement, useEffect, useRef } from 'react';
import { FlatList, ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

import { LoadView } from '@/Components/Molecules/LoadView';
import { useUserSession } from '@/features/account';
import { Spacer } from '@/theme';

import { TAB_CANJEADAS } from '../names';
import { Message } from '../notices/Message';
import { type Coupon, type TabName } from '../types';
import { usePromotions } from '../usePromotions';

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
  const { coupons, getPromotions, removeFilters, ...lists } = usePromotions();
  const shown = lists[tabName];
  const { width } = useWindowDimensions();
  const imageSize = Math.round(Math.min(width, WIDEST) * 0.24);
  const list = useRef<FlatList<Coupon>>(null);

  // Another choice of filters is another list: it is read from its start.
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [shown]);

  if (!isLoggedIn) return <Message alertType="notLoggedIn" />;
  if (!shown.length) {
    return (
      <ScrollView bounces={false} contentContainerStyle={styles.filling}>
        <LoadView
          load={coupons}
          onRetry={() => void getPromotions()}
          failed="No hemos podido cargar tus promociones."
          style={styles.filling}
        >
          {all =>
            all[tabName].length && tabName !== TAB_CANJEADAS ? (
              <Message alertType="empty" emptyAction={() => removeFilters(tabName)} />
            ) : (
              <Message alertType="emptySimple" text={emptyText} />
            )
          }
        </LoadView>
        {coupons.status !== 'pending' && footer}
      </ScrollView>
    );
  }
  return (
    <FlatList
      ref={list}
      data={shown}
      keyExtractor={({ marca, numeroDeCupon }) => `${marca}-${numeroDeCupon}`}
      renderItem={({ item }) => renderCoupon(item, imageSize)}
      ListFooterComponent={footer}
      initialNumToRender={7}
      // Few rows at once, and often: a slow phone goes on scrolling between them.
      maxToRenderPerBatch={2}
      updateCellsBatchingPeriod={16}
      windowSize={5}
      bounces={false}
      style={styles.list}
      contentContainerStyle={styles.rows}
    />
  );
}

const WIDEST = 600;

const styles = StyleSheet.create({
  list: { flex: 1 },
  filling: { flexGrow: 1 },
  // The bottom bar's round button reaches over the end of the list.
  rows: { paddingBottom: Spacer.spacer24 },
});
