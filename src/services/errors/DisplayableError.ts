/** A failure whose message is written for the user. */
export class DisplayableError extends Error {
  override readonly name = 'DisplayableError';
}
