import { APIErrorWrapper, type ErrorReasons, isErrorInfo } from '@/api/errors';

/** Returns the API error's details with this reason, if it has any. */
export const findErrorInfo = (error: unknown, reason: ErrorReasons) =>
  error instanceof APIErrorWrapper
    ? error.details?.filter(isErrorInfo).find((info) => info.reason === reason)
    : undefined;
