/*
 * Puts the home together and decides when it may be seen. At first the placeholder shows while the
 * scroll view is mounted but transparent, because the top block inside has to run in order to
 * report that it has settled. That report removes the placeholder, reveals the content and starts
 * loading the part below the fold. The buttons and the progress display share one services object,
 * and the scroll position reaches the header through a shared value.
 */
import { lazy, Suspense, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { Text } from '@/Components/Atoms/Text';
import { HeaderHome } from '@/Components/Organisms/HeaderHome';
import { useAppContextProvider } from '@/core/appContext';
import { SCREEN_NAMES, useNavigation, useRoute } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { useProfile, useUserSession } from '@/features/account';
import { untilLoaded } from '@/platform/untilLoaded';
import { findPaidOrder } from '@/features/ordering';
import { type Charge, findPaidBill, useLateCharges } from '@/features/payments';
import { Colors, Spacer } from '@/theme';
import { useLinkTheme } from '@/theme/useLinkTheme';

import { unreadCountSelector } from './inbox/slice';
import { useInboxRefresh } from './inbox/useInboxRefresh';
import { HomePlaces } from './HomePlaces';
import { QuickActions } from './QuickActions';
import { ServiceProgress } from './services/ServiceProgress';
import { useRestaurantServices } from './services/useRestaurantServices';
import { TopBlock } from './TopBlock';
import { useFirstTour } from './useFirstTour';

/**
 * lazy expects a module with a default export, so the named one is wrapped as such. The import
 * sits in a function and doesn't start until the component is first rendered, which here waits for
 * isSettled.
 */
const BelowTheFold = lazy(async () => ({
  default: (await untilLoaded(() => import('./BelowTheFold'))).BelowTheFold,
}));

/**
 * A charge that carries a bill is looked up among the bills, any other among the orders. Standing
 * outside the component, the function keeps one identity across renders.
 */
const findPaid = (charge: Charge) => (charge.bill ? findPaidBill : findPaidOrder)(charge);

/** Where everybody starts from. */
export function HomeScreen() {
  const navigation = useNavigation();
  const { isLoggedIn } = useUserSession();
  const { getSingleFirstName } = useProfile();
  const { userLevel, userPoints } = useAppContextProvider();
  const unread = useAppSelector(unreadCountSelector);
  const services = useRestaurantServices();
  // Goes from false to true and is never set back, so the placeholder doesn't return while the
  // screen stays mounted.
  const [isSettled, setIsSettled] = useState(false);
  const scrollOffsetY = useSharedValue(0);
  // Runs on the UI thread as a worklet. Writing to the shared value doesn't render the screen
  // again, which a state update on every scroll event would.
  const followScroll = useAnimatedScrollHandler(({ contentOffset }) =>
    scrollOffsetY.set(contentOffset.y),
  );
  // Without route params this hands over undefined.
  useLinkTheme(useRoute<'HOME'>().params?.deepTheme);
  useInboxRefresh();
  useFirstTour();
  useLateCharges(findPaid);

  // Logged in with the name Ana, this gives "¡Hola, Ana"; logged out, or with an empty name, the
  // filter leaves "¡Hola" without a comma. The headline adds the closing mark.
  const greeting = ['¡Hola', isLoggedIn && getSingleFirstName()].filter(Boolean).join(', ');
  return (
    <View style={styles.screen}>
      <StatusBar backgroundColor={white} barStyle="dark-content" />
      <HeaderHome
        points={isLoggedIn ? userPoints : ''}
        tierLever={isLoggedIn ? userLevel : undefined}
        notifications={String(unread)}
        onNotificationsPress={() => navigation.navigate(SCREEN_NAMES.NOTIFICATION_SCREEN)}
        onVelariPress={() =>
          navigation.navigate(isLoggedIn ? SCREEN_NAMES.EL_CLUB : SCREEN_NAMES.WELCOME_VELARI)
        }
        scrollOffsetY={scrollOffsetY}
      />
      {!isSettled && <HomePlaces />}
      <Animated.ScrollView
        bounces={false}
        scrollEventThrottle={16}
        onScroll={followScroll}
        style={!isSettled && styles.unsettled}
      >
        <TopBlock onSettled={() => setIsSettled(true)} />
        <View style={styles.services}>
          <View>
            <Text.Headline size="l" level={1}>{`${greeting}!`}</Text.Headline>
            <Text.Body size="l">¿Qué te apetece hacer hoy?</Text.Body>
          </View>
          <QuickActions services={services} />
        </View>
        {isSettled && (
          <Suspense fallback={null}>
            <BelowTheFold />
          </Suspense>
        )}
      </Animated.ScrollView>
      <ServiceProgress services={services} bottom={Spacer.spacer24} />
    </View>
  );
}

/**
 * Has to stand above the styles, which read it as the module loads; the component reads it later,
 * when it renders.
 */
const { white } = Colors.general.neutral;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: white },
  // For the moment in which the phone looks up what is under way: then nothing has to move.
  unsettled: { opacity: 0 },
  services: {
    gap: Spacer.spacer16,
    paddingHorizontal: Spacer.spacer24,
    paddingTop: Spacer.spacer16,
    paddingBottom: Spacer.spacer32,
  },
});
