import { errorOf } from './errors';
import type { Middleware, ResponseContext } from './runtime';

export class ErrorWrappingMiddleware implements Middleware {
  async post({ response }: ResponseContext): Promise<undefined> {
    if (!response.ok) throw await errorOf(response);
  }
}
