import type { Middleware, ResponseContext } from '@/api';

interface ErrorMiddlewareOptions {
  /** What it throws fails the operation. */
  handleError: (context: ResponseContext) => Promise<void>;
}

/** Hands every refusal to `handleError`. */
export class ErrorMiddleware implements Middleware {
  constructor(private readonly options: ErrorMiddlewareOptions) {}

  async post(context: ResponseContext): Promise<undefined> {
    if (!context.response.ok) await this.options.handleError(context);
  }
}
