import type { IAgoraRTC, IAgoraRTCClient, ILocalTrack, IRemoteTrack } from 'agora-rtc-sdk-ng';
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

/** Video by the realtime video service. */
export function openAgoraRoom(agora: IAgoraRTC, appId: string, events: VideoRoomEvents): VideoRoom {
  agora.setLogLevel(ERRORS_ONLY);
  const client = agora.createClient({ mode: 'live', codec: 'vp8' });
  const streamers = new Map<string, Streamer>();
  let sent: MediaStream | null = null;
  let sentTracks: ILocalTrack[] = [];
  let lastMove = Promise.resolve();
  /** The service refuses whatever is asked before it is done with the last thing. */
  const inTurn = (move: () => Promise<void>) => {
    const moved = lastMove.then(move);
    lastMove = moved.catch(() => {});
    return moved;
  };

  const showStreamers = () => events.streamersChanged([...streamers.values()]);

  client.on('connection-state-change', (state) => events.stateChanged(connectionStates[state]));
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
    const show = () => streamer && replaceTrack(streamer.stream, remote.getMediaStreamTrack());
    remote.on('track-updated', show);
    show();
  });

  const sendTracks = async () => {
    if (client.connectionState !== 'CONNECTED') return;
    if (sentTracks.length) await client.unpublish(sentTracks);
    sentTracks = (sent?.getTracks() ?? []).map((mediaStreamTrack) =>
      mediaStreamTrack.kind === 'video'
        ? agora.createCustomVideoTrack({ mediaStreamTrack })
        : agora.createCustomAudioTrack({ mediaStreamTrack }),
    );
    await client.setClientRole(sent ? 'host' : 'audience');
    if (sentTracks.length) await client.publish(sentTracks);
  };

  return {
    join: (token, channel, account) =>
      inTurn(async () => {
        await client.join(appId, channel, token, account);
        if (sent) await sendTracks();
      }),
    leave() {
      streamers.clear();
      showStreamers();
      return inTurn(async () => {
        await client.leave();
        sentTracks = [];
      });
    },
    async publish(stream) {
      if (stream === sent) return;
      sent = stream;
      await inTurn(sendTracks);
    },
  };
}

const replaceTrack = (stream: MediaStream, track: MediaStreamTrack) => {
  for (const old of stream.getTracks()) if (old.kind === track.kind) stream.removeTrack(old);
  stream.addTrack(track);
};
