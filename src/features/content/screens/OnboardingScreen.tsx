import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button, Text } from '@/Components';
import { useAppContextProvider } from '@/core/appContext';
import { SCREEN_NAMES } from '@/core/navigation';
import { hideSplash } from '@/platform/splash';
import { Colors } from '@/theme';

/** Seen once on each phone; its slides are still to come. */
export function OnboardingScreen() {
  const navigation = useNavigation();
  const { skipOnboarding } = useAppContextProvider();
  useEffect(() => {
    const timer = setTimeout(hideSplash, 500);
    return () => clearTimeout(timer);
  }, []);
  // The welcome screen reads the flag as it opens, and a full phone may not have kept it.
  const finish = async () => {
    await skipOnboarding();
    navigation.dispatch(StackActions.replace(SCREEN_NAMES.WELCOME, { onboarded: true }));
  };
  return (
    <SafeAreaView style={styles.screen}>
      <Text.Heading size="xl" strong color={white}>
        {SCREEN_NAMES.ONBOARDING}
      </Text.Heading>
      <Button velari mode="outlined" label="Comenzar" onPress={finish} />
    </SafeAreaView>
  );
}

const white = Colors.general.neutral.white;

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'space-between',
    alignItems: 'center',
    padding: 32,
    backgroundColor: Colors.club.gradients.onboarding.start,
  },
});
