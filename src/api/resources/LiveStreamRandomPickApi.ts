import type { PickWinnerRequestTypeEnum } from '@/api/enums/shows';
import { body, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class LiveStreamRandomPickApi extends resource({
  livestreamRandomPickApiControllerPickWinner: post('/v1/live-streams/{liveStreamId}:random-pick', {
    pickWinnerRequest: body<{ type: PickWinnerRequestTypeEnum }>(),
  }).json(),
}) {}
