/*
 * Shows the restaurants found as a scrolling list of cards under a line with their count, or
 * advice and a way out when there are none. The records come as a prop, while the count and the
 * loading flag come from the store, so the cards of the last search can stay in view while the
 * next one runs. Presses on a card go to the callbacks of `OpenRestaurant`, which are handed
 * through untouched.
 */
import { useEffect, useRef, useState } from 'react';
import { FlatList, ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import { useAppSelector } from '@/core/store';
import { Colors, Spacer } from '@/theme';

import type { RestaurantRecord } from '../record';
import { type OpenRestaurant, RestaurantCard } from './RestaurantCard';

interface ListProps extends OpenRestaurant {
  data: RestaurantRecord[];
  showAll: () => void;
}

export function List({ data, showAll, ...open }: ListProps) {
  // The count in the store, which can differ from `data.length`; the text above the list shows
  // this one.
  const totalData = useAppSelector(state => state.restaurants.totalData);
  const isRefreshing = useAppSelector(state => state.restaurants.loading);
  // Null while the advice stands in place of the list, hence the optional call in the effect.
  const list = useRef<FlatList<RestaurantRecord>>(null);

  // Another search is another list: it is read from its start.
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [data]);

  // Stays below the hooks: React needs the same hooks in the same order on each render, whether or
  // not there is data.
  if (!data.length) return <AdviceNotResults clearSearch={showAll} />;
  return (
    <>
      <View role="status" style={styles.count}>
        <Text.Body size="m" color={neutral[500]}>
          {totalData === 1 ? 'Encontramos 1 restaurante' : `Encontramos ${totalData} restaurantes`}
        </Text.Body>
        {isRefreshing && <SlowLoader />}
      </View>
      <FlatList
        ref={list}
        data={data}
        keyExtractor={({ centroCostosSap }, place) => centroCostosSap ?? String(place)}
        renderItem={({ item }) => <RestaurantCard restaurant={item} {...open} />}
        initialNumToRender={6}
        // More hold up the typing.
        maxToRenderPerBatch={4}
        windowSize={11}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        style={styles.list}
        contentContainerStyle={styles.cards}
      />
    </>
  );
}

/** Most searches end before it would show. */
function SlowLoader() {
  // Starts as false each time the loader is mounted, which is when loading turns true, so every
  // wait is counted from its own start.
  const [visible, setVisible] = useState(false);
  useEffect(() => {
    const delay = setTimeout(() => setVisible(true), 500);
    // A search that ends after 300 ms unmounts the loader, and its timer goes before it can fire.
    return () => clearTimeout(delay);
  }, []);
  return <Loader visible={visible} size="xsmall" />;
}

/**
 * "handled" lets the button take the first tap even while the keyboard is open, instead of that
 * tap only closing it.
 */
const AdviceNotResults = ({ clearSearch }: { clearSearch: () => void }) => (
  <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.advice}>
    <View role="status" style={styles.message}>
      <Icon iconName="search" width={56} height={56} fill={neutral[400]} />
      <Text.Body size="m" style={styles.text}>
        No hemos podido encontrar restaurantes con las opciones seleccionadas. Prueba con otros
        criterios.
      </Text.Body>
    </View>
    <Button
      mode="outlined"
      size="fullWidth"
      label="Mostrar todos los restaurantes"
      onPress={clearSearch}
    />
  </ScrollView>
);

const { neutral } = Colors.general;
/**
 * The components above read `neutral` and `styles` only when they render, by which time the module
 * has been evaluated to its end.
 */
const styles = StyleSheet.create({
  count: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacer.spacer8,
    minHeight: 24,
    marginHorizontal: Spacer.spacer16,
    marginBottom: Spacer.spacer8,
  },
  list: { flex: 1 },
  // The bottom bar's round button reaches over the end of the list.
  cards: { gap: 10, paddingBottom: Spacer.spacer24 },
  advice: { flexGrow: 1, padding: Spacer.spacer24, gap: Spacer.spacer24 },
  message: { alignSelf: 'center', alignItems: 'center', gap: Spacer.spacer16, width: '50%' },
  text: { textAlign: 'center' },
});
