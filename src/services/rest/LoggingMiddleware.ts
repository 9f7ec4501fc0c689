import type { Middleware, RequestContext, ResponseContext } from '@/api';
import { makeDebug } from '@/services/debug';
import { withoutQuery } from './withoutQuery';

const debug = makeDebug('rest');

interface LoggingSwitches {
  requestLoggingEnabled: boolean;
  responseLoggingEnabled: boolean;
  /** Logs error responses even if `responseLoggingEnabled` is false. */
  logErrorResponseOnly: boolean;
}

export class LoggingMiddleware implements Middleware {
  constructor(private readonly switches: LoggingSwitches) {}

  async pre({ url, init }: RequestContext): Promise<undefined> {
    if (this.switches.requestLoggingEnabled) debug('%s %s', init.method, withoutQuery(url));
  }
  async post({ url, init, response }: ResponseContext): Promise<undefined> {
    const { responseLoggingEnabled, logErrorResponseOnly } = this.switches;
    if (responseLoggingEnabled || (logErrorResponseOnly && !response.ok))
      debug('%d for %s %s', response.status, init.method, withoutQuery(url));
  }
}
