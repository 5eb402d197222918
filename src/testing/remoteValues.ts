import type { RemoteKey } from '@/core/remoteConfig';
import { remoteConfig } from '@/platform/remoteConfig';

/** Publishes values, or the texts in place of values, until the mocks are restored. */
export const publishRemoteValues = (values: { [Key in RemoteKey]?: unknown }) =>
  jest.spyOn(remoteConfig, 'read').mockImplementation(key => {
    const value = values[key as RemoteKey] ?? '';
    return typeof value === 'string' ? value : JSON.stringify(value);
  });
