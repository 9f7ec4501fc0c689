import type { WireDate } from '@/api/models/records';
import { body, get, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class CommonsApi extends resource({
  commonsApiControllerGetPickupTimeWindow: get('/v1/commons/pickup-time-window').json<{ window?: number }>(),
  commonsApiControllerGetServerTimestamp: get('/v1/commons/server-timestamp').json<{ timestamp: WireDate }>(),
  commonsApiControllerRecordAccessSource: post('/v1/access-sources'),
  commonsApiControllerSetPickupTimeWindow: post('/v1/commons/pickup-time-window', {
    setPickupTimeWindowRequest: body(),
  }),
}) {}
