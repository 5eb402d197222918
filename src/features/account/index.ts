export { useAuthentication, useProfile, useUserSession } from './accessors';
export { AuthService, type PoolUser, type UserStatus } from './authService';
export { authSlice, type SignUpPageOne, type SignUpPageTwo } from './authSlice';
export { generatePartnerQrThunk } from './memberOperations';
export type {
  MemberChild,
  MemberContact,
  MemberLoyalty,
  MemberProfile,
  MemberRecord,
  OptInRecord,
  QrResult,
  TierRange,
} from './memberRecord';
export { MemberService } from './memberService';
export { MemberStart } from './MemberStart';
export type { ContactData, DataConfirmationForm, OptInValues, PersonalData } from './requests';
export { authSelectors, type SignUpForm, userSelectors } from './selectors';
export {
  getCurrentUserSessionThunk,
  renewSessionThunk,
  requestSession,
  signOutThunk,
} from './session';
export { useGuestBrand } from './useGuestBrand';
export { clearProfile, setUserProfile, userSlice, type UserState } from './userSlice';
