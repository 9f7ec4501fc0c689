import { type Middleware, type ResponseContext, readRefusal } from './runtime';

export class ErrorWrappingMiddleware implements Middleware {
  async post({ response }: ResponseContext): Promise<undefined> {
    if (!response.ok) throw await readRefusal(response);
  }
}
