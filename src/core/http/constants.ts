export enum TokenType {
  /** The app's own service token. */
  ZORVO = 'zorvo',
  /** The signed-in member's access token. */
  COGNITO = 'cognito',
  /** The card gateway's key. */
  PAYCOMET = 'paycomet',
  NONE = 'none',
}

export const REQUEST_TIMEOUT = 40_000;

export const EcommerceConstants = { AUTHENTICATION_PROVIDER_ID: 'Cognito' } as const;
export const CUSTOMER_TOKEN_EXPIRE_MS = 25 * 60_000;
