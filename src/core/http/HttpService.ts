import {
  type AxiosError,
  type AxiosInstance,
  create,
  type InternalAxiosRequestConfig,
} from 'axios';

import { config } from '../config';
import { checked } from './answers';
import { REQUEST_TIMEOUT, TokenType } from './constants';
import { logFailure } from './failureLog';
import { memberToken, refuseMemberToken } from './memberToken';
import { forgetOwnAnswers } from './recent';
import { refuseServiceToken, serviceToken } from './serviceToken';

declare module 'axios' {
  interface AxiosRequestConfig {
    isRepeated?: boolean;
  }
}

/** Once when it is sent and once when it has ended, however that went: it may have been done by then. */
function noteAction(request?: InternalAxiosRequestConfig) {
  if (request?.method !== 'get' && request?.method !== 'head') forgetOwnAnswers();
}

/** The code of a failed call that was refused with a new token, too. */
export const TOKEN_REFUSED = 'TOKEN_REFUSED';

const REFUSALS: Partial<Record<`${TokenType}`, (token: string) => void>> = {
  [TokenType.ZORVO]: refuseServiceToken,
  [TokenType.COGNITO]: refuseMemberToken,
};

/** Base of every back end's service class. Without a base URL, requests carry whole URLs. */
export class HttpService {
  readonly client: AxiosInstance;
  readonly get: AxiosInstance['get'];
  readonly head: AxiosInstance['head'];
  readonly post: AxiosInstance['post'];
  readonly delete: AxiosInstance['delete'];
  readonly patch: AxiosInstance['patch'];
  readonly put: AxiosInstance['put'];

  constructor(
    private readonly tokenType: `${TokenType}`,
    baseURL?: string,
  ) {
    this.client = create({
      baseURL,
      timeout: REQUEST_TIMEOUT,
      headers: {
        'Content-Type': 'application/json',
        Accept: 'application/json, text/plain, */*',
      },
    });
    this.client.interceptors.request.use(request => this.authorise(request));
    this.client.interceptors.response.use(
      answer => {
        noteAction(answer.config);
        logFailure(answer);
        return checked(answer);
      },
      (failure: AxiosError) => {
        noteAction(failure.config);
        logFailure(failure.response);
        return this.again(failure) ?? Promise.reject(failure);
      },
    );
    ({
      get: this.get,
      head: this.head,
      post: this.post,
      delete: this.delete,
      patch: this.patch,
      put: this.put,
    } = this.client);
  }

  /** Once more, with a new token, what was refused for the old one. */
  private again(failure: AxiosError) {
    const { config: request, response } = failure;
    const refuse = REFUSALS[this.tokenType];
    if (!refuse || !request || response?.status !== 401) return undefined;
    if (request.isRepeated) {
      // It tells nothing of what was asked.
      failure.code = TOKEN_REFUSED;
      return undefined;
    }
    refuse(String(request.headers.get('Authorization')));
    return this.client.request({ ...request, isRepeated: true });
  }

  private async authorise(request: InternalAxiosRequestConfig) {
    noteAction(request);
    const former = String(request.headers.get('Authorization'));
    try {
      switch (this.tokenType) {
        case TokenType.ZORVO:
          request.headers.set('Authorization', await serviceToken());
          break;
        case TokenType.COGNITO:
          request.headers.set({
            Authorization: await memberToken(request.isRepeated ? former : undefined),
            scope: 'socio',
          });
          break;
        case TokenType.PAYCOMET:
          request.headers.set('PAYCOMET-API-TOKEN', config('PAYCOMET_API_KEY'));
          break;
      }
      return request;
    } catch (failure) {
      console.error('[INTERCEPTOR_ERROR]', failure);
      throw failure;
    }
  }
}
