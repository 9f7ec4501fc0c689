import type { IAgoraRTC } from 'agora-rtc-sdk-ng';
import { sleep } from '@/services/async/sleep';
import { tokensEnd$ } from '@/services/shows/tokensEnd$';
import { openAgoraRoom } from './agoraRoom';
import type { VideoRoomEvents } from './videoRoom';

interface Source {
  kind: string;
  readyState: string;
}

/** A fake of a camera's stream, whose tracks end on `stop`. */
const film = () => {
  const tracks: Source[] = ['video', 'audio'].map((kind) => ({ kind, readyState: 'live' }));
  const stop = () => {
    for (const track of tracks) track.readyState = 'ended';
  };
  return { tracks, stop, stream: { getTracks: () => tracks } as unknown as MediaStream };
};

interface Track {
  source: Source;
  close(): void;
}

let isBusy = false;
/** Behaves like the real package: slow, refuses calls while busy, restores what was sent after a lost connection. */
const openRoom = (streamersChanged: VideoRoomEvents['streamersChanged'] = () => {}) => {
  const unclosed = new Set<Track>();
  const onAir = new Set<Track>();
  const listeners: Record<string, (...told: unknown[]) => unknown> = {};
  const act = async (change: () => void) => {
    if (isBusy) throw new Error('Busy');
    isBusy = true;
    await sleep(1);
    isBusy = false;
    change();
  };
  const client = {
    connectionState: 'DISCONNECTED',
    role: 'audience',
    on(event: string, listener: (...told: unknown[]) => unknown) {
      listeners[event] = listener;
    },
    join: jest.fn(() => act(() => turn('CONNECTED'))),
    leave: () => act(() => turn('DISCONNECTED')),
    setClientRole: (role: string) =>
      act(() => {
        if (onAir.size) throw new Error('Still sending');
        client.role = role;
      }),
    publish: jest.fn((tracks: Track[]) =>
      act(() => {
        if (client.role !== 'host') throw new Error('Only watching');
        for (const track of tracks) onAir.add(track);
      }),
    ),
    unpublish: (tracks: Track[]) =>
      act(() => {
        for (const track of tracks) onAir.delete(track);
      }),
  };
  const turn = (state: string, reason?: string) => {
    const before = client.connectionState;
    client.connectionState = state;
    listeners['connection-state-change']?.(state, before, reason);
  };
  const createTrack = ({ mediaStreamTrack: source }: { mediaStreamTrack: Source }) => {
    const track: Track = {
      source,
      close() {
        source.readyState = 'ended';
        unclosed.delete(track);
      },
    };
    unclosed.add(track);
    return track;
  };
  const agora = {
    setLogLevel() {},
    createClient: () => client,
    createCustomVideoTrack: createTrack,
    createCustomAudioTrack: createTrack,
  };
  const room = openAgoraRoom(agora as unknown as IAgoraRTC, 'app', {
    stateChanged() {},
    streamersChanged,
  });
  return { room, client, listeners, turn, unclosed, sources: () => [...onAir].map(({ source }) => source) };
};
const settle = async () => {
  do await sleep(10);
  while (isBusy);
};

test('changes that the host makes without a connection take effect when the connection is back', async () => {
  const { room, client, turn, unclosed, sources } = openRoom();
  const [first, second] = [film(), film()];
  await room.join('token', 'show', 'host');
  await room.publish(first.stream);
  turn('RECONNECTING');
  turn('CONNECTED');
  await settle();
  expect(sources()).toEqual(first.tracks);
  expect(client.publish).toHaveBeenCalledTimes(1);

  turn('RECONNECTING');
  first.stop();
  await room.publish(null);
  await room.publish(second.stream);
  turn('CONNECTED');
  await settle();
  expect(sources()).toEqual(second.tracks);
  expect(unclosed.size).toBe(2);

  turn('RECONNECTING');
  second.stop();
  await room.publish(null);
  turn('CONNECTED');
  await settle();
  expect([sources(), client.role, unclosed.size]).toEqual([[], 'audience', 0]);
});

