import * as SplashScreen from 'expo-splash-screen';

/** Keeps the splash screen up until `hideSplash`. */
export const holdSplash = () => void SplashScreen.preventAutoHideAsync().catch(() => undefined);

export const hideSplash = () => SplashScreen.hide();
