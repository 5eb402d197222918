/*
 * Shows two sideways rows of coupons on the club's home, one for brand promos and one for leisure.
 * Opening the component asks for the promotions, and LoadView turns the state of that load into
 * skeletons, a failure with a retry, or the tiles. Both rows share one component, which gets its
 * card, tile size and destinations from the parent.
 */
import { type ReactNode, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Link } from '@/Components/Atoms/Link';
import { Pressable } from '@/Components/Atoms/Pressable';
import { Skeleton } from '@/Components/Atoms/Skeleton';
import { Text } from '@/Components/Atoms/Text';
import { LoadView } from '@/Components/Molecules/LoadView';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { BorderRadius, Spacer } from '@/theme';

import { TAB_OCIO, TAB_PROMOS } from '../coupons/names';
import { Message } from '../coupons/notices/Message';
import { OcioCard } from '../coupons/tiles/OcioCard';
import { PromotionCard } from '../coupons/tiles/PromotionCard';
import { type Coupon, type PromotionsByTab } from '../coupons/types';
import { useOpenCoupon } from '../coupons/useOpenCoupon';
import { usePromotions } from '../coupons/usePromotions';

/**
 * Upper limit for each row; with 14 coupons the first 10 show, and the rest are reached through
 * 'Ver más'.
 */
const MOST = 10;
/**
 * Sizes are shared by cards, skeletons and the empty message, so a row keeps its height from one
 * state to the next.
 */
const promoSize = { width: 148, height: 148 };
const ocioSize = { width: 304, height: 190 };

/** The member's first coupons: those of the brands and those of leisure partners. */
export function MyPromos() {
  const navigation = useNavigation();
  // Neither the first request nor the retry passes its result along; the outcome comes back
  // through coupons.
  const { coupons, getPromotions } = usePromotions();
  const openPromo = useOpenCoupon(TAB_PROMOS);
  const openLeisure = useOpenCoupon(TAB_OCIO);

  // The empty dependency list keeps a new getPromotions identity from asking again.
  useEffect(() => {
    void getPromotions();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each opening
  }, []);

  // Serves both states: called without tabs it draws skeletons under the real headings, and
  // LoadView calls it with the tabs once they are loaded. Headings and links therefore stay in
  // place when the coupons arrive.
  const rows = (tabs?: PromotionsByTab) => (
    <View style={styles.column}>
      <CouponRow
        title="Mis promos Velari"
        coupons={tabs?.promos}
        size={promoSize}
        draw={item => <PromotionCard item={item} size={promoSize.width} />}
        onOpen={openPromo}
        onMore={() => navigation.navigate(SCREEN_NAMES.PROMOTIONS)}
      />
      <CouponRow
        title="Descuentos de ocio"
        coupons={tabs?.ocio}
        size={ocioSize}
        draw={item => <OcioCard item={item} size={ocioSize} />}
        onOpen={openLeisure}
        onMore={() =>
          navigation.navigate(SCREEN_NAMES.PROMOTIONS, { screen: SCREEN_NAMES.OCIO_TAB })
        }
      />
    </View>
  );
  // waiting takes an element, so rows is called there, while the child is the function itself.
  return (
    <LoadView
      load={coupons}
      onRetry={() => void getPromotions()}
      waiting={rows()}
      failed="No hemos podido cargar tus promociones."
    >
      {rows}
    </LoadView>
  );
}

interface CouponRowProps {
  title: string;
  /** Absent while they are on their way. */
  coupons?: Coupon[];
  size: { width: number; height: number };
  /**
   * Draws only the card's look; the row wraps it in the pressable that carries the label and the
   * tap.
   */
  draw: (item: Coupon) => ReactNode;
  onOpen: (item: Coupon) => void;
  onMore: () => void;
}

function CouponRow({ title, coupons, size, draw, onOpen, onMore }: CouponRowProps) {
  // Undefined and empty differ here: undefined gives three skeletons, while an empty list gives no
  // tiles and so the message below.
  const tiles = coupons
    ? coupons.slice(0, MOST).map(item => (
        <Pressable
          key={item.numeroDeCupon}
          accessibilityLabel={item.nombrePromocion}
          onPress={() => onOpen(item)}
        >
          {draw(item)}
        </Pressable>
      ))
    : [1, 2, 3].map(place => (
        <Skeleton key={place} {...size} borderRadius={BorderRadius.border8} />
      ));
  // The empty message sits in a box as tall as a tile, so the section below doesn't jump. The
  // link's spoken label includes the title, since both rows show the same 'Ver más'.
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Text.Heading size="s" strong role="heading" style={styles.title}>
          {title}
        </Text.Heading>
        <Link
          label="Ver más"
          accessibilityLabel={`Ver más: ${title}`}
          rightIcon="chevron-right"
          onPress={onMore}
        />
      </View>
      {tiles.length > 0 ? (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.tiles}
        >
          {tiles}
        </ScrollView>
      ) : (
        <View style={{ height: size.height }}>
          <Message alertType="emptySimple" />
        </View>
      )}
    </View>
  );
}

/**
 * The title may shrink, so a long one gives way to the link beside it. The side padding of the
 * tiles belongs to the scrolled content, which lets them run to the screen's edge while scrolling.
 */
const styles = StyleSheet.create({
  column: { gap: Spacer.spacer32 },
  section: { gap: Spacer.spacer8 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacer.spacer24,
  },
  title: { flexShrink: 1 },
  tiles: { paddingHorizontal: Spacer.spacer24, gap: Spacer.spacer8 },
});
