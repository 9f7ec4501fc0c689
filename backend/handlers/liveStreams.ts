import type { Account, Documents } from '@backend/market';
import { errorInfo, refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import { ErrorReasons } from '@/api/errors';
import { type Fields, readField } from '@/services/cloud/local/documents';
import { messageTokens, requireDevice, tokenFor } from './showTokens';
import { tellOfEntry } from './tellOfEntry';

const findShow = (documents: Documents, liveStreamId: string) =>
  documents.get(`liveStreams/${liveStreamId}`) ?? refuse('NOT_FOUND', 'This show does not exist.');

const isStreamer = (show: Fields, me: Account | null) =>
  me !== null && [readField(show, 'primary.userId'), readField(show, 'secondary.userId')].includes(me.uid);

/** A gate opens for the show's own people; for others only once they have joined. */
const checkGates = (show: Fields) => {
  const { NFT_PERMISSION_DENIED, PATREON_PERMISSION_DENIED } = ErrorReasons;
  if (show.isNftGated)
    refuse('PERMISSION_DENIED', 'This show asks for an NFT.', errorInfo(NFT_PERMISSION_DENIED));
  if (show.isPatreonGated)
    refuse('PERMISSION_DENIED', 'This show is for members.', errorInfo(PATREON_PERMISSION_DENIED));
};

/** The drawn host of a seeded show is known by the channel's name. */
const videoChannelOf = (show: Fields, liveStreamId: string) => {
  const device = String(readField(show, 'primary.device'));
  return device.startsWith('demo-') ? device : `video-${liveStreamId}`;
};

/** What everybody may know of a show's audience. */
const countViewers = (documents: Documents, liveStreamId: string) => {
  const isLive = readField(findShow(documents, liveStreamId), 'primary.status.finished') !== true;
  const viewers = documents.list(`liveStreams/${liveStreamId}/viewers`);
  const activeViewer = viewers.filter(({ data }) => data.isWatching).length;
  const audience = { isLive, activeViewer, uniqViewer: viewers.length };
  documents.set(`publicLiveStreamStates/${liveStreamId}`, audience, { merge: true });
};

export const liveStreamHandlers: Handlers = {
  liveStreamApiControllerFinishLiveStream: ({ params: { liveStreamId }, me, market: { documents } }) => {
    const show = findShow(documents, liveStreamId);
    if (requireUser(me).uid !== readField(show, 'primary.userId'))
      refuse('PERMISSION_DENIED', 'Only the host can end this show.');
    documents.update(`liveStreams/${liveStreamId}`, { 'primary.status.finished': true });
    countViewers(documents, liveStreamId);
  },

  liveStreamApiControllerGenerateTokens: ({ params, me, market: { documents, channels } }) => {
    const { liveStreamId, generateTokenRequest } = params;
    const show = findShow(documents, liveStreamId);
    const { deviceId, publish } = generateTokenRequest;
    requireDevice(deviceId);
    if (!isStreamer(show, me)) {
      if (publish) refuse('PERMISSION_DENIED', 'Only the host can broadcast this show.');
      checkGates(show);
    }
    return {
      // A streamer is found among the channel's accounts by the device.
      rtc: tokenFor(channels, videoChannelOf(show, liveStreamId), `${me?.uid ?? 'visitor'} ${deviceId}`),
      ...messageTokens(channels, liveStreamId, deviceId),
    };
  },

  liveStreamApiControllerStartWatching: ({ params: { liveStreamId }, me, market }) => {
    if (!me) return refuse('UNAUTHENTICATED', 'Please sign in first.');
    const { documents } = market;
    findShow(documents, liveStreamId);
    tellOfEntry(market, liveStreamId, me.uid);
    const profile = documents.get(`profiles/${me.uid}`);
    documents.set(`liveStreams/${liveStreamId}/viewers/${me.uid}`, { ...profile, isWatching: true });
    countViewers(documents, liveStreamId);
  },

  liveStreamApiControllerStopWatching: ({ params: { liveStreamId }, me, market: { documents } }) => {
    if (!me) return refuse('UNAUTHENTICATED', 'Please sign in first.');
    const viewer = `liveStreams/${liveStreamId}/viewers/${me.uid}`;
    if (!documents.has(viewer)) return;
    documents.update(viewer, { isWatching: false });
    countViewers(documents, liveStreamId);
  },
};
