export { useAuthentication } from './useAuthentication';
export { useProfile } from './useProfile';
export { useUserSession } from './useUserSession';
