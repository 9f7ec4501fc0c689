/** A refusal of the cloud, told apart by its code, as the real backend's libraries do. */
export class CloudError extends Error {
  constructor(
    readonly code: string,
    message: string,
  ) {
    super(message);
  }
}

/** Screens tell some refusals of the sign-in apart by the code within the message. */
export const authError = (reason: string, message: string) =>
  new CloudError(`auth/${reason}`, `${message} (auth/${reason})`);

export const isRefusal = (failure: unknown, code: string) =>
  failure instanceof CloudError && failure.code === code;

/** An error that nobody listens for must still be seen. */
export const throwUnheard = (failure: Error) => {
  setTimeout(() => {
    throw failure;
  });
};
