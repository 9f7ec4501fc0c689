import type { Middleware, RequestContext } from '@/api';
import { cloud } from '@/services/cloud';
import { withHeader } from './withHeader';

type TokenSource = string | (() => Promise<string | undefined>);

/** Returns the signed-in user's ID token. `getIdToken` renews it if it is about to expire. */
const currentIdToken = async () => cloud.auth.currentUser?.getIdToken();

export class BearerAuthMiddleware implements Middleware {
  constructor(private readonly token: TokenSource = currentIdToken) {}

  async pre(context: RequestContext) {
    const token = typeof this.token === 'string' ? this.token : await this.token();
    return token ? withHeader(context, 'Authorization', `Bearer ${token}`) : undefined;
  }
}
