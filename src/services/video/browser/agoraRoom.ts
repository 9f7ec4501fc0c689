import type { IAgoraRTC, IAgoraRTCClient, ILocalTrack, IRemoteTrack } from 'agora-rtc-sdk-ng';
import { createWindowTurns } from '@/services/async/createWindowTurns';
import { sleep } from '@/services/async/sleep';
import { captureException } from '@/services/errors/captureException';
import { tokensEnd$ } from '@/services/shows/tokensEnd$';
import type { ConnectionState } from '@/services/video/videoEngine';
import type { Streamer, VideoRoom, VideoRoomEvents } from './videoRoom';

const connectionStates: Record<IAgoraRTCClient['connectionState'], ConnectionState> = {
  DISCONNECTED: 'Disconnected',
  CONNECTING: 'Connecting',
  RECONNECTING: 'Reconnecting',
  CONNECTED: 'Connected',
  DISCONNECTING: 'Disconnected',
};

const ERRORS_ONLY = 3;
const NEXT_TRY = 500;

/** Video by the realtime video service. */
export function openAgoraRoom(agora: IAgoraRTC, appId: string, events: VideoRoomEvents): VideoRoom {
  agora.setLogLevel(ERRORS_ONLY);
  const client = agora.createClient({ mode: 'live', codec: 'vp8' });
  const streamers = new Map<string, Streamer>();
  let sent: MediaStream | null = null;
  /**
   * The stream that the service sends, and sends again by itself after a lost connection. Undefined while uncertain.
   */
  let published: MediaStream | null | undefined = null;
  let publishedTracks: ILocalTrack[] = [];
  const ownTracks = new Map<MediaStreamTrack, ILocalTrack>();
  /** Changes with each join and leave, so that a join that still waits gives up after a leave. */
  let stay = 0;
  let enterAgain = async () => {};
  let newestToken = '';
  const untilInUse = createWindowTurns();
  let lastMove = Promise.resolve();
  /** Runs calls one after the other, as the service refuses one while another still runs. */
  const inTurn = (move: () => Promise<void>) => {
    const moved = lastMove.then(move);
    lastMove = moved.catch(() => {});
    return moved;
  };

  const showStreamers = () => events.streamersChanged([...streamers.values()]);

  client.on('connection-state-change', (state, _before, reason) => {
    events.stateChanged(connectionStates[state]);
    if (state === 'CONNECTED') inTurn(sendTracks).catch(captureException);
    if (state === 'DISCONNECTED') {
      // The service doesn't report who leaves while this device is disconnected.
      streamers.clear();
      showStreamers();
    }
    if (reason !== 'UID_BANNED') return;
    // The service reports this reason when another window of this device has opened the show.
    const enter = enterAgain;
    untilInUse()
      .then(() => inTurn(enter))
      .catch((failure) => {
        captureException(failure);
        // The token may have expired meanwhile, which the service doesn't report while disconnected.
        tokensEnd$.next();
      });
  });
  client.on('token-privilege-will-expire', () => tokensEnd$.next());
  client.on('token-privilege-did-expire', () => tokensEnd$.next());
  client.on('user-joined', ({ uid }) => {
    streamers.set(String(uid), { account: String(uid), stream: new MediaStream() });
    showStreamers();
  });
  client.on('user-left', ({ uid }) => {
    streamers.delete(String(uid));
    showStreamers();
  });
  client.on('user-published', async (user, kind) => {
    if (kind === 'datachannel') return;
    const remote: IRemoteTrack = await client.subscribe(user, kind as 'video');
    const streamer = streamers.get(String(user.uid));
    // Gets the track as an argument: when it changes, `getMediaStreamTrack` still returns the old one.
    const show = (track: MediaStreamTrack) => {
      if (streamer) replaceTrack(streamer.stream, track);
      showStreamers();
    };
    remote.on('track-updated', show);
    show(remote.getMediaStreamTrack());
  });

  const ownTrackOf = (mediaStreamTrack: MediaStreamTrack) => {
    const track =
      ownTracks.get(mediaStreamTrack) ??
      (mediaStreamTrack.kind === 'video'
        ? agora.createCustomVideoTrack({ mediaStreamTrack })
        : agora.createCustomAudioTrack({ mediaStreamTrack }));
    ownTracks.set(mediaStreamTrack, track);
    return track;
  };
  /** Closes the service's tracks of ended camera tracks. Closing one earlier would end the camera's track too. */
  const closeEndedTracks = () => {
    for (const [source, track] of ownTracks) {
      if (source.readyState !== 'ended') continue;
      track.close();
      ownTracks.delete(source);
    }
  };

  const sendTracks = async () => {
    const stream = sent;
    if (client.connectionState !== 'CONNECTED' || stream === published) return;
    published = undefined;
    if (publishedTracks.length) await client.unpublish(publishedTracks);
    closeEndedTracks();
    publishedTracks = (stream?.getTracks() ?? []).map(ownTrackOf);
    await client.setClientRole(stream ? 'host' : 'audience');
    if (publishedTracks.length) await client.publish(publishedTracks);
    published = stream;
  };

  return {
    join(token, channel, account) {
      const mine = ++stay;
      newestToken = token;
      const enter = async (): Promise<void> => {
        if (mine !== stay) return;
        try {
          await client.join(appId, channel, newestToken, account);
        } catch (failure) {
          // A page can join a channel only once, and another engine of this page may still be leaving it.
          if ((failure as { code?: string }).code !== 'UID_CONFLICT') throw failure;
          await sleep(NEXT_TRY);
          return enter();
        }
        published = null;
        publishedTracks = [];
        await sendTracks();
      };
      enterAgain = enter;
      return inTurn(enter);
    },
    renew(token) {
      newestToken = token;
      // With an expired token, this device is already disconnected.
      return inTurn(() =>
        client.connectionState === 'DISCONNECTED' ? enterAgain() : client.renewToken(token),
      );
    },
    leave() {
      stay++;
      streamers.clear();
      showStreamers();
      return inTurn(async () => {
        await client.leave();
        closeEndedTracks();
      });
    },
    async publish(stream) {
      if (stream === sent && stream === published) return;
      sent = stream;
      await inTurn(sendTracks);
    },
  };
}

/** Adds the new track first: Firefox stops the sound permanently if a stream has no audio track even for a moment. */
const replaceTrack = (stream: MediaStream, track: MediaStreamTrack) => {
  const replaced = stream.getTracks().filter((old) => old.kind === track.kind && old !== track);
  stream.addTrack(track);
  for (const old of replaced) stream.removeTrack(old);
};
