import type { Middleware, RequestContext } from '@/api';
import { withHeader } from './withHeader';

export class DeviceInfoMiddleware implements Middleware {
  constructor(private readonly getDeviceID: () => Promise<string>) {}

  async pre(context: RequestContext) {
    return withHeader(context, 'X-Device-ID', await this.getDeviceID());
  }
}
