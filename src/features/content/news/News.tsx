/*
 * Shows one article, picked by the `id` in the route, either from the store or from a fresh
 * request. The selector looks the article up in what the news slice already holds, and `useRecord`
 * fetches the list itself when that finds nothing. Both ways end in a list of at most one item,
 * which `LoadView` hands to the render function once there is something to show. The header stands
 * outside `LoadView`, so the way back doesn't depend on the load.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/Components/Atoms/Text';
import { FullViewImage } from '@/Components/Molecules/FullViewImage';
import { LoadView } from '@/Components/Molecules/LoadView';
import { Header } from '@/Components/Organisms/Header';
import { WebView } from '@/Components/Templates';
import { useGoBack, useRoute } from '@/core/navigation';
import { type Services, useAppSelector } from '@/core/store';
import { Colors, Spacer } from '@/theme';

import { useRecord } from '../opening';

const { neutral } = Colors.general;

/**
 * Kept at module level because `useRecord` lists its reader among the dependencies of the load;
 * one written inside the component would be new on each render.
 */
const allNews = ({ news }: Services, signal: AbortSignal) => news.getNews(signal);

/** One article in full. */
export function News() {
  const goBack = useGoBack();
  const { id } = useRoute<'NEWS'>().params;
  // Undefined while the store has no news or none with this id, as after opening the screen from a
  // link.
  const held = useAppSelector(({ news }) => news.data?.find(item => item.id === id));
  const { load, reload } = useRecord(id, held, allNews);
  return (
    <View style={styles.screen}>
      <Header white size="small" backAction={goBack} />
      <LoadView
        load={load}
        onRetry={reload}
        failed="No hemos podido cargar esta noticia."
        empty="Esta noticia ya no está disponible."
        style={styles.screen}
      >
        {found =>
          found.map(({ title, image, startDate, body }) => (
            <ScrollView key={id} bounces={false} tabIndex={0}>
              {!!image && <FullViewImage source={image} />}
              <View style={styles.text}>
                <Text.Body size="l" strong level={1} numberOfLines={5}>
                  {title}
                </Text.Body>
                <Text.Body
                  size="s"
                  color={neutral[500]}
                  numberOfLines={1}
                  style={styles.date}
                  testID="card-date"
                >
                  {startDate}
                </Text.Body>
                <WebView HtmlContent={{ html: body }} />
              </View>
            </ScrollView>
          ))
        }
      </LoadView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: neutral.white },
  text: {
    marginTop: Spacer.spacer12,
    marginBottom: Spacer.spacer48,
    marginHorizontal: Spacer.spacer24,
  },
  date: { marginTop: Spacer.spacer12, marginBottom: Spacer.spacer16 },
});
