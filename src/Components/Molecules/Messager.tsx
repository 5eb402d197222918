import { type ComponentType, useEffect, useRef } from 'react';
import { type CellRendererProps, FlatList, useWindowDimensions, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

import { getCmsDataThunk } from '@/core/cms';
import { useAppDispatch, useAppSelector } from '@/core/store';

interface StripMessage {
  /** Unique in the strip. */
  id: string;
  type: string;
  title?: string;
  message: string;
}

export type MessagerCardProps<M extends StripMessage> = Pick<
  M,
  'id' | 'type' | 'title' | 'message'
> & {
  cardWidth: number;
  isLast: boolean;
};

interface MessagerProps<M extends StripMessage> {
  messages: M[];
  /** Draws one message as a page of the strip. */
  card: ComponentType<MessagerCardProps<M>>;
}

const ADVANCE_MS = 10_000;

/** Messages side by side, a page each; the strip moves on by itself. */
export function Messager<M extends StripMessage>({ messages, card: Card }: MessagerProps<M>) {
  const { width } = useWindowDimensions();
  const reducedMotion = useReducedMotion();
  const list = useRef<FlatList<M>>(null);
  useParameters();

  const count = messages.length;
  const ids = messages.map(({ id }) => id).join();
  useEffect(() => {
    // A browser would stay at the card that it shows when another comes before it.
    list.current?.scrollToOffset({ offset: 0, animated: false });
    if (count < 2) return;
    let page = 0;
    const timer = setInterval(() => {
      page = (page + 1) % count;
      list.current?.scrollToIndex({ index: page, animated: !reducedMotion });
    }, ADVANCE_MS);
    return () => clearInterval(timer);
  }, [ids, count, reducedMotion]);

  return (
    <FlatList
      ref={list}
      data={messages}
      keyExtractor={({ id }) => id}
      CellRendererComponent={Page}
      renderItem={({ item, index }) => (
        <Card
          id={item.id}
          type={item.type}
          title={item.title}
          message={item.message}
          cardWidth={width}
          isLast={index === count - 1}
        />
      )}
      getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
      horizontal
      pagingEnabled
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
    />
  );
}

/** As high as the highest; in a browser the list puts a box of its own around each. */
const Page = <M,>({ style, children, onLayout, onFocusCapture }: CellRendererProps<M>) => (
  <View {...{ onLayout, onFocusCapture }} style={[style, { flexGrow: 1 }]}>
    {children}
  </View>
);

/** The cards' links steer by the content service's parameters. */
function useParameters() {
  const dispatch = useAppDispatch();
  const called = useAppSelector(state => state.cms.called);
  useEffect(() => {
    if (!called) dispatch(getCmsDataThunk());
  }, [called, dispatch]);
}
