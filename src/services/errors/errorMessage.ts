import { UNREACHABLE } from '@/api/errors';

/** What a person may read of a failure of any kind. */
export const errorMessage = (failure: unknown): string => {
  if (typeof failure === 'string' && failure) return failure;
  const { message, code } = (failure ?? {}) as { message?: unknown; code?: unknown };
  // So the cloud's own libraries name a lost connection, and describe it to programmers.
  if (String(code).endsWith('unavailable')) return UNREACHABLE;
  return typeof message === 'string' && message ? message : 'Something went wrong. Please try again.';
};
