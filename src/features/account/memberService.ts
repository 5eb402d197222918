import { config } from '@/core/config';
import { type AppError, handleError } from '@/core/errors';
import { HttpService, TokenType } from '@/core/http';

import type { MemberRecord, OptInRecord } from './memberRecord';
import type {
  MemberEditRequest,
  MemberRegistrationRequest,
  MemberUnificationRequest,
  OptInUpdate,
} from './requests';

const MEMBER_REGISTRATION = '/apexrest/memberRegistration';
const FIND_MEMBER = '/apexrest/findMember';
const EDIT_MEMBER = '/apexrest/editMember';
const MEMBER_UNIFICATION = '/apexrest/memberUnification';
const ACCOUNT = '/data/v57.0/sobjects/Account/OMN_MemberNumber__c';
const UPDATE_OPT_IN = '/apexrest/updateOptIn';
const FIND_OPT_IN = '/apexrest/findOptIn';

interface Answer {
  code?: number;
  message?: string;
}

const fail = (failure: unknown): never => {
  throw handleError(failure);
};

const refused = (): AppError => ({ code: 'MEMBER_REQUIRED', message: 'No member is loaded' });

/** Nothing is written to a record that no member number names. */
function requireMember(memberNumber?: number | string): number | string {
  if (!Number.isInteger(Number(memberNumber)) || Number(memberNumber) <= 0) throw refused();
  return memberNumber as number | string;
}

/** The member register, which holds every member's record. */
export class MemberService extends HttpService {
  constructor() {
    super(TokenType.COGNITO, config('SALESFORCE_BASE_URL'));
  }

  memberRegistration(request: MemberRegistrationRequest, signal?: AbortSignal) {
    return this.send<{ numeroSocio: number }>(MEMBER_REGISTRATION, request, signal);
  }

  async findMember(email: string, signal?: AbortSignal): Promise<MemberRecord> {
    const { data } = await this.post(FIND_MEMBER, { email }, { signal }).catch(fail);
    if (!data || data.code) throw handleError(data);
    return data;
  }

  async editMember(request: MemberEditRequest, signal?: AbortSignal) {
    requireMember(request.numeroSocio);
    return this.send(EDIT_MEMBER, request, signal);
  }

  /** Records that a member wants to leave the club. */
  deleleMember(reason: string, memberNumber: string, signal?: AbortSignal) {
    const body = { OMN_DischargeReason__pc: reason, OMN_LowChannel__pc: 'App' };
    return this.patchAccount(memberNumber, body, signal);
  }

  memberUnification(request: MemberUnificationRequest, signal?: AbortSignal) {
    return this.send(MEMBER_UNIFICATION, request, signal);
  }

  changeFavoriteBrand(themeId: string, memberNumber?: number, signal?: AbortSignal) {
    const body = { OMN_FavoriteBrand__r: { OMN_ExternalId__c: themeId } };
    return this.patchAccount(memberNumber, body, signal);
  }

  async findOptIn(memberNumber: string, signal?: AbortSignal): Promise<OptInRecord> {
    const { data } = await this.post(FIND_OPT_IN, { memberNumber }, { signal }).catch(fail);
    if (!Array.isArray(data) || !data[0]) throw handleError(data);
    return data[0];
  }

  async updateOptIn(request: OptInUpdate, signal?: AbortSignal) {
    requireMember(request.memberNumber);
    const { data } = await this.post(UPDATE_OPT_IN, request, { signal }).catch(fail);
    if (!data?.success) throw handleError(data);
    return data;
  }

  private async send<T>(path: string, body: object, signal?: AbortSignal): Promise<T & Answer> {
    const { data } = await this.post<T & Answer>(path, body, { signal }).catch(fail);
    if (data?.code !== 200) throw handleError(data);
    return data;
  }

  private async patchAccount(
    memberNumber: number | string | undefined,
    body: object,
    signal?: AbortSignal,
  ) {
    const path = `${ACCOUNT}/${requireMember(memberNumber)}/`;
    const { data } = await this.patch(path, body, { signal }).catch(fail);
    if (data?.success !== true) throw handleError(data);
    return data;
  }
}

declare module '@/core/store' {
  interface Services {
    members: MemberService;
  }
}
