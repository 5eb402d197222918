/** For steps that the app can do without: says what failed, and goes on. */
export const reportFailure = (what: string) => (failure: unknown) => console.error(what, failure);
