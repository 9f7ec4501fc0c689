/** The door to the REST client. Resources, models and enums are imported by their files, so that each page loads its own. */
export type { OperationName, ParametersOf, ReplyOf } from './allOperations';
export { ErrorWrappingMiddleware } from './ErrorWrappingMiddleware';
export * from './errors';
export * from './runtime';