test('a video that could not be published can be published again, and even a quick pause ends it', async () => {
  const { room, client, unclosed, sources } = openRoom();
  const { stream, tracks, stop } = film();
  await room.join('token', 'show', 'host');
  await settle();
  client.publish.mockRejectedValueOnce(new Error('Try again'));
  await expect(room.publish(stream)).rejects.toThrow('Try again');
  await room.publish(stream);
  expect(sources()).toEqual(tracks);
  expect([unclosed.size, ...tracks.map(({ readyState }) => readyState)]).toEqual([2, 'live', 'live']);

  await room.publish(null);
  const again = room.publish(stream);
  stop();
  await Promise.all([again, room.publish(null)]);
  expect(sources()).toEqual([]);
  await room.leave();
  expect(unclosed.size).toBe(0);
});

/** As in Firefox, the sound ends for good as soon as the stream has no tracks. */
class Stream {
  tracks: Source[] = [];
  hasEnded = false;
  getTracks() {
    return this.tracks;
  }
  addTrack(track: Source) {
    if (!this.tracks.includes(track)) this.tracks.push(track);
  }
  removeTrack(track: Source) {
    this.tracks = this.tracks.filter((other) => other !== track);
    this.hasEnded ||= this.tracks.length === 0;
  }
}

test('a viewer hears a host again after a mute and after a lost connection', async () => {
  globalThis.MediaStream = Stream as unknown as typeof MediaStream;
  const heard: (string | undefined)[] = [];
  let stream = new Stream();
  const { listeners, client } = openRoom(([host]) => {
    if (host) stream = host.stream as unknown as Stream;
    heard.push(stream.tracks[0]?.readyState);
  });
  let [current] = film().tracks;
  let update = (_track?: Source) => {};
  const remote = {
    getMediaStreamTrack: () => current,
    on(_event: string, listener: typeof update) {
      update = listener;
    },
  };
  Object.assign(client, { subscribe: async () => remote });
  const host = { uid: 'host' };
  listeners['user-joined']?.(host);
  await listeners['user-published']?.(host, 'audio');
  // After an unmute, the service returns the same track again.
  await listeners['user-published']?.(host, 'audio');
  expect([stream.tracks, stream.hasEnded]).toEqual([[current], false]);

  const [next] = film().tracks;
  if (current) current.readyState = 'ended';
  // The service emits the new track before `getMediaStreamTrack` returns it.
  update(next);
  current = next;
  expect([stream.tracks, stream.hasEnded, heard.at(-1)]).toEqual([[next], false, 'live']);
});

test('a room that was disconnected by another window reconnects when its own window is used again', async () => {
  const inUse = jest.fn(() => false);
  globalThis.document = { hasFocus: inUse } as unknown as Document;
  const page = new EventTarget();
  globalThis.window = page as Window & typeof globalThis;
  const focus = () => page.dispatchEvent(new Event('focus'));
  const { room, client, turn } = openRoom();
  await room.join('token', 'show', 'viewer');
  turn('DISCONNECTED', 'UID_BANNED');
  await settle();
  expect(client.connectionState).toBe('DISCONNECTED');
  focus();
  await settle();
  expect(client.connectionState).toBe('CONNECTED');

  const onTokensEnd = jest.fn();
  tokensEnd$.subscribe(onTokensEnd);
  turn('DISCONNECTED', 'UID_BANNED');
  client.join.mockRejectedValueOnce(new Error('dynamic key expired'));
  focus();
  await settle();
  expect(onTokensEnd).toHaveBeenCalledTimes(1);
  await room.renew?.('new token');
  expect(client.join.mock.lastCall).toEqual(['app', 'show', 'new token', 'viewer']);
  expect(client.connectionState).toBe('CONNECTED');

  turn('DISCONNECTED', 'UID_BANNED');
  await room.leave();
  focus();
  await settle();
  expect(client.connectionState).toBe('DISCONNECTED');
});

test('a room joins once another room on the page has left the channel, or never if it is left before that', async () => {
  const { room, client } = openRoom();
  const isTaken = Object.assign(new Error('Taken'), { code: 'UID_CONFLICT' });
  client.join.mockRejectedValueOnce(isTaken);
  await room.join('token', 'show', 'viewer');
  expect(client.connectionState).toBe('CONNECTED');
  await room.leave();

  client.join.mockRejectedValue(isTaken);
  const joining = room.join('token', 'show', 'viewer');
  await settle();
  await Promise.all([room.leave(), joining]);
  expect(client.connectionState).toBe('DISCONNECTED');
});
