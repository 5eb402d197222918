/*
 * Shows the brands and lets a guest or a member into the app once one is chosen. A guest's choice
 * takes effect at once. A member's choice starts a request whose end is seen through shared state:
 * `brandChangedSuccessfully` leads into the app, and `error` opens a dialog after a delay. Once a
 * member has chosen and nothing is running, a button offers to go on without saving.
 */
import { ErrorDialog } from '@/Components/Organisms/Modal';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/Components/Atoms/Button';
import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import { BrandSelector } from '@/Components/Molecules/BrandSelector';
import { FAVORITE_BRAND, saveString } from '@/core/storage';
import { Colors, Spacer, type ThemeName, themeRecords, useCustomTheme } from '@/theme';
import { themeOfLink } from '@/theme/useLinkTheme';

import { useProfile, useUserSession } from '../accessors';
import { ClubWordmark, greeting } from '../fields';
import { enterApp, useNoWayBack, useStepNeeds } from './leave';

/** Lets the loader go first: a phone shows one layer at a time. */
const ERROR_DELAY = 1000;

/** The first choice of a brand: a member's goes to the register, a guest's stays on the phone. */
export function FavoriteBrandScreen() {
  const { guest, isLoggedIn, isLoading, error, clearError } = useUserSession();
  const {
    getSingleFirstName,
    changeFavoriteBrand,
    brandChangedSuccessfully,
    clearBrandChangeSuccessfully,
  } = useProfile();
  const { setTheme } = useCustomTheme();
  const [isErrorShown, setIsErrorShown] = useState(false);
  const [chosen, setChosen] = useState<ThemeName>();
  // Success counts as busy too, so the loader stays up and the button to go on without saving
  // stays hidden until the app is entered.
  const isBusy = isLoading || brandChangedSuccessfully;
  useStepNeeds(guest || isLoggedIn);
  useNoWayBack();

  // The success flag outlives the screen. Left set, it would send the member into the app as soon
  // as this screen opened again, before any choice.
  useEffect(() => () => void clearBrandChangeSuccessfully(), [clearBrandChangeSuccessfully]);

  useFocusEffect(
    useCallback(() => {
      // Runs while the screen has focus, so a success that arrives when another screen is on top
      // takes effect on return.
      if (brandChangedSuccessfully) enterApp();
    }, [brandChangedSuccessfully]),
  );
  useEffect(() => {
    if (!error) return;
    // If the error changes or the screen goes away within the 1000 ms, the cleanup cancels the
    // timer and the dialog doesn't open for the old error.
    const timer = setTimeout(() => setIsErrorShown(true), ERROR_DELAY);
    return () => clearTimeout(timer);
  }, [error]);

  const choose = (brand: string) => {
    const name = themeOfLink(brand);
    // A brand that no theme answers to is ignored, for guests and members alike.
    if (!name) return;
    if (!guest) {
      // Remembered before the request starts, because the button that goes on without saving needs
      // it if the request fails.
      setChosen(name);
      void changeFavoriteBrand(themeRecords[name].id ?? '');
      return;
    }
    setTheme(name);
    // Not awaited: the theme is already set, so a guest doesn't wait for the phone's storage.
    void saveString(FAVORITE_BRAND, name);
    enterApp();
  };

  return (
    <SafeAreaView style={styles.screen}>
      <StatusBar barStyle="dark-content" />
      <View style={styles.header}>
        <ClubWordmark />
        <Text.Heading size="xl" strong level={1} style={styles.greeting}>
          {greeting(guest ? '' : getSingleFirstName())}
        </Text.Heading>
        <Text.Body size="l">
          {'Selecciona tu marca favorita\n(podrás cambiarla más tarde)'}
        </Text.Body>
      </View>
      <ScrollView bounces={false} contentContainerStyle={styles.brands}>
        <BrandSelector onChange={choose} />
      </ScrollView>
      {/* A register that can't be written keeps nobody out. */}
      {chosen && !isBusy && (
        <View style={styles.way}>
          <Button
            duduv
            mode="text"
            label="Continuar sin guardar"
            onPress={() => {
              // Applies the theme for now without storing it, neither on the phone nor in the
              // register.
              setTheme(chosen);
              enterApp();
            }}
          />
        </View>
      )}
      <Loader fullscreen size="large" label="Procesando..." visible={isBusy} />
      <ErrorDialog
        visible={isErrorShown}
        onClose={() => {
          // Clearing the shared error as well lets an equal error from the next try count as a
          // change, so that the effect runs and the dialog opens again.
          clearError();
          setIsErrorShown(false);
        }}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.general.neutral.white },
  header: { padding: Spacer.spacer24 },
  greeting: { marginTop: Spacer.spacer24, marginBottom: Spacer.spacer8 },
  brands: { paddingHorizontal: Spacer.spacer24, paddingBottom: Spacer.spacer24 },
  way: { paddingHorizontal: Spacer.spacer24, paddingBottom: Spacer.spacer12 },
});
