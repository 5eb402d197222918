import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import { Collapsable } from '@/Components/Molecules/Collapsable';
import { LoadFailed } from '@/Components/Molecules/LoadFailed';
import { ShareIcon } from '@/Components/Molecules/ShareIcon';
import { Carousel } from '@/Components/Organisms/Carousel';
import { Header } from '@/Components/Organisms/Header';
import { useShadowsOnScroll } from '@/Components/Templates/useShadowsOnScroll';
import { useGoBack, useRoute } from '@/core/navigation';
import { DayType, formatHours } from '@/core/openingHours';
import { FlowType } from '@/core/ordering/flowType';
import { useAppSelector } from '@/core/store';
import { useTAD, useTakeaway } from '@/features/ordering';
import { Colors, getTheme, RestaurantTheme, Spacer } from '@/theme';

import type { RestaurantRecord } from '../record';
import { useRestaurants } from '../useRestaurants';
import { Actions } from './Actions';
import { Contact } from './Contact';
import { Schedules } from './Schedules';
import { Services } from './Services';
import { shareTextOf } from './shareText';

const { neutral } = Colors.general;

/** The screen belongs to the brand that it was opened with. */
function useLeaveWithBrand(leave: () => void) {
  const brand = useAppSelector(getTheme)?.brandTypeId;
  // While another screen covers this one, that would be the one to close.
  const isInFront = useIsFocused();
  const opened = useRef(brand);
  const leaveNow = useEffectEvent(leave);
  useEffect(() => {
    if (!isInFront) return;
    // At a start from a link the brand comes after the screen.
    if (opened.current && brand !== opened.current) leaveNow();
    opened.current = brand;
  }, [brand, isInFront]);
}

/** One restaurant: where it is, when it is open, and the ways to it. */
export function DetailsScreen() {
  const { id } = useRoute<'RESTAURANT_DETAIL'>().params;
  const { centroCostosSap, marca } = useAppSelector(state => state.restaurants.detail);
  return (
    <RestaurantTheme brandId={centroCostosSap === id ? marca : undefined}>
      <Details />
    </RestaurantTheme>
  );
}

function Details() {
  const { id, distance } = useRoute<'RESTAURANT_DETAIL'>().params;
  const restaurants = useRestaurants('detail', id);
  const { detail, loadingDetails, getRestaurantById } = restaurants;
  const { message, open } = restaurants.checkAvailabilityRestaurant;
  const { loadingMenu } = useTakeaway();
  const isTakeAway = useTAD().flowType === FlowType.TAKE_AWAY;
  const hours = formatHours(detail.horarioSf, isTakeAway ? DayType.takeAway : DayType.normal);
  // A day without hours has no message of its own.
  const status = message || (hours.length > 0 && 'CERRADO');
  const { shadows, ...scrolling } = useShadowsOnScroll();

  const goBack = useGoBack();
  useLeaveWithBrand(goBack);

  // What another screen left behind, a restaurant or a failure, is no answer to this one.
  const [wasAsked, setWasAsked] = useState(false);
  if (loadingDetails && !wasAsked) setWasAsked(true);
  const isThere = detail.centroCostosSap === id;

  const content = () => {
    if (loadingMenu || (!isThere && (loadingDetails || !wasAsked))) {
      return (
        <View style={styles.place}>
          <Loader visible size="large" />
        </View>
      );
    }
    if (!isThere) return <LoadFailed onRetry={getRestaurantById} style={styles.place} />;
    return (
      <ScrollView bounces={false} scrollEventThrottle={16} style={styles.filling} {...scrolling}>
        <View style={styles.title}>
          <Text.Heading size="m" strong level={2} style={styles.name}>
            {detail.nombre}
          </Text.Heading>
          <ShareIcon body={shareTextOf(detail)} />
        </View>
        <Pictures of={detail} />
        {!!status && (
          <View
            style={[styles.band, { backgroundColor: restaurants.handleBackgroundLabelColor() }]}
          >
            <Text.Body size="m" strong color={neutral.white}>
              {status}
            </Text.Body>
          </View>
        )}
        <Contact restaurant={detail} distance={Number(distance)} />
        <Actions restaurant={detail} isOpen={open} onMenuMissing={getRestaurantById} />
        <View style={styles.sections}>
          <Collapsable title="Horarios" mode="light-gray">
            <Schedules data={hours} hoursClosed={formatHours(detail.horarioSf, DayType.cierre)} />
          </Collapsable>
          <Collapsable title="Servicios" mode="light-gray">
            <Services data={restaurants.formatServices} />
          </Collapsable>
        </View>
      </ScrollView>
    );
  };

  return (
    <View style={styles.screen}>
      <Header
        white
        logo
        size="small"
        title="Restaurantes"
        shadow={shadows.top}
        backAction={goBack}
      />
      {content()}
    </View>
  );
}

function Pictures({ of: { imagenes = [] } }: { of: RestaurantRecord }) {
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

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: neutral.white },
  filling: { flex: 1 },
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: Spacer.spacer24 },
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
