import type { Middleware, ResponseContext } from '@/api';

interface ErrorMiddlewareOptions {
  /** An error that it throws becomes the operation's error. */
  handleError: (context: ResponseContext) => Promise<void>;
}

/** Passes every unsuccessful response to `handleError`. */
export class ErrorMiddleware implements Middleware {
  constructor(private readonly options: ErrorMiddlewareOptions) {}

  async post(context: ResponseContext): Promise<undefined> {
    if (!context.response.ok) await this.options.handleError(context);
  }
}
