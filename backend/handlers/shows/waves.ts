import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import { nameOf, sendPush, showFields } from '@backend/pushes/sendPush';
import { refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Call, Handlers } from '@backend/rest/router';
import { addShowComment } from './addShowComment';

/** Invites followers of the caller to a show. Users who don't follow the caller are skipped. */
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
  addShowComment(market, show, { type: 'wave', userId, wavingUser, wavedToUserIds });
  for (const uid of wavedToUserIds)
    sendPush(market, uid, {
      title: `${nameOf(documents, userId)} waves you over`,
      body: String(documents.get(show)?.title),
      data: { type: 'WaveFollowersToWatchShow', ...showFields(show), userId },
      from: userId,
    });
};

/**
 * Posts a comment when a viewer comes to a show through a wave: only the first time, and only if there was such a wave.
 */
const followWave = (
  { me, market }: Pick<Call<unknown>, 'me' | 'market'>,
  show: string,
  { waverId }: { waverId: string },
) => {
  const { documents } = market;
  const { uid: userId } = requireUser(me);
  const waves = documents.list(`${show}/comments`, {
    where: [
      ['userId', '==', waverId],
      ['wavedToUserIds', 'array-contains', userId],
    ],
  });
  if (!waves.length) refuse('NOT_FOUND', 'Nobody has waved you to this show.');
  const wavingUser = { ...profileCopy(documents, waverId), userId: waverId };
  const wavedToUser = { ...profileCopy(documents, userId), userId };
  addShowComment(
    market,
    show,
    { type: 'wavedToUserEnter', userId, wavingUser, wavedToUser },
    `waved-${waverId}-${userId}`,
  );
};

export const waveHandlers: Handlers = {
  liveStreamApiControllerWavedToUserEnter: ({ params, ...context }) =>
    followWave(context, `liveStreams/${params.liveStreamId}`, params.wavedToUserEnterRequest),
  upcomingShowApiControllerWavedToUserEnter: ({ params, ...context }) =>
    followWave(context, `upcomingShows/${params.upcomingShowId}`, params.wavedToUserEnterRequest),
  liveStreamApiControllerWaveFollowersToWatch: ({ params, ...context }) =>
    wave(context, `liveStreams/${params.liveStreamId}`, params.waveFollowersToWatchRequest),
  upcomingShowApiControllerWaveFollowersToWatch: ({ params, ...context }) =>
    wave(context, `upcomingShows/${params.upcomingShowId}`, params.waveFollowersToWatchRequest),
};
