import { Linking } from 'react-native';

/** Hands an address to whatever application opens it; fails when none does. */
export const openLink = async (url: string): Promise<void> => {
  await Linking.openURL(url);
};

export const canOpenLink = (url: string): Promise<boolean> => Linking.canOpenURL(url);

/** The link that opened the app, if one did. */
export const initialLink = (): Promise<string | null> => Linking.getInitialURL();

/** Calls back for each link that arrives while the app runs; returns the way to stop. */
export const onLink = (listener: (url: string) => void): (() => void) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};

/** This app's page of the system settings. */
export const openAppSettings = (): Promise<void> => Linking.openSettings();
