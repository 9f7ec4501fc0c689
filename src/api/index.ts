/** The REST client. Import resources, models and enums from their own files, so that a page loads only what it uses. */
export type { OperationName, ParametersOf, ReplyOf } from './allOperations';
export { ErrorWrappingMiddleware } from './ErrorWrappingMiddleware';
export * from './errors';
export * from './runtime';
