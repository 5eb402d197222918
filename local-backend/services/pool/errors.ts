/** Refused as the member pool words it; the client reads both the name and the message. */
export class PoolError extends Error {
  constructor(
    override readonly name: string,
    message: string,
  ) {
    super(message);
  }
}

export const notAuthorized = (message: string) => new PoolError('NotAuthorizedException', message);
export const invalidParameter = (message: string) =>
  new PoolError('InvalidParameterException', message);
