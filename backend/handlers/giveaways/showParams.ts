import type { ShowReference } from '@/api/models/discovery';

/** Each giveaway operation exists twice: for live shows and for upcoming shows. */
export type ShowParams = { liveStreamId: string } | { upcomingShowId: string };
export type GiveawayParams = ShowParams & { giveawayItemId: string };

export const showOf = (params: ShowParams) =>
  'liveStreamId' in params ? `liveStreams/${params.liveStreamId}` : `upcomingShows/${params.upcomingShowId}`;

export const sourceOf = (params: ShowParams): ShowReference =>
  'liveStreamId' in params
    ? { type: 'liveStream', liveStreamId: params.liveStreamId }
    : { type: 'upcomingShow', upcomingShowId: params.upcomingShowId };
