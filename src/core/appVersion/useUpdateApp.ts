/*
 * Asks for the version notice and shows an alert when it is enabled and newer than the running
 * app. The hook also returns the stored notice, but the alert is raised from the thunk's own
 * answer, so it does not wait for a render.
 */
import { useCallback, useRef } from 'react';
import { Platform } from 'react-native';

import { type AlertButton, showAlert } from '@/platform/alert';
import { openLink } from '@/platform/links';

import { config } from '../config';
import { useAppDispatch, useAppSelector } from '../store';
import { type AppVersionInfo, appVersionSelector, getAppVersionThunk } from './slice';

const openStore = () =>
  openLink(config(Platform.OS === 'ios' ? 'IOS_URL_STORE' : 'ANDROID_URL_STORE')).catch(failure =>
    console.error('[APP_STORE]', failure),
  );

export function useUpdateApp() {
  const dispatch = useAppDispatch();
  const appVersion = useAppSelector(appVersionSelector);
  // True while an alert is up, so a second check cannot stack another on top. Being a ref, it
  // changes without a render.
  const showing = useRef(false);

  const onGetAppVersion = useCallback(async () => {
    const raise = (notice: AppVersionInfo) => {
      if (showing.current) return;
      showing.current = true;
      const update: AlertButton = {
        text: 'Actualizar',
        onPress: () => {
          // Must be reset before `raise` is called again, which would otherwise return at once and
          // leave a required update without its alert.
          showing.current = false;
          // A required update's alert is still there when the guest comes back from the store.
          if (notice.required) raise(notice);
          void openStore();
        },
      };
      const cancel: AlertButton = {
        text: 'Cancelar',
        style: 'cancel',
        onPress: () => {
          showing.current = false;
        },
      };
      showAlert({
        title: notice.title ?? '',
        message: notice.message ?? '',
        buttons: notice.required ? [update] : [cancel, update],
      });
    };

    const answer = await dispatch(getAppVersionThunk());
    // A rejected thunk gives no notice here, so a failed check ends silently.
    const notice = getAppVersionThunk.fulfilled.match(answer) ? answer.payload : undefined;
    if (notice?.enable && notice.newVersion) raise(notice);
  }, [dispatch]);

  return { appVersion, onGetAppVersion };
}
