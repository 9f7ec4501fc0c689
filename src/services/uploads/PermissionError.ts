/** Thrown when the user doesn't give the app access to the device's photos. */
export class PermissionError extends Error {
  constructor(
    message: string,
    override readonly cause?: unknown,
  ) {
    super(message);
  }
}
