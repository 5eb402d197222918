/*
 * Builds the two records that accompany analytics events from an identity and the current theme.
 * The app's record is made synchronously, so it can also serve as initial state. The member's
 * record is asynchronous, because a guest's brand has to be loaded from storage and a member's
 * email has to be digested.
 */
import { sha256 } from '@/platform/digest';

import { BrandTypeIdEnum, getThemeNameById } from '../brands';
import { config, runningVersion } from '../config';
import { FAVORITE_BRAND, loadString } from '../storage';

/** Which app this is and whether somebody is signed in. */
export interface AnalyticsTransversal {
  digitalAsset: string;
  appLoginMethod: string;
  AppLoginStatus: string;
  brand: string;
  appEnvironment: string;
  appversion: string;
}

export interface AnalyticsMember {
  memberNumber: string;
  memberStatus: string;
  memberTierLevel: string;
  memberPostalCode: string;
  memberBirthDate: string;
  memberBalancePoints: string;
  memberFavoriteBrand: string;
  memberAccountID: string;
}

/** What the records are made of. */
export interface AnalyticsIdentity {
  isLoggedIn: boolean;
  memberNumber?: string | number;
  /** Theme id of the member's favourite brand. */
  favoriteBrandId?: string;
  postalCode?: string;
  /** "YYYY-MM-DD" */
  birthDate?: string;
  email?: string;
  level?: string;
  points: string;
}

/**
 * Written as a guest's account id and in place of a guest's missing number. A missing level gets
 * it too, even for a signed-in member.
 */
const GUEST = 'zorvo';

/**
 * The theme is upper-cased to serve as a key of the business lines: 'kiro' finds `KIRO` and gives
 * 'KR'. An unknown or empty theme gives ''.
 */
export const transversalRecord = (isLoggedIn = false, theme = ''): AnalyticsTransversal => ({
  digitalAsset: 'app',
  appLoginMethod: 'password',
  AppLoginStatus: isLoggedIn ? 'logado' : 'no logado',
  brand: (BrandTypeIdEnum as Record<string, string>)[theme.toUpperCase()] ?? '',
  appEnvironment: config('VERSION_ENV'),
  appversion: runningVersion(),
});

/**
 * The number falls back with `||`, so 0 and '' count as missing too. The birth date is turned
 * round by its parts: '1990-02-01' becomes '01/02/1990'.
 */
async function memberRecord(identity: AnalyticsIdentity): Promise<AnalyticsMember> {
  const { isLoggedIn } = identity;
  const favoriteBrand = isLoggedIn
    ? getThemeNameById(identity.favoriteBrandId)
    : await loadString(FAVORITE_BRAND);
  return {
    memberNumber: String(identity.memberNumber || (isLoggedIn ? '' : GUEST)),
    memberStatus: 'activo',
    memberTierLevel: identity.level ?? GUEST,
    memberPostalCode: identity.postalCode ?? '',
    memberBirthDate: identity.birthDate?.split('-').reverse().join('/') ?? '',
    memberBalancePoints: identity.points,
    memberFavoriteBrand: favoriteBrand?.toUpperCase() ?? '',
    memberAccountID: isLoggedIn ? await sha256(identity.email ?? '') : GUEST,
  };
}

export const analyticsRecords = async (identity: AnalyticsIdentity, theme: string) => ({
  transversal: transversalRecord(identity.isLoggedIn, theme),
  member: await memberRecord(identity),
});
