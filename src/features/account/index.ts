export { useAuthentication, useProfile, useUserSession } from './accessors';
export { authSlice } from './authSlice';
export type { MemberContact, MemberLoyalty, MemberProfile, MemberRecord } from './memberRecord';
export { MemberService } from './memberService';
export { getCurrentUserSessionThunk, signOutThunk } from './session';
export { useGuestBrand } from './useGuestBrand';
export { userSlice } from './userSlice';
