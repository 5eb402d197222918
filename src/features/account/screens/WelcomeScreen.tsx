/*
 * Decides where a visitor goes when the app opens: to onboarding, straight to the main screens, or
 * to a choice between signing up, signing in and going on as a guest. That decision is taken once,
 * in the mount effect, from the stored onboarding mark, the route's parameter and the session as
 * it stands then. A brand lookup runs beside it and leaves its answer in a ref, which the guest
 * button reads when it is pressed.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef } from 'react';
import { StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ArdellSvg } from '@/artwork/logos/ArdellSvg';
import { Button } from '@/Components/Atoms/Button';
import { Link } from '@/Components/Atoms/Link';
import { Text } from '@/Components/Atoms/Text';
import { useUpdateApp } from '@/core/appVersion';
import { isDorrelsEdition, runningVersion } from '@/core/config';
import { SCREEN_NAMES, useNavigation, useRoute } from '@/core/navigation';
import { load, ONBOARDING } from '@/core/storage';
import { hideSplash } from '@/platform/splash';
import { Colors, Spacer } from '@/theme';

import { useAuthentication, useUserSession } from '../accessors';
import { useGuestBrand } from '../useGuestBrand';
import { enterApp } from './leave';

const { club, general } = Colors;
const { start, end } = club.gradients.blue;
const white = general.neutral.white;

/** The app's front door. */
export function WelcomeScreen() {
  const navigation = useNavigation();
  const { params } = useRoute<'WELCOME'>();
  // `startAgainAt` sets this when it puts the welcome screen back, so that a return from an
  // account flow can't lead to onboarding, whatever the storage holds. Without params it is false.
  const onboarded = !!params?.onboarded;
  const { isLoggedIn, setAsGuest } = useUserSession();
  const { clearSignIn, clearSignUp } = useAuthentication();
  const { onGetAppVersion } = useUpdateApp();
  const applyGuestBrand = useGuestBrand();
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // A ref, since no part of the picture depends on it. It stays false until the lookup has
  // answered, so a guest who is quicker than that is asked for a brand.
  const hasBrand = useRef(false);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    void onGetAppVersion();
    void applyGuestBrand().then(found => {
      hasBrand.current = found;
    });
    // The order counts: onboarding comes before the session, so even a signed-in member who hasn't
    // seen it goes there first. Only the last branch hides the splash from here, half a second
    // later, when this screen is the one to be seen.
    void load<boolean>(ONBOARDING).then(seen => {
      if (!seen && !onboarded) navigation.replace(SCREEN_NAMES.ONBOARDING);
      else if (isLoggedIn) enterApp();
      else timer = setTimeout(hideSplash, 500);
    });
    return () => clearTimeout(timer);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each opening, as things stand then
  }, []);

  // Guest status is set before either move, so the next screen already finds it. An edition with
  // its own brand, or a brand found by the lookup, makes the brand screen needless.
  const continueAsGuest = () => {
    setAsGuest(true);
    if (isDorrelsEdition() || hasBrand.current) enterApp();
    else navigation.navigate(SCREEN_NAMES.FAVORITE_BRAND);
  };

  const ground = { colors: [start, end] as const, style: styles.screen };
  // A member is on the way to the home.
  if (isLoggedIn) return <LinearGradient {...ground} />;
  // Logo sizes follow the window: a width of 400 gives 220 by 56. Where the bottom inset is 0,
  // `||` puts the spacer in its place.
  return (
    <LinearGradient {...ground}>
      <StatusBar translucent barStyle="light-content" backgroundColor="transparent" />
      <View style={styles.greeting}>
        <ArdellSvg name="logo-velari-v2" width={width * 0.55} height={width * 0.14} />
        <Text.Body size="l" level={1} color={general.info[0]} style={styles.welcome}>
          ¡Te damos la bienvenida!
        </Text.Body>
        <Text.Body size="s" color={white}>
          {`Versión ${runningVersion()}`}
        </Text.Body>
      </View>
      <View style={[styles.choices, { paddingBottom: bottom || Spacer.spacer24 }]}>
        <Button
          duduv
          strong
          label="Darme de alta"
          onPress={() => {
            // Clears what an earlier attempt left behind before the form opens.
            clearSignUp();
            navigation.navigate(SCREEN_NAMES.SIGN_UP);
          }}
        />
        <Button
          duduv
          strong
          label="Soy Socio/a"
          onPress={() => {
            clearSignIn();
            navigation.navigate(SCREEN_NAMES.SIGN_IN);
          }}
        />
        <Text.Body size="s" color={white} style={styles.hint}>
          Si ya eres socio/a Rorederivez o Club KIRO, utiliza tu email para logarte
        </Text.Body>
        <View style={styles.guest}>
          <Link white size="l" label="Continuar como invitado/a" onPress={continueAsGuest} />
        </View>
      </View>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  greeting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  welcome: { marginTop: Spacer.spacer16, marginBottom: Spacer.spacer4 },
  // More where large letters need it.
  choices: { minHeight: '40%', paddingHorizontal: Spacer.spacer24, gap: Spacer.spacer12 },
  hint: { textAlign: 'center' },
  guest: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end' },
});
