import { body, get, post } from '@/api/operation';

import { resource } from '@/api/runtime';

export class CommonsApi extends resource({
  commonsApiControllerGetPickupTimeWindow: get('/v1/commons/pickup-time-window').json(),
  commonsApiControllerGetServerTimestamp: get('/v1/commons/server-timestamp').json(),
  commonsApiControllerRecordAccessSource: post('/v1/access-sources'),
  commonsApiControllerSetPickupTimeWindow: post('/v1/commons/pickup-time-window', {
    setPickupTimeWindowRequest: body(),
  }),
}) {}
