/*
 * Shows one restaurant in full, with its pictures, opening status, contact, actions and two
 * folding sections. The route params feed every layer: the outer component settles the purpose of
 * the visit, the middle one loads the record by its id, and the inner one reads the distance. The
 * middle layer also themes the screen by the record's brand and closes it when the app's brand
 * changes. Once loaded, the record goes down as a prop, and its hours are read for one type of day
 * that depends on the ordering flow.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Text } from '@/Components/Atoms/Text';
import { Collapsable } from '@/Components/Molecules/Collapsable';
import { LoadView } from '@/Components/Molecules/LoadView';
import { ShareIcon } from '@/Components/Molecules/ShareIcon';
import { Carousel } from '@/Components/Organisms/Carousel';
import { Header } from '@/Components/Organisms/Header';
import { useShadowsOnScroll } from '@/Components/Templates/useShadowsOnScroll';
import { dataOf } from '@/core/loading';
import { useGoBack, useRoute } from '@/core/navigation';
import { DayType, formatHours, useAvailability } from '@/core/openingHours';
import { FlowType } from '@/core/ordering/flowType';
import { useAppSelector } from '@/core/store';
import { useTAD, useTakeaway } from '@/features/ordering';
import { Colors, getTheme, RestaurantTheme, Spacer } from '@/theme';

import { Purpose } from '../purpose';
import type { RestaurantRecord } from '../record';
import { Actions } from './Actions';
import { Contact } from './Contact';
import { Schedules } from './Schedules';
import { Services } from './Services';
import { shareTextOf } from './shareText';
import { useRestaurant, useServicesOf } from './useRestaurant';

const { neutral, success } = Colors.general;

/** The screen belongs to the brand that it was opened with. */
function useLeaveWithBrand(leave: () => void) {
  const brand = useAppSelector(getTheme)?.brandTypeId;
  // While another screen covers this one, that would be the one to close.
  const isInFront = useIsFocused();
  // The brand last seen while this screen was in front, which at first is the one at mount and may
  // be undefined. As a ref it can change without another render.
  const opened = useRef(brand);
  // The effect event calls the newest `leave` without being a dependency, so a new function from
  // the caller doesn't run the effect again.
  const leaveNow = useEffectEvent(leave);
  useEffect(() => {
    // A change made behind another screen isn't lost. The ref stays as it was, and because
    // `isInFront` is a dependency, the comparison runs when this screen comes back to the front.
    if (!isInFront) return;
    // At a start from a link the brand comes after the screen.
    if (opened.current && brand !== opened.current) leaveNow();
    // Stored after the comparison, or no change would ever be noticed. With brand A stored, a
    // change to B or to no brand leaves the screen; a change from no brand to A just stores A.
    opened.current = brand;
  }, [brand, isInFront]);
}

/** One restaurant: where it is, when it is open, and the ways to it. */
export function DetailsScreen() {
  // A non-empty `prevroute` counts as taking away by itself, even where `takesAway` is false or
  // missing.
  const { takesAway, prevroute } = useRoute<'RESTAURANT_DETAIL'>().params;
  return (
    <Purpose takesAway={takesAway || !!prevroute}>
      <Restaurant />
    </Purpose>
  );
}

function Restaurant() {
  const { id } = useRoute<'RESTAURANT_DETAIL'>().params;
  const { load, reload } = useRestaurant(id);
  const { loadingMenu } = useTakeaway();
  // `shadows` goes to the header and the rest onto the ScrollView as props, which is how scrolling
  // the content changes the header's shadow.
  const { shadows, ...scrolling } = useShadowsOnScroll();
  const goBack = useGoBack();
  useLeaveWithBrand(goBack);

  // While the menu loads, LoadView gets a pending load in place of the real one, so a restaurant
  // that has already arrived, or failed to, waits for the menu as well. The theme reads the real
  // load and can take the brand before that. Retrying asks for the restaurant again, not for the
  // menu.
  return (
    <RestaurantTheme brandId={dataOf(load)?.marca}>
      <View style={styles.screen}>
        <Header
          white
          logo
          size="small"
          title="Restaurantes"
          shadow={shadows.top}
          backAction={goBack}
        />
        <LoadView
          load={loadingMenu ? { status: 'pending' } : load}
          onRetry={reload}
          style={styles.filling}
        >
          {restaurant => (
            <ScrollView
              bounces={false}
              scrollEventThrottle={16}
              style={styles.filling}
              {...scrolling}
            >
              <Details restaurant={restaurant} />
            </ScrollView>
          )}
        </LoadView>
      </View>
    </RestaurantTheme>
  );
}

