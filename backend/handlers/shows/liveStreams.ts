import { closeAuctions } from '@backend/handlers/auctions/closeAuctions';
import { closeGiveaways } from '@backend/handlers/giveaways/closeGiveaways';
import { requireWelcome } from '@backend/handlers/profiles/storeBlocks';
import type { Account, Documents, Market } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import { type Fields, readField } from '@/wire/documents';
import { checkGates } from './admissions';
import { announceEntry } from './announceEntry';
import { closeAudience, setWatching } from './audience';
import { closeAnnouncement } from './closeAnnouncement';
import { closeCall } from './closeCall';
import { countHoursLive } from './countHoursLive';
import { isStreamer } from './hosting';
import { messageTokens, requireDevice, tokenFor } from './showTokens';

export const findShow = (documents: Documents, liveStreamId: string) =>
  documents.get(`liveStreams/${liveStreamId}`) ?? refuse('NOT_FOUND', 'This show does not exist.');

/** Returns the show's video channel, which stays the same when the host switches to another device. */
const videoChannelOf = ({ documents, tree }: Market, liveStreamId: string) => {
  const place = `videoChannels/${liveStreamId}`;
  const known = tree.read(place);
  if (typeof known === 'string') return known;
  const device = String(readField(findShow(documents, liveStreamId), 'primary.device'));
  // Seeded shows have no camera: the app draws their host, whom it recognises by the channel's name.
  const channel = device.startsWith('demo-') ? device : `video-${liveStreamId}`;
  tree.write(place, channel);
  return channel;
};

export const requireHost = (show: Fields, me: Account | null, refusal: string) => {
  if (requireUser(me).uid !== readField(show, 'primary.userId')) refuse('PERMISSION_DENIED', refusal);
};

export const requireUnfinished = (show: Fields) => {
  if (readField(show, 'primary.status.finished')) refuse('FAILED_PRECONDITION', 'This show is over.');
};

/** Refuses viewers whom the host has blocked or who haven't passed the show's gate. Streamers can always enter. */
const requireEntry = (documents: Documents, liveStreamId: string, show: Fields, me: Account | null) => {
  if (isStreamer(show, me)) return;
  requireWelcome(documents, readField(show, 'primary.userId'), me);
  checkGates(documents, liveStreamId, show, me);
};

export const liveStreamHandlers: Handlers = {
  liveStreamApiControllerFinishLiveStream: ({ params: { liveStreamId }, me, market: { documents } }) => {
    const show = findShow(documents, liveStreamId);
    requireHost(show, me, 'Only the host can end this show.');
    countHoursLive(documents, show);
    documents.update(`liveStreams/${liveStreamId}`, { 'primary.status.finished': true });
    const announcement = readField(show, 'upcomingShow.id');
    if (announcement) closeAnnouncement(documents, String(announcement), liveStreamId);
    closeCall(documents, liveStreamId);
    closeAuctions(documents, `liveStreams/${liveStreamId}`);
    closeGiveaways(documents, `liveStreams/${liveStreamId}`);
    closeAudience(documents, liveStreamId);
  },

  liveStreamApiControllerGenerateTokens: ({ params, me, market }) => {
    const { documents, channels } = market;
    const { liveStreamId, generateTokenRequest } = params;
    const show = findShow(documents, liveStreamId);
    const { deviceId, publish } = generateTokenRequest;
    requireDevice(deviceId);
    if (publish && !isStreamer(show, me))
      refuse('PERMISSION_DENIED', 'Only the host can broadcast this show.');
    requireEntry(documents, liveStreamId, show, me);
    return {
      // Includes the device, by which the app finds a streamer among the channel's user accounts.
      rtc: tokenFor(channels, videoChannelOf(market, liveStreamId), `${me?.uid ?? 'visitor'} ${deviceId}`),
      ...messageTokens(channels, liveStreamId, deviceId),
    };
  },

  liveStreamApiControllerStartWatching: ({ params: { liveStreamId }, me, market }) => {
    if (!me) return refuse('UNAUTHENTICATED', 'Please sign in first.');
    const { documents } = market;
    requireEntry(documents, liveStreamId, findShow(documents, liveStreamId), me);
    announceEntry(market, liveStreamId, me.uid);
    setWatching(documents, liveStreamId, me.uid, true);
  },

  liveStreamApiControllerStopWatching: ({ params: { liveStreamId }, me, market: { documents } }) => {
    if (!me) return refuse('UNAUTHENTICATED', 'Please sign in first.');
    setWatching(documents, liveStreamId, me.uid, false);
  },

  liveStreamApiControllerPauseLiveStream: ({ params, me, deviceId, market: { documents } }) => {
    const { liveStreamId, pauseRequest } = params;
    const show = findShow(documents, liveStreamId);
    requireHost(show, me, 'Only the host can pause this show.');
    // Ignore automatic pauses from other devices: a device that no longer sends the show's video reports one when it
    // leaves.
    if (!pauseRequest?.manually && deviceId !== readField(show, 'primary.device')) return;
    documents.update(`liveStreams/${liveStreamId}`, {
      'primary.status.available': false,
      streamPausedText: pauseRequest?.streamPausedText ?? '',
    });
  },

  liveStreamApiControllerResumeLiveStream: ({ params, me, deviceId, market: { documents } }) => {
    const { liveStreamId, resumeLiveStreamRequest } = params;
    const show = findShow(documents, liveStreamId);
    requireHost(show, me, 'Only the host can go on with this show.');
    const device = resumeLiveStreamRequest?.device ?? deviceId;
    if (!resumeLiveStreamRequest && device !== readField(show, 'primary.device')) return;
    documents.update(`liveStreams/${liveStreamId}`, {
      'primary.status.available': true,
      'primary.device': device,
      streamPausedText: '',
    });
  },

  liveStreamApiControllerReplayLiveStreamHeartBeat: ({ params, market: { documents } }) => {
    findShow(documents, params.liveStreamId);
  },
};
