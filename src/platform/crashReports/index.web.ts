/*
 * Only records the call under its name; no crash service is touched here.
 */
import { recordCall } from '../recordedCalls';

export const stopCrashCollection = async (): Promise<void> =>
  recordCall('crashReports', 'stopCrashCollection');
