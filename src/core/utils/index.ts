export { noInternetConnectionMiddleware } from './connection';
export * from './slice';
