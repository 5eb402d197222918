/*
 * Turns Crashlytics collection off, and resolves once that call has finished.
 */
import {
  getCrashlytics,
  setCrashlyticsCollectionEnabled,
} from '@react-native-firebase/crashlytics';

export const stopCrashCollection = async (): Promise<void> => {
  await setCrashlyticsCollectionEnabled(getCrashlytics(), false);
};
