import { APIErrorWrapper, type ErrorReasons, isErrorInfo } from '@/api/errors';

/** What the API says of a refusal, when it names this reason. */
export const findErrorInfo = (error: unknown, reason: ErrorReasons) =>
  error instanceof APIErrorWrapper
    ? error.details?.filter(isErrorInfo).find((info) => info.reason === reason)
    : undefined;
