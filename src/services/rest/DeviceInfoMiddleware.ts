import type { Middleware, RequestContext } from '@/api';
import { getDeviceID } from '@/services/identity/getDeviceID';
import { withHeader } from './withHeader';

export class DeviceInfoMiddleware implements Middleware {
  async pre(context: RequestContext) {
    return withHeader(context, 'X-Device-ID', await getDeviceID());
  }
}
