/*
 * Invites people to join the club, with the benefits listed under a link to the explanation and a
 * sign-up button fixed below the scrolling part. Guests get the bronze benefits requested on
 * opening. Somebody who is signed in and came with the navigateDeeplink param is sent on to
 * EL_CLUB. Both effects follow the session, so they respond when it changes while the screen is
 * open.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button } from '@/Components/Atoms/Button';
import { Text } from '@/Components/Atoms/Text';
import { View as Box } from '@/Components/Atoms/View';
import { AnimatedHeader, HEADER_HEIGHT, HeaderScrollView } from '@/Components/Templates';
import { useAppContextProvider } from '@/core/appContext';
import { SCREEN_NAMES, useNavigation, useRoute } from '@/core/navigation';
import { useUserSession } from '@/features/account';
import { Colors, Spacer } from '@/theme';

import { MyBenefits, useBenefits } from '../benefits';
import { HowItWorksLink } from './HowItWorksLink';

const { neutral } = Colors.general;

/** What joining the club gives, for people who haven't yet. */
export function WelcomeVelariScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<'WELCOME_VELARI'>();
  const { bottom } = useSafeAreaInsets();
  const { userLevel } = useAppContextProvider();
  const { isLoggedIn } = useUserSession();
  const { getBenefits } = useBenefits();
  // Both halves are needed. A guest with the param stays here, and goes on as soon as isLoggedIn
  // turns true; a member without the param also stays.
  const goesOn = !!params?.navigateDeeplink && isLoggedIn;

  useEffect(() => {
    // Guests are shown what the first level gives. For a signed-in member this screen requests
    // nothing itself.
    if (!isLoggedIn) getBenefits('bronze');
  }, [getBenefits, isLoggedIn]);
  // Navigating is a side effect, so it waits for the render to finish instead of happening within
  // it.
  useEffect(() => {
    if (goesOn) navigation.navigate(SCREEN_NAMES.EL_CLUB);
  }, [goesOn, navigation]);

  // The button lies outside the scroll view, so it stays in sight. Its footer takes the bottom
  // inset as padding, for instance 34, and falls back to spacer24 where the inset is 0. The
  // specific paddingBottom wins over the general padding of the footer style.
  return (
    <View style={styles.screen}>
      <HeaderScrollView
        duduv
        elevatedExpanded
        mainColor={Colors.club.gradients.blue.end}
        expandedComponent={<AnimatedHeader />}
        // Its own room at the end is for content that runs under something.
        paddingBottom={-HEADER_HEIGHT}
      >
        <View style={styles.content}>
          <View style={styles.invitation}>
            <Text.Heading size="m" strong color={neutral[600]} level={1}>
              ¡Comienza a disfrutar Velari!
            </Text.Heading>
            <Text.Body size="m">
              Date de alta y disfruta de promociones y beneficios exclusivos para ti.
            </Text.Body>
          </View>
          <View style={styles.card}>
            <HowItWorksLink />
          </View>
          <MyBenefits
            title="Beneficios exclusivos para socios"
            userLevel={userLevel}
            isLoggedIn={isLoggedIn}
          />
        </View>
      </HeaderScrollView>
      <Box barShadow style={[styles.footer, { paddingBottom: bottom || Spacer.spacer24 }]}>
        <Button
          duduv
          label="Darme de alta"
          onPress={() => navigation.navigate(SCREEN_NAMES.AUTH, { screen: SCREEN_NAMES.SIGN_UP })}
        />
      </Box>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: neutral.white },
  content: { gap: Spacer.spacer32, paddingBottom: Spacer.spacer20, backgroundColor: neutral.white },
  invitation: {
    gap: Spacer.spacer8,
    paddingTop: Spacer.spacer32,
    paddingHorizontal: Spacer.spacer32,
  },
  card: {
    marginHorizontal: Spacer.spacer24,
    borderRadius: 8,
    backgroundColor: neutral.white,
    boxShadow: '0 1px 4px #0000001F',
  },
  footer: { padding: Spacer.spacer24, backgroundColor: neutral.white },
});
