export { noInternetConnectionMiddleware, showFailure } from './connection';
export * from './slice';
