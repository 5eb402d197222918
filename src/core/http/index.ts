export {
  anything,
  asSent,
  flag,
  list,
  number,
  readAs,
  type ReadBy,
  type Reader,
  record,
  table,
  text,
} from './answers';
export { Base64Utils } from './base64';
export {
  CUSTOMER_TOKEN_EXPIRE_MS,
  EcommerceConstants,
  REQUEST_TIMEOUT,
  TokenType,
} from './constants';
export { registerFailureLog, type ServiceLogEntry } from './failureLog';
export { HttpService } from './HttpService';
export { isThere } from './isThere';
export { type MemberSession, registerMemberSession } from './memberToken';
export { forgetAnswers, forgetOwnAnswers, recently, sinceOwnAction } from './recent';
export { getJWT } from './serviceToken';
export { JWT_TOKEN, KEY_ECOMMERCE_DATA } from '../storage';
