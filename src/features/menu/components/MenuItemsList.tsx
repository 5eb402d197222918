import { type ReactElement, useCallback, useEffect, useMemo, useRef } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { NoResultsMenu } from '@/Components/Molecules/NoResultsMenu';
import { Spacer } from '@/theme';

import type { MenuProduct, MenuSection } from '../model';
import { MenuCard, menuCardHeight } from './MenuCard';
import { type MenuRow, rowsOf } from './rows';

type Row = MenuRow | { type: 'tools'; key: 'tools' };

interface MenuItemsListProps {
  data: MenuSection[];
  handleDetailView: (dish: MenuProduct) => void;
  /** Scrolls away with the dishes. */
  header?: ReactElement;
  /** Stays in view above the dishes. Must not change while the list stands. */
  tools?: ReactElement;
  /** Follows the last dish. */
  footer?: ReactElement;
  /** In place of the word that no dish was found. */
  empty?: ReactElement;
}

/** Dishes under their categories' names. Only those near the view are drawn. */
export function MenuItemsList({
  data,
  handleDetailView,
  header,
  tools,
  footer,
  empty = <NoResultsMenu delay={600} />,
}: MenuItemsListProps) {
  const { width, fontScale } = useWindowDimensions();
  const dishes = useMemo(() => rowsOf(data), [data]);
  const rows = useMemo<Row[]>(
    () => (tools ? [{ type: 'tools', key: 'tools' }, ...dishes] : dishes),
    [dishes, tools],
  );
  // The list needs no measuring: it knows where each row is.
  const places = useMemo(() => placesOf(rows, width, fontScale), [rows, width, fontScale]);

  const list = useRef<FlatList<Row>>(null);
  const scrolled = useRef(0);
  const headerHeight = useRef(0);
  // Other dishes are read from the first one; a header that was scrolled away stays away.
  useEffect(() => {
    if (scrolled.current > headerHeight.current)
      list.current?.scrollToOffset({ offset: headerHeight.current, animated: false });
  }, [dishes]);

  const renderItem = useCallback(
    ({ item }: { item: Row }) => {
      if (item.type === 'tools') return tools ?? null;
      const height = heightOf(item, width, fontScale);
      return item.type === 'title' ? (
        <View style={[styles.title, { height }]}>
          <Text.Heading size="m" strong level={2} numberOfLines={2}>
            {item.title}
          </Text.Heading>
        </View>
      ) : (
        <View style={[styles.dish, { height }]}>
          <MenuCard dish={item.dish} onPress={handleDetailView} />
        </View>
      );
    },
    [tools, width, fontScale, handleDetailView],
  );

  return (
    <FlatList
      ref={list}
      data={rows}
      renderItem={renderItem}
      getItemLayout={(_, index) => places[index] ?? { index, length: 0, offset: 0 }}
      stickyHeaderIndices={tools && [header ? 1 : 0]}
      ListHeaderComponent={
        header && (
          <View
            onLayout={({ nativeEvent }) => void (headerHeight.current = nativeEvent.layout.height)}
          >
            {header}
          </View>
        )
      }
      ListFooterComponent={
        <>
          {!dishes.length && <View style={styles.empty}>{empty}</View>}
          {footer}
        </>
      }
      onScroll={({ nativeEvent }) => void (scrolled.current = nativeEvent.contentOffset.y)}
      scrollEventThrottle={16}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      bounces={false}
      initialNumToRender={8}
      // Fewer leave a fling without dishes, more hold up a tap.
      maxToRenderPerBatch={12}
      updateCellsBatchingPeriod={5}
      windowSize={11}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
}

const DISH_GAP = 10;
const TITLE_GAP = Spacer.spacer40;
const TITLE_LINE = 28;
/** As wide as a letter of a title gets. */
const TITLE_LETTER = 13;

function heightOf(row: Row, width: number, fontScale: number) {
  if (row.type === 'tools') return 140;
  if (row.type === 'dish') return menuCardHeight(fontScale) + DISH_GAP;
  const room = width - 2 * Spacer.spacer24;
  const lines = row.title.length * TITLE_LETTER * fontScale > room ? 2 : 1;
  return TITLE_GAP + lines * TITLE_LINE * fontScale;
}

function placesOf(rows: Row[], width: number, fontScale: number) {
  let offset = 0;
  return rows.map((row, index) => {
    const place = { index, offset, length: heightOf(row, width, fontScale) };
    offset += place.length;
    return place;
  });
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingBottom: Spacer.spacer32 },
  title: {
    justifyContent: 'flex-end',
    paddingHorizontal: Spacer.spacer24,
    paddingBottom: Spacer.spacer16,
  },
  dish: { paddingBottom: DISH_GAP },
  empty: { paddingVertical: Spacer.spacer48 },
});
