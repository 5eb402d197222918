export { type VersionNotice } from './AppVersionService';
export { useUpdateApp } from './useUpdateApp';
export { validateAppVersion } from './version';
