import { config } from '../config';
import { asList, HttpService, TokenType } from '../http';

export interface VersionNotice {
  version?: string;
  /** "0" or "1". */
  enable?: string;
  /** "0" or "1". */
  required?: string;
  title?: string;
  message?: string;
}

export class AppVersionService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('CMS_URL'));
  }

  async getAppVersion(signal?: AbortSignal): Promise<VersionNotice[]> {
    return asList((await this.get('/statics/v2/notification', { signal })).data);
  }
}
