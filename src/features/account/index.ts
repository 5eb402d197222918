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
export { userSelectors } from './selectors';
export { renewSessionThunk, requestSession, signOutThunk } from './session';
export { useGuestBrand } from './useGuestBrand';
export { setUserProfile, userSlice } from './userSlice';
