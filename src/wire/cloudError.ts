/** An error from the cloud services. `code` identifies it, as in the real provider's libraries. */
export class CloudError extends Error {
  constructor(
    readonly code: string,
    message: string,
  ) {
    super(message);
  }
}

/** The message contains the code because some screens look for it there. */
export const authError = (reason: string, message: string) =>
  new CloudError(`auth/${reason}`, `${message} (auth/${reason})`);

export const isRefusal = (failure: unknown, code: string) =>
  failure instanceof CloudError && failure.code === code;

/** Throws outside the current call, so that an error without a listener still reaches the global error handler. */
export const throwUnhandled = (failure: Error) => {
  setTimeout(() => {
    throw failure;
  });
};
