export { useAuthentication, useProfile, useUserSession } from './accessors';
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
export type { ContactData, DataConfirmationForm, OptInValues, PersonalData } from './requests';
export { userSelectors } from './selectors';
export { renewSessionThunk, requestSession, signOutThunk } from './session';
export { useGuestBrand } from './useGuestBrand';
export { setUserProfile, userSlice } from './userSlice';
