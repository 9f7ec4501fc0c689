import { CloudError } from '@/wire/cloudError';
import type { Failure } from '@/wire/protocol';

/** Returns the error for the app. Anything but a `CloudError` is this backend's fault: only the log has the details. */
export const toFailure = (failure: unknown): Failure => {
  if (failure instanceof CloudError) return { code: failure.code, message: failure.message };
  console.error(failure);
  return { code: 'internal', message: 'Something went wrong. Please try again.' };
};
