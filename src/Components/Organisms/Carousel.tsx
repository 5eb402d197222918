/*
 * Shows photos as full-width pages that are swiped sideways, with optional bullets over or below
 * them. The list owns the scrolling and reports the page that has come into view; that index is
 * kept in state and moves the bullets. Control runs one way only: nothing here scrolls the list
 * from the state.
 */
import { useCallback, useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View, type ViewToken } from 'react-native';

import { RemoteImage } from '@/Components/Molecules/RemoteImage';
import { Stepper } from '@/Components/Molecules/Stepper';
import { type Theme } from '@/theme';

// Browsers stop a page up to a fraction of a point away from its place.
const viewability = { itemVisiblePercentThreshold: 99 };

export interface CarouselProps {
  images?: string[];
  /** Shows the bullets. */
  stepper?: boolean;
  /** Over the photos, or below them. */
  stepperPosition?: 'inset' | 'offset';
  height?: number;
  width?: number;
  customTheme?: Theme;
  testID?: string;
}

export function Carousel({
  images = [],
  stepper = false,
  stepperPosition = 'inset',
  height = 180,
  width: givenWidth,
  customTheme,
  testID,
}: CarouselProps) {
  const window = useWindowDimensions();
  // Serves as the width of the list, of each photo and of each page in `getItemLayout`. The three
  // must agree, or paging stops between photos: at 390 wide, the third page starts at 780.
  const width = givenWidth ?? window.width;
  const [page, setPage] = useState(0);
  // The list accepts no other handler once it is mounted.
  const onPageShown = useCallback(({ viewableItems }: { viewableItems: ViewToken[] }) => {
    // Halfway through a swipe no page is 99% visible, so there may be no first item; the last page
    // is then kept.
    const shown = viewableItems[0]?.index;
    // Checks the type and not truthiness, because 0 is the first page.
    if (typeof shown === 'number') setPage(shown);
  }, []);
  // The position in the label counts from 1, so the first of six photos reads 'Foto 1 de 6'.
  const renderPhoto = useCallback(
    ({ item, index }: { item: string; index: number }) => (
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={`Foto ${index + 1} de ${images.length}`}
        testID={testID && `${testID}-${item}-image`}
      >
        <RemoteImage source={item} style={{ width, height }} />
      </View>
    ),
    [width, height, testID, images.length],
  );

  const isBelow = stepperPosition === 'offset';
  // Below the photos a single one gets no bullets; over them it gets one.
  const hasBullets = stepper && images.length > (isBelow ? 1 : 0);

  return (
    <View testID={testID}>
      <FlatList
        horizontal
        pagingEnabled
        data={images}
        renderItem={renderPhoto}
        keyExtractor={(_, index) => String(index)}
        getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
        initialNumToRender={3}
        showsHorizontalScrollIndicator={false}
        viewabilityConfig={viewability}
        onViewableItemsChanged={onPageShown}
        style={{ width, height }}
        testID={testID && `${testID}-flatlist`}
      />
      {hasBullets && (
        <View
          testID="carousel-stepper-container"
          style={[styles.bullets, isBelow ? styles.below : styles.inset]}
        >
          <Stepper
            mode="bullets"
            length={images.length}
            step={page + 1}
            customTheme={customTheme}
            testID="carousel-stepper"
          />
        </View>
      )}
    </View>
  );
}

/**
 * The bullets take no pointer events, so a swipe that starts on them reaches the list.
 */
const styles = StyleSheet.create({
  bullets: { alignItems: 'center', pointerEvents: 'none' },
  below: { marginTop: 12 },
  inset: { position: 'absolute', bottom: 10, left: 0, right: 0 },
});
