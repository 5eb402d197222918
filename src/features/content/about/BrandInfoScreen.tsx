/*
 * Shows one brand, chosen by the id in the route: its logo, pictures and description, with a
 * button to sign up for those not logged in. The brand is looked up in the store first, and
 * useRecord also gets the means to load the list, so the page works when opened straight from a
 * link. BrandPage reports how far it is scrolled, and the screen turns that into the header's
 * shadow.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Logo } from '@/Components/Atoms/Logo';
import { Text } from '@/Components/Atoms/Text';
import { LoadView } from '@/Components/Molecules/LoadView';
import { RichText, type TagsStyles } from '@/Components/Molecules/RichText';
import { Carousel } from '@/Components/Organisms/Carousel';
import { Footer } from '@/Components/Organisms/Footer';
import { Header } from '@/Components/Organisms/Header';
import { SCREEN_NAMES, useGoBack, useNavigation, useRoute } from '@/core/navigation';
import { remoteValue } from '@/core/remoteConfig';
import { type Services, useAppSelector } from '@/core/store';
import { decodeReferences } from '@/core/text';
import { useUserSession } from '@/features/account';
import { Colors, fontFamilies, Spacer, themeRecords } from '@/theme';

import type { Brand } from '../brands';
import { useRecord } from '../opening';

const { neutral } = Colors.general;

/**
 * Declared outside the component, so useRecord receives the same function at every render.
 */
const allBrands = ({ brands }: Services, signal: AbortSignal) => brands.getBrands(signal);

/** One of the group's brands; guests can join the club from here. */
export function BrandInfoScreen() {
  const goBack = useGoBack();
  const navigation = useNavigation();
  const { id } = useRoute<'BRAND_INFO'>().params;
  // Undefined while the list of brands is not in the store, or when no brand in it has this id.
  const held = useAppSelector(({ brands }) => brands.data?.find(brand => brand.id === id));
  const { load, reload } = useRecord(id, held, allBrands);
  const { isLoggedIn } = useUserSession();
  // Kept here and not in BrandPage because the header, which shows it as a shadow, stands outside
  // the scrolling part.
  const [isPastPictures, setIsPastPictures] = useState(false);
  // The label also decides about the footer: without a published text there is no button, even for
  // guests.
  const { singIn } = remoteValue('about').brandInfo;

  // SIGN_UP lies inside AUTH, so the outer route is named first and the inner one in its params.
  const goToSignUp = () => navigation.navigate(SCREEN_NAMES.AUTH, { screen: SCREEN_NAMES.SIGN_UP });
  return (
    <View style={styles.screen}>
      <Header white size="small" backAction={goBack} shadow={isPastPictures} />
      <LoadView
        load={load}
        onRetry={reload}
        failed="No hemos podido cargar esta marca."
        empty="Esta marca ya no está disponible."
        style={styles.screen}
      >
        {found =>
          found.map(brand => (
            <BrandPage key={id} brand={brand} onPastPictures={setIsPastPictures} />
          ))
        }
      </LoadView>
      {!isLoggedIn && !!singIn && (
        <Footer shadow duduv primaryButton={{ label: singIn, onPress: goToSignUp }} />
      )}
    </View>
  );
}

interface BrandPageProps {
  brand: Brand;
  /** Told whether the logo and the pictures have been scrolled away. */
  onPastPictures: (isPast: boolean) => void;
}

function BrandPage({ brand, onPastPictures }: BrandPageProps) {
  const { name, description, theme, pictures } = brand;
  // An inset of 0 falls back to spacer24, so the text never ends right at the edge. Another inset
  // is used as it is, not added to the spacer.
  const { bottom } = useSafeAreaInsets();
  // The height at which the logo and pictures end, measured from the position of the empty view
  // below them. If that view lies at 250, a scroll to 250 still reports false and 251 reports
  // true. Until it is laid out, or with neither logo nor pictures, the value is 0 and the least
  // scroll counts as past. Reporting the same value again changes no state.
  const [picturesEnd, setPicturesEnd] = useState(0);
  // Undefined for a brand without a theme, which leaves out the logo; the carousel then gets no
  // theme either.
  const customTheme = theme && themeRecords[theme];
  return (
    <ScrollView
      bounces={false}
      scrollEventThrottle={16}
      tabIndex={0}
      onScroll={({ nativeEvent }) => onPastPictures(nativeEvent.contentOffset.y > picturesEnd)}
      style={styles.screen}
    >
      {customTheme && (
        <View style={styles.logo}>
          <Logo whiteBackground customTheme={customTheme} />
        </View>
      )}
      {pictures.length > 0 && (
        <Carousel
          stepper
          stepperPosition="offset"
          height={225}
          images={pictures}
          customTheme={customTheme}
        />
      )}
      <View
        style={styles.gap}
        onLayout={({ nativeEvent }) => setPicturesEnd(nativeEvent.layout.y)}
      />
      <View style={[styles.text, { paddingBottom: bottom || Spacer.spacer24 }]}>
        <Text.Heading size="s" strong level={1}>
          {name}
        </Text.Heading>
        <RichText
          html={`<div>${decodeReferences(description)}</div>`}
          tagsStyles={BrandInfoScreenStyles}
        />
      </View>
    </ScrollView>
  );
}

/**
 * The `div` entry gives the basic style, since BrandPage wraps the description in one. The
 * description is decoded before that, so markup written as '&lt;p&gt;' becomes a paragraph and is
 * not shown as text.
 */
const BrandInfoScreenStyles: TagsStyles = {
  div: { color: neutral[600], fontFamily: fontFamilies.strong, fontSize: 14, lineHeight: 20 },
  p: { marginBottom: Spacer.spacer12 },
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: neutral.white },
  logo: { marginHorizontal: Spacer.spacer24, marginVertical: Spacer.spacer12 },
  gap: { height: Spacer.spacer32 },
  text: { gap: Spacer.spacer16, paddingHorizontal: Spacer.spacer24 },
});