function Details({ restaurant }: { restaurant: RestaurantRecord }) {
  // Goes to Contact through `Number`: the text "1.5" becomes 1.5, and a missing distance becomes
  // NaN.
  const { distance } = useRoute<'RESTAURANT_DETAIL'>().params;
  const { horarioSf } = restaurant;
  // Any flow other than take-away reads the normal hours. The same `day` goes into the
  // availability and the list of hours, so the band and the section below speak of one timetable.
  const day = useTAD().flowType === FlowType.TAKE_AWAY ? DayType.takeAway : DayType.normal;
  const { message, open } = useAvailability(horarioSf, day);
  // Also decides whether there is a band. With no message but some hours it says CERRADO; with
  // neither, `status` is false and the band is left out.
  const hours = formatHours(horarioSf, day);
  // A day without hours has no message of its own.
  const status = message || (hours.length > 0 && 'CERRADO');
  const services = useServicesOf(restaurant);

  // The band takes its words from `status` and its colour from `open`, the same flag that Actions
  // gets.
  return (
    <>
      <View style={styles.title}>
        <Text.Heading size="m" strong level={2} style={styles.name}>
          {restaurant.nombre}
        </Text.Heading>
        <ShareIcon body={shareTextOf(restaurant)} />
      </View>
      <Pictures of={restaurant} />
      {!!status && (
        <View style={[styles.band, { backgroundColor: open ? success[0] : neutral[600] }]}>
          <Text.Body size="m" strong color={neutral.white}>
            {status}
          </Text.Body>
        </View>
      )}
      <Contact restaurant={restaurant} distance={Number(distance)} />
      <Actions restaurant={restaurant} isOpen={open} />
      <View style={styles.sections}>
        <Collapsable title="Horarios" mode="light-gray">
          <Schedules data={hours} hoursClosed={formatHours(horarioSf, DayType.cierre)} />
        </Collapsable>
        <Collapsable title="Servicios" mode="light-gray">
          <Services data={services} />
        </Collapsable>
      </View>
    </>
  );
}

/**
 * The default covers an undefined `imagenes`, which then shows the grey box with the icon.
 */
function Pictures({ of: { imagenes = [] } }: { of: RestaurantRecord }) {
  // Filters and maps in one pass: a string adds itself, an empty array adds nothing. The type is
  // compared as text, so the number 4 wouldn't match. Type "4" with a URL stays; type "4" without
  // one and other types drop out.
  const pictures = imagenes.flatMap(({ idTipoImagen, urlImagen }) =>
    idTipoImagen === '4' && urlImagen ? urlImagen : [],
  );
  if (pictures.length) return <Carousel stepper images={pictures} />;
  return (
    <View style={styles.noPicture}>
      <Icon iconName="picture-slash" width={36} height={36} fill={neutral[500]} />
    </View>
  );
}

/**
 * `filling` gives the ScrollView the height left under the header, which it needs in order to
 * scroll. `name` takes the free width of the title row, so that a long name wraps and doesn't push
 * the share icon out.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: neutral.white },
  filling: { flex: 1 },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacer.spacer16,
    paddingHorizontal: Spacer.spacer24,
    paddingVertical: Spacer.spacer12,
  },
  name: { flex: 1 },
  noPicture: {
    height: 180,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: neutral[200],
  },
  band: {
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Spacer.spacer24,
  },
  sections: {
    gap: Spacer.spacer16,
    paddingHorizontal: Spacer.spacer24,
    paddingBottom: Spacer.spacer24,
  },
});
