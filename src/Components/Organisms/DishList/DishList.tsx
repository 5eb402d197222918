import {
  type ReactElement,
  useCallback,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
} from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { NoResultsMenu } from '@/Components/Molecules/NoResultsMenu';
import { Spacer } from '@/theme';

import { dishCardHeight } from './DishCard';

export interface DishSection<Dish> {
  key: string;
  /** None shows for an empty one. */
  title: string;
  dishes: Dish[];
}

type Row<Dish> =
  | { type: 'tools'; key: 'tools' }
  | { type: 'title'; key: string; title: string }
  | { type: 'dish'; key: string; dish: Dish };

interface DishListProps<Dish> {
  sections: DishSection<Dish>[];
  /** A `DishCard`. Should stay the same function while the list stands. */
  renderDish: (dish: Dish) => ReactElement | null;
  /** Lines that the dishes' titles may take. */
  titleLines?: 1 | 2;
  /** Whether the card shows a title alone. */
  isPlain?: (dish: Dish) => boolean;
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
export function DishList<Dish>({
  sections,
  renderDish,
  titleLines,
  isPlain,
  header,
  tools,
  footer,
  empty = <NoResultsMenu delay={600} />,
}: DishListProps<Dish>) {
  const { width, fontScale } = useWindowDimensions();
  const given = useMemo(() => rowsOf(sections), [sections]);
  // What was pressed answers at once; many other dishes are drawn after it, in short steps.
  const dishes = useDeferredValue(given);
  const rows = useMemo<Row<Dish>[]>(
    () => (tools ? [{ type: 'tools', key: 'tools' }, ...dishes] : dishes),
    [dishes, tools],
  );
  const [toolsHeight, setToolsHeight] = useState(140);
  const heightOf = useCallback(
    (row: Row<Dish>) => {
      if (row.type === 'tools') return toolsHeight;
      if (row.type === 'dish')
        return dishCardHeight(fontScale, titleLines, isPlain?.(row.dish)) + DISH_GAP;
      const room = width - 2 * Spacer.spacer24;
      const lines = row.title.length * TITLE_LETTER * fontScale > room ? 2 : 1;
      return TITLE_GAP + lines * TITLE_LINE * fontScale;
    },
    [toolsHeight, width, fontScale, titleLines, isPlain],
  );
  // The list needs no measuring of dishes: it knows where each one is.
  const places = useMemo(() => placesOf(rows, heightOf), [rows, heightOf]);

  const list = useRef<FlatList<Row<Dish>>>(null);
  const scrolled = useRef(0);
  const [headerHeight, setHeaderHeight] = useState(0);
  const [listHeight, setListHeight] = useState(0);
  // Other dishes are read from the first one; a header that was scrolled away stays away.
  const backToFirst = useEffectEvent(() => {
    if (scrolled.current > headerHeight)
      list.current?.scrollToOffset({ offset: headerHeight, animated: false });
  });
  useEffect(() => backToFirst(), [dishes]);

  const renderItem = useCallback(
    ({ item }: { item: Row<Dish> }) => {
      if (item.type === 'tools')
        return (
          <View onLayout={({ nativeEvent }) => setToolsHeight(nativeEvent.layout.height)}>
            {tools}
          </View>
        );
      const height = heightOf(item);
      return item.type === 'title' ? (
        <View style={[styles.title, { height }]}>
          <Text.Heading size="m" strong level={2} numberOfLines={2}>
            {item.title}
          </Text.Heading>
        </View>
      ) : (
        <View style={[styles.dish, { height }]}>{renderDish(item.dish)}</View>
      );
    },
    [tools, heightOf, renderDish],
  );

  return (
    <FlatList
      ref={list}
      data={rows}
      renderItem={renderItem}
      // A row that stays in its place takes the next dish, which is quicker than a new row.
      keyExtractor={(_, index) => String(index)}
      getItemLayout={(_, index) => places[index] ?? { index, length: 0, offset: 0 }}
      stickyHeaderIndices={tools && [header ? 1 : 0]}
      ListHeaderComponent={
        header && (
          <View onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}>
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
      onLayout={({ nativeEvent }) => setListHeight(nativeEvent.layout.height)}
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
      // Few dishes leave room enough for the header to stay away.
      contentContainerStyle={[styles.content, { minHeight: listHeight + headerHeight }]}
    />
  );
}

const rowsOf = <Dish,>(sections: DishSection<Dish>[]): Row<Dish>[] =>
  sections.flatMap(({ key, title, dishes }) => {
    if (!dishes.length) return [];
    const rows = dishes.map(
      (dish, place) => ({ type: 'dish', key: `${key}-${place}`, dish }) as const,
    );
    return title ? [{ type: 'title', key, title } as const, ...rows] : rows;
  });

const DISH_GAP = 10;
const TITLE_GAP = Spacer.spacer40;
const TITLE_LINE = 28;
/** As wide as a letter of a title gets. */
const TITLE_LETTER = 13;

function placesOf<Item>(rows: Item[], heightOf: (row: Item) => number) {
  let offset = 0;
  return rows.map((row, index) => {
    const place = { index, offset, length: heightOf(row) };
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
