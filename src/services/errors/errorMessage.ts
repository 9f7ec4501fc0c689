import { UNREACHABLE } from '@/api/errors';
import { isMissingCode } from './isMissingCode';

/** What a person may read of a failure of any kind. */
export const errorMessage = (failure: unknown): string => {
  if (typeof failure === 'string' && failure) return failure;
  if (isMissingCode(failure)) return 'Please check your connection.';
  const { message, code } = (failure ?? {}) as { message?: unknown; code?: unknown };
  // So the cloud's own libraries name a lost connection, and describe it to programmers.
  if (String(code).endsWith('unavailable')) return UNREACHABLE;
  return typeof message === 'string' && message ? message : 'Something went wrong. Please try again.';
};
