import { config } from '../config';
import { handleError } from '../errors';
import { HttpService, TokenType } from '../http';

/** A named parameter that steers the app without a new build. */
export interface CmsParam {
  variable: string;
  valor: string;
}

export class CmsService extends HttpService {
  constructor() {
    super(TokenType.ZORVO);
  }

  async getCmsData(): Promise<CmsParam[]> {
    try {
      const { data } = await this.get<CmsParam[]>(`${config('CMS_API')}/parametros`);
      if (!Array.isArray(data)) throw { message: 'The parameters are not a list' };
      return data;
    } catch (failure) {
      throw handleError(failure);
    }
  }

  /** The value of one parameter; fails when there is none of that name. */
  async getCmsParams(name: string): Promise<string> {
    const param = (await this.getCmsData()).find(({ variable }) => variable === name);
    if (!param) throw handleError({ message: `No parameter ${name}` });
    return param.valor;
  }
}
