/*
 * Shows the published texts about the group, then its brands and its news, each of which leads to
 * a page of its own. Brands and news load separately, so one can fail and be tried again while the
 * other stays on screen. The brand rows pass an id to BRAND_INFO and the news cards one to NEWS.
 * The texts come from the remote configuration, and those left empty take no room.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Link } from '@/Components/Atoms/Link';
import { Loader } from '@/Components/Atoms/Loader';
import { Logo } from '@/Components/Atoms/Logo';
import { Text } from '@/Components/Atoms/Text';
import { LoadView } from '@/Components/Molecules/LoadView';
import { Header } from '@/Components/Organisms/Header';
import { clock } from '@/core/clock';
import { SCREEN_NAMES, useGoBack, useNavigation } from '@/core/navigation';
import { remoteValue } from '@/core/remoteConfig';
import { Colors, Spacer, themeRecords, useCustomTheme } from '@/theme';

import { type Brand, useBrandsInfo } from '../brands';
import { useNewsInfo, visibleNews } from '../news';
import { NewsCard } from './NewsCard';

/** Who the group is, its brands, and the news of the brand that the app shows. */
export function AboutScreen() {
  const goBack = useGoBack();
  // Destructured at once, so remoteValue must give an object here even when nothing is published.
  const { whoAreQuestion, whoAre, ourBrands, ourNews } = remoteValue('about');
  return (
    <View style={styles.screen}>
      <Header white size="small" backAction={goBack} />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        {!!whoAreQuestion && (
          <Text.Heading size="s" level={1}>
            {whoAreQuestion}
          </Text.Heading>
        )}
        {!!whoAre && <Text.Body size="m">{whoAre}</Text.Body>}
        <Brands title={ourBrands} />
        <LatestNews title={ourNews} />
      </ScrollView>
    </View>
  );
}

/**
 * Has its own load and retry, so a failure here leaves the texts and the news alone.
 */
function Brands({ title }: { title: string }) {
  const { load, reload } = useBrandsInfo();
  return (
    <LoadView
      load={load}
      onRetry={reload}
      waiting={waiting}
      failed="No hemos podido cargar nuestras marcas."
      empty={null}
    >
      {brands => (
        <View style={styles.section}>
          <SectionTitle title={title} />
          {brands.map(brand => (
            <BrandRow key={brand.id} {...brand} />
          ))}
        </View>
      )}
    </LoadView>
  );
}

/**
 * A brand without a theme has no logo to show and starts with its text. The link reads the same in
 * every row, so its accessibility label adds the brand's name to tell the rows apart for screen
 * readers.
 */
function BrandRow({ id, name, secondaryText, theme }: Brand) {
  const navigation = useNavigation();
  return (
    <View style={styles.brand}>
      {theme && <Logo whiteBackground customTheme={themeRecords[theme]} width={120} height={36} />}
      <View style={styles.brandText}>
        <Text.Heading size="s" strong level={3}>
          {name}
        </Text.Heading>
        {!!secondaryText && <Text.Body size="m">{secondaryText}</Text.Body>}
        <Link
          label="Leer más"
          accessibilityLabel={`Leer más sobre ${name}`}
          rightIcon="chevron-right"
          underlined={false}
          onPress={() => navigation.navigate(SCREEN_NAMES.BRAND_INFO, { id })}
        />
      </View>
    </View>
  );
}

/**
 * The load holds the news of all brands; the choice for the current theme is made while rendering.
 * A change of theme therefore shows other news without a new request.
 */
function LatestNews({ title }: { title: string }) {
  const navigation = useNavigation();
  const { themeName } = useCustomTheme();
  const { load, reload } = useNewsInfo();
  return (
    <LoadView
      load={load}
      onRetry={reload}
      waiting={waiting}
      failed="No hemos podido cargar las novedades."
    >
      {all => {
        // The time is read at each rendering, and no timer here starts another one.
        const news = visibleNews(all, themeName, clock.now());
        // The load may hold news while none is visible for this theme. Returning here keeps the
        // section title from standing alone.
        if (!news.length) return null;
        return (
          <View style={styles.section}>
            <SectionTitle title={title} />
            {news.map(({ id, image, title: headline, summary, startDate }) => (
              <NewsCard
                key={id}
                imageUrl={image}
                title={headline}
                description={summary}
                date={startDate}
                onPressMore={() => navigation.navigate(SCREEN_NAMES.NEWS, { id })}
              />
            ))}
          </View>
        );
      }}
    </LoadView>
  );
}

/**
 * Gives nothing for an empty title, so a section whose text is not published shows its content
 * without a heading.
 */
const SectionTitle = ({ title }: { title: string }) =>
  title ? (
    <Text.Heading size="s" strong level={2}>
      {title}
    </Text.Heading>
  ) : null;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.general.neutral.white },
  content: {
    gap: Spacer.spacer16,
    paddingHorizontal: Spacer.spacer24,
    paddingTop: Spacer.spacer12,
    paddingBottom: Spacer.spacer24,
  },
  waiting: { padding: Spacer.spacer24 },
  section: { gap: Spacer.spacer24, marginTop: Spacer.spacer16 },
  brand: { flexDirection: 'row', gap: Spacer.spacer16 },
  brandText: { flex: 1, gap: Spacer.spacer4 },
});

/**
 * Must stay below `styles`, which it reads as the module loads. The components above may use it
 * all the same, since they run only later, when rendered. Both sections share this one element.
 */
const waiting = (
  <View style={styles.waiting}>
    <Loader visible size="medium" />
  </View>
);
