export * from './lookups';
export * from './table';
