/*
 * Draws the top of the home: the status strip, the logo and the promotions slider over a coloured
 * band, then a row with the pause button and the link to the promotions. The banners' load decides
 * between a skeleton and the slider. onSettled goes straight through to the status strip, and the
 * home stays hidden until it is called, so the strip has to be mounted from the first render.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Logo } from '@/Components/Atoms/Logo';
import { Pressable, touchSlop } from '@/Components/Atoms/Pressable';
import { Skeleton } from '@/Components/Atoms/Skeleton';
import { Text } from '@/Components/Atoms/Text';
import { SliderImages } from '@/Components/Organisms/SliderImages';
import { dataOf } from '@/core/loading';
import { SCREEN_NAMES, useNavigation } from '@/core/navigation';
import { BorderRadius, Colors, Spacer, useThemeContext } from '@/theme';

import { useSliderBanners } from './banners/useBanners';
import { StatusStrip } from './notices/StatusStrip';

const { neutral } = Colors.general;
/**
 * Width, height and twice the corner radius of the pause button: 30 with a radius of 15 makes a
 * circle. The touch area is worked out from it too, so a change here carries through.
 */
const CONTROL = 30;

/** What is under way and what is new, on the brand's colour. */
export function TopBlock({ onSettled }: { onSettled: () => void }) {
  const navigation = useNavigation();
  const { name, backHome, btnPrimary } = useThemeContext();
  const load = useSliderBanners();
  // The slider moves by itself from the start; the round button flips this, and the slider
  // receives it as autoPlay.
  const [isPlaying, setIsPlaying] = useState(true);
  // When the load yields no data, the slider gets an empty list.
  const slides = dataOf(load) ?? [];
  const isLoading = load.status === 'pending';
  // Loading counts as having slides, so the band and the button keep their places meanwhile. If
  // the list then turns out empty, the band grows from 70% to 100% of the block, and an empty view
  // replaces the button so that space-between still holds the link at the right.
  const hasSlides = isLoading || slides.length > 0;

  return (
    <>
      <View>
        <View
          style={[styles.band, { height: hasSlides ? '70%' : '100%', backgroundColor: backHome }]}
        />
        <StatusStrip onSettled={onSettled} />
        <View style={[styles.logo, name === 'Dizerev' && styles.lowLogo]}>
          <Logo whiteLogo={name === 'Pellini'} width={129} height={59} />
        </View>
        {isLoading ? (
          <View style={styles.slides}>
            <Skeleton {...SLIDE} borderRadius={BorderRadius.border8} />
          </View>
        ) : (
          <SliderImages
            images={slides}
            autoPlay={isPlaying}
            autoPlayInterval={5000}
            scrollAnimationDuration={2000}
            onPress={content =>
              content && navigation.navigate(SCREEN_NAMES.SLIDER_DETAIL, { content })
            }
          />
        )}
      </View>
      <View style={styles.row}>
        {hasSlides ? (
          <Pressable
            accessibilityLabel={isPlaying ? 'Parar las promociones' : 'Mover las promociones'}
            hitSlop={touchSlop(CONTROL)}
            onPress={() => setIsPlaying(!isPlaying)}
            style={styles.control}
          >
            <Icon
              iconName={isPlaying ? 'pause' : 'play'}
              width={20}
              height={20}
              fill={neutral[600]}
            />
          </Pressable>
        ) : (
          <View />
        )}
        <Pressable
          hitSlop={touchSlop(24)}
          onPress={() => navigation.navigate(SCREEN_NAMES.PROMOTIONS)}
          style={styles.link}
        >
          <Text.Body size="m" strong color={btnPrimary}>
            TODAS LAS PROMOS
          </Text.Body>
          <Icon iconName="chevron-right" fill={btnPrimary} />
        </Pressable>
      </View>
    </>
  );
}

/** The slide in the middle, as the slider draws it. */
const SLIDE = { width: 316, height: 198 };

/**
 * The band is positioned absolutely and takes no room; being drawn first, it lies behind the rest.
 * Its percentage is of the block around it: 70% of a block 300 high is 210. lowLogo comes after
 * logo in the style array, so its top margin wins. The loading box is 200 high around a skeleton
 * of 198, which leaves 1 above and below.
 */
const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0 },
  logo: { alignSelf: 'flex-end', marginTop: Spacer.spacer2, marginRight: Spacer.spacer24 },
  lowLogo: { marginTop: Spacer.spacer16 },
  slides: { height: 200, alignItems: 'center', justifyContent: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Spacer.spacer24,
    marginTop: Spacer.spacer8,
  },
  control: {
    width: CONTROL,
    height: CONTROL,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CONTROL / 2,
    backgroundColor: neutral.white,
    boxShadow: '0 1px 4px #00000033',
  },
  link: { flexDirection: 'row', alignItems: 'center' },
});
