import { config } from '@/core/config';
import { handleError } from '@/core/errors';
import { HttpService, TokenType } from '@/core/http';

import type { MemberRecord } from './memberRecord';

const FIND_MEMBER = '/apexrest/findMember';
const ACCOUNT = '/data/v57.0/sobjects/Account/OMN_MemberNumber__c';

/** The member register, which holds every member's record. */
export class MemberService extends HttpService {
  constructor() {
    super(TokenType.COGNITO, config('SALESFORCE_BASE_URL'));
  }

  async findMember(email: string, signal?: AbortSignal): Promise<MemberRecord> {
    const { data } = await this.post(FIND_MEMBER, { email }, { signal }).catch(fail);
    if (!data || data.code) throw handleError(data);
    return data;
  }

  async changeFavoriteBrand(themeId: string, memberNumber: number, signal?: AbortSignal) {
    const body = { OMN_FavoriteBrand__r: { OMN_ExternalId__c: themeId } };
    const { data } = await this.patch(`${ACCOUNT}/${memberNumber}/`, body, { signal }).catch(fail);
    if (data?.success !== true) throw handleError(data);
    return data;
  }
}

const fail = (failure: unknown): never => {
  throw handleError(failure);
};

declare module '@/core/store' {
  interface Services {
    members: MemberService;
  }
}
