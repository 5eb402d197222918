import { isAxiosError } from 'axios';

import { config } from '@/core/config';
import {
  anything,
  HttpService,
  list,
  number,
  readAs,
  type ReadBy,
  record,
  TokenType,
} from '@/core/http';

import { type MemberRecord, memberRecord, type OptInRecord, optInRecord } from './memberRecord';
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

/** How a request went. Nothing but the very code or truth value means that it has been done. */
const outcome = record({ code: anything, success: anything, numeroSocio: number });
type Outcome = ReadBy<typeof outcome>;

/** Nothing is written to a record that no member number names. */
function requireMember(memberNumber?: number | string): number | string {
  if (!Number.isInteger(Number(memberNumber)) || Number(memberNumber) <= 0)
    throw { code: 'MEMBER_REQUIRED', message: 'No member is loaded' };
  return memberNumber as number | string;
}

/** An answer in which the register says that it has done what was asked. */
function confirmed(body: unknown, isDone: (answer: Outcome) => boolean): Outcome {
  const answer = readAs(outcome, body);
  if (!isDone(answer)) throw body;
  return answer;
}

/** The register may tell of nobody by its status as well. A page that isn't there has no such words. */
function asTold(failure: unknown): never {
  const { status, data } = (isAxiosError(failure) && failure.response) || {};
  const isTold = (status === 404 || status === 410) && !!outcome(data)?.code;
  throw isTold ? data : failure;
}

/** The member register, which holds every member's record. */
export class MemberService extends HttpService {
  constructor() {
    super(TokenType.COGNITO, config('SALESFORCE_BASE_URL'));
  }

  memberRegistration(request: MemberRegistrationRequest, signal?: AbortSignal) {
    return this.send(MEMBER_REGISTRATION, request, signal);
  }

  async findMember(email: string, signal?: AbortSignal): Promise<MemberRecord> {
    const { data } = await this.post(FIND_MEMBER, { email }, { signal }).catch(asTold);
    // A record without its number is nobody's: taken for a member's, it would look like a sign-out.
    confirmed(data, ({ code, numeroSocio }) => !code && !!numeroSocio);
    return { email, ...readAs(memberRecord, data) };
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
    const { data } = await this.post(FIND_OPT_IN, { memberNumber }, { signal });
    return readAs(optInRecord, readAs(list(anything), data)[0]);
  }

  async updateOptIn(request: OptInUpdate, signal?: AbortSignal) {
    requireMember(request.memberNumber);
    const { data } = await this.post(UPDATE_OPT_IN, request, { signal });
    return confirmed(data, ({ success }) => !!success);
  }

  private async send(path: string, body: object, signal?: AbortSignal) {
    const { data } = await this.post(path, body, { signal });
    return confirmed(data, ({ code }) => code === 200);
  }

  private async patchAccount(
    memberNumber: number | string | undefined,
    body: object,
    signal?: AbortSignal,
  ) {
    const path = `${ACCOUNT}/${requireMember(memberNumber)}/`;
    const { data } = await this.patch(path, body, { signal });
    return confirmed(data, ({ success }) => success === true);
  }
}

declare module '@/core/store' {
  interface Services {
    members: MemberService;
  }
}
