export type * from './cloud';
export { cloud, databaseServerNow, provideCloud, serverNow } from './currentCloud';
export * from './documentStreams';
export { openCloud } from './openCloud';
export * from './timestamps';
