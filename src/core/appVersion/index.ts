export { AppVersionService, type VersionNotice } from './AppVersionService';
export {
  type AppVersionInfo,
  appVersionSelector,
  appVersionSlice,
  getAppVersionThunk,
} from './slice';
export { useUpdateApp } from './useUpdateApp';
export { validateAppVersion } from './version';
