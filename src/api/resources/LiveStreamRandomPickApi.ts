import { body, post } from '@/api/operation';

import { resource } from '@/api/runtime';

export class LiveStreamRandomPickApi extends resource({
  livestreamRandomPickApiControllerPickWinner: post('/v1/live-streams/{liveStreamId}:random-pick', {
    pickWinnerRequest: body(),
  }).json(),
}) {}
