import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import { refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Call, Handlers } from '@backend/rest/router';
import { tellShow } from './tellShow';

/** Only who follows somebody can be called to a show by them. */
const wave = (
  { me, market }: Pick<Call<unknown>, 'me' | 'market'>,
  show: string,
  { followerIds }: { followerIds: string[] },
) => {
  const { documents } = market;
  const { uid: userId } = requireUser(me);
  if (!documents.has(show)) refuse('NOT_FOUND', 'This show does not exist.');
  const wavedToUserIds = [...new Set(followerIds)].filter((id) =>
    documents.has(`profiles/${id}/followings/${userId}`),
  );
  if (!wavedToUserIds.length) refuse('INVALID_ARGUMENT', 'None of them follows you.');
  const wavingUser = { ...profileCopy(documents, userId), userId };
  tellShow(market, show, { type: 'wave', userId, wavingUser, wavedToUserIds });
};

export const waveHandlers: Handlers = {
  liveStreamApiControllerWaveFollowersToWatch: ({ params, ...asked }) =>
    wave(asked, `liveStreams/${params.liveStreamId}`, params.waveFollowersToWatchRequest),
  upcomingShowApiControllerWaveFollowersToWatch: ({ params, ...asked }) =>
    wave(asked, `upcomingShows/${params.upcomingShowId}`, params.waveFollowersToWatchRequest),
};
