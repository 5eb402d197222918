/*
 * Fetches the version notice, turns its text flags into booleans, compares its version with the
 * running one and keeps the outcome in the store. Loading the module registers both the reducer
 * and the service that the thunk finds in `extra`.
 */
import { createSlice } from '@reduxjs/toolkit';

import { follow } from '../loading';
import { addServices, addToState, createPublicThunk, type RootState } from '../store';
import { AppVersionService, type VersionNotice } from './AppVersionService';
import { validateAppVersion } from './version';

export interface AppVersionInfo extends Omit<VersionNotice, 'enable' | 'required'> {
  enable: boolean;
  required: boolean;
  newVersion: boolean;
}

interface AppVersionState {
  data?: AppVersionInfo;
}

declare module '@/core/store' {
  interface RootState {
    appVersion: AppVersionState;
  }
  interface Services {
    appVersion: AppVersionService;
  }
}

/**
 * '1' is on and '0' is off. A missing flag becomes NaN and so counts as off.
 */
const isOn = (flag?: string) => !!Number(flag);

export const getAppVersionThunk = createPublicThunk(
  'appVersion/getAppVersion',
  async (_: void, { extra, signal }): Promise<AppVersionInfo | undefined> => {
    // Just the first notice counts. An empty list is a success without a notice, which clears the
    // stored one.
    const [notice] = await extra.appVersion.getAppVersion(signal);
    if (!notice) return undefined;
    // Throwing rejects the thunk, so a notice without a version is treated like a failed request
    // and never reaches the comparison.
    if (!notice.version) throw new Error('The notice names no version');
    return {
      ...notice,
      enable: isOn(notice.enable),
      required: isOn(notice.required),
      newVersion: validateAppVersion(notice.version),
    };
  },
);

export const appVersionSlice = createSlice({
  name: 'appVersion',
  initialState: {} as AppVersionState,
  reducers: {},
  extraReducers: on =>
    follow(on, getAppVersionThunk, {
      done: (state, notice) => void (state.data = notice),
      // Drops the earlier notice, so that it does not outlive a failed check.
      failed: state => void (state.data = undefined),
    }),
});

addToState({ appVersion: appVersionSlice.reducer });
addServices({ appVersion: () => new AppVersionService() });

export const appVersionSelector = (state: RootState) => state.appVersion.data;
