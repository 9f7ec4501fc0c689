/** The user cancelled. Handlers end silently, without a message. */
export class CancelError extends Error {
  override name = 'CancelError';
}
