export * from './HeaderHome';
