/** The user backed out: whoever gets it ends silently. */
export class CancelError extends Error {
  override name = 'CancelError';
}
