export { useAuthentication, useProfile, useUserSession } from './accessors';
export { generatePartnerQrThunk } from './memberOperations';
export type {
  MemberChild,
  MemberContact,
  MemberProfile,
  MemberRecord,
  OptInRecord,
  QrResult,
} from './memberRecord';
export { profilePhoto } from './profilePhoto';
export { userSelectors } from './selectors';
export { isUnanswered, renewSession, requestSession, signOutThunk } from './session';
export { useGuestBrand } from './useGuestBrand';
export { setUserProfile, userSlice } from './userSlice';
