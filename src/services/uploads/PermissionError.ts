/** The user keeps the app from the device's photos. */
export class PermissionError extends Error {
  constructor(
    message: string,
    override readonly cause?: unknown,
  ) {
    super(message);
  }
}
