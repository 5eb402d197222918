/*
 * Builds the root of the app in stages. Process set-up runs as the module loads, configuration
 * starts at the first mount, and the providers and navigator are drawn once that has resolved.
 * When navigation is ready, the effects and global dialogs join the tree from bundles of their
 * own. The route names that `useRouteNames` gathers from the container's callbacks steer both the
 * navigator and the effects.
 */
import '@/core/dates';

import { NavigationContainer } from '@react-navigation/native';
import { lazy, Suspense, useLayoutEffect, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { View } from '@/Components/Atoms/View';
import { TourGuideProvider } from '@/Components/Organisms/TourGuide';
import { navigationRef, SCREEN_NAMES } from '@/core/navigation';
import { GestureRoot } from '@/platform/gestures';
import { KeyboardProvider } from '@/platform/keyboard';
import { Colors, Spacer, ThemeProvider, useCustomTheme } from '@/theme';

import { AppContextProvider } from './AppContextProvider';
import { AppNavigator } from './navigation/AppNavigator';
import { linking } from './navigation/linking';
import { useRouteNames } from './navigation/useRouteNames';
import { LoogerProvider } from './ServiceLogger';
import { configure } from './startUp/configure';
import { setUpProcess } from './startUp/processSetUp';
import { untilLoaded } from '@/platform/untilLoaded';

// Nothing of the first screen waits for these.
const AppEffects = lazy(async () => ({
  default: (await untilLoaded(() => import('./startUp/AppEffects'))).AppEffects,
}));
/**
 * `lazy` expects a default export, so the named one is passed on as such. It would also remember a
 * failed import for good; `untilLoaded` prevents that by trying again every three seconds.
 */
const GlobalModals = lazy(async () => ({
  default: (await untilLoaded(() => import('./GlobalModals'))).GlobalModals,
}));

// Runs while the module is evaluated, and so before `BaseApp` first renders.
setUpProcess();

export function BaseApp() {
  const { theme } = useCustomTheme();
  const [configured, setConfigured] = useState(false);
  const { routeName, previous, isReady, onReady, onStateChange } = useRouteNames();
  // Built once per mount, so that later renders give the container the same object.
  const links = useMemo(() => linking(), []);

  // The empty dependency list starts the configuration on mounting and not again when the theme or
  // route changes.
  useLayoutEffect(() => {
    void configure().then(() => setConfigured(true));
  }, []);

  // Holds back every provider and screen until the configuration has resolved, so they can rely on
  // it. It stands below the hooks because React needs them called in the same order on each
  // render.
  if (!configured) return <View />;
  return (
    <GestureRoot style={styles.fill}>
      <KeyboardProvider>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <ThemeProvider theme={theme}>
            <AppContextProvider>
              <LoogerProvider>
                <NavigationContainer
                  ref={navigationRef}
                  linking={links}
                  documentTitle={{ formatter: () => 'Velari' }}
                  onReady={onReady}
                  onStateChange={onStateChange}
                >
                  <TourGuideProvider
                    labels={{
                      previous: 'Anterior',
                      next: 'Siguiente',
                      skip: 'Saltar',
                      finish: '¡Listo!',
                    }}
                    tooltipPaddingTop={Spacer.spacer24}
                    backdropColor={Colors.general.shade.dark[3]}
                    animationDuration={300}
                  >
                    <AppNavigator routeName={routeName} previous={previous} />
                    {isReady && (
                      <Suspense fallback={null}>
                        <AppEffects isAtHome={routeName === SCREEN_NAMES.HOME} />
                        <GlobalModals />
                      </Suspense>
                    )}
                  </TourGuideProvider>
                </NavigationContainer>
              </LoogerProvider>
            </AppContextProvider>
          </ThemeProvider>
        </SafeAreaProvider>
      </KeyboardProvider>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
