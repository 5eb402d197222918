/*
 * Fetches the list of version notices from the content service and reads it into typed records.
 */
import { config } from '../config';
import { HttpService, list, readAs, type ReadBy, record, text, TokenType } from '../http';

/**
 * `getAppVersion` reads the answer with this description and `VersionNotice` is derived from it,
 * so a field added here reaches both.
 */
const versionNotice = record({
  version: text,
  /** "0" or "1". */
  enable: text,
  /** "0" or "1". */
  required: text,
  title: text,
  message: text,
});
export type VersionNotice = ReadBy<typeof versionNotice>;

export class AppVersionService extends HttpService {
  constructor() {
    super(TokenType.ZORVO, config('CMS_URL'));
  }

  async getAppVersion(signal?: AbortSignal): Promise<VersionNotice[]> {
    return readAs(
      list(versionNotice),
      (await this.get('/statics/v2/notification', { signal })).data,
    );
  }
}
