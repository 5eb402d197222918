import { config } from '../config';
import { HttpService, list, readAs, type ReadBy, record, text, TokenType } from '../http';

/** A named parameter that steers the app without a new build. */
const cmsParam = record({ variable: text, valor: text }, 'variable', 'valor');
export type CmsParam = ReadBy<typeof cmsParam>;

export class CmsService extends HttpService {
  constructor() {
    super(TokenType.ZORVO);
  }

  async getCmsData(): Promise<CmsParam[]> {
    return readAs(list(cmsParam), (await this.get(`${config('CMS_API')}/parametros`)).data);
  }

  /** The value of one parameter; fails when there is none of that name. */
  async getCmsParams(name: string): Promise<string> {
    const param = (await this.getCmsData()).find(({ variable }) => variable === name);
    if (!param) throw new Error(`No parameter ${name}`);
    return param.valor;
  }
}
