import { UNREACHABLE } from '@/api/errors';
import { isMissingCode } from './isMissingCode';

/** Returns the message to show to the user for any kind of failure. */
export const errorMessage = (failure: unknown): string => {
  if (typeof failure === 'string' && failure) return failure;
  if (isMissingCode(failure)) return 'Please check your connection.';
  const { message, code } = (failure ?? {}) as { message?: unknown; code?: unknown };
  // The cloud's SDKs use this code for a lost connection, with a message for programmers.
  if (String(code).endsWith('unavailable')) return UNREACHABLE;
  return typeof message === 'string' && message ? message : 'Something went wrong. Please try again.';
};
