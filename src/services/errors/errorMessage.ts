/** What a person may read of a failure of any kind. */
export const errorMessage = (failure: unknown): string => {
  if (typeof failure === 'string' && failure) return failure;
  const message = (failure as { message?: unknown } | null | undefined)?.message;
  return typeof message === 'string' && message ? message : 'Something went wrong. Please try again.';
};
