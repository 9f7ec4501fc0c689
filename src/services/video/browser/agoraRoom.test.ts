import type { IAgoraRTC } from 'agora-rtc-sdk-ng';
import { sleep } from '@/services/async/sleep';
import { openAgoraRoom } from './agoraRoom';

interface Source {
  kind: string;
  readyState: string;
}

/** A camera's picture and sound, until it stops. */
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

/** The service as its package is: slow, refusing what comes too early, and with a memory over a lost line. */
const openRoom = () => {
  const unclosed = new Set<Track>();
  const onAir = new Set<Track>();
  let tell = (_state: string) => {};
  let isBusy = false;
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
    on(event: string, listener: typeof tell) {
      if (event === 'connection-state-change') tell = listener;
    },
    join: () => act(() => turn('CONNECTED')),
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
  const turn = (state: string) => {
    client.connectionState = state;
    tell(state);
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
    streamersChanged() {},
  });
  return { room, client, turn, unclosed, sources: () => [...onAir].map(({ source }) => source) };
};
const settle = () => sleep(30);

test('whatever the host does while the line is away holds once it is back', async () => {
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

test('a picture that was refused can be sent again, and is withdrawn however quickly the host pauses', async () => {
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
