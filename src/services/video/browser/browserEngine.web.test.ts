import { sleep } from '@/services/async/sleep';
import { createBrowserEngine } from './browserEngine';

jest.mock('@/services/errors/captureException', () => ({ captureException: jest.fn() }));

class Track {
  enabled = true;
  readyState = 'live';
  onended: (() => void) | null = null;
  constructor(readonly kind: string) {}
  stop() {
    this.readyState = 'ended';
  }
}

/** A fake of an open camera with its microphone. */
const createStream = (facingMode: string) => {
  const tracks = [new Track('video'), new Track('audio')] as const;
  const getAudioTracks = () => tracks.filter(({ kind }) => kind === 'audio');
  return { facingMode, tracks, getTracks: () => tracks, getAudioTracks };
};
type Stream = ReturnType<typeof createStream>;

/** Closes the devices as the browser does when they are unplugged: the events of the tracks come later. */
const unplug = async ({ tracks }: { tracks: readonly Track[] }) => {
  for (const track of tracks) track.stop();
  for (const track of tracks) {
    await sleep(1);
    track.onended?.();
  }
  await sleep(1);
};

/** Starts to send with a muted microphone. */
const goOnAir = async () => {
  const getUserMedia = jest.fn(async ({ video }: { video: { facingMode: string } }) =>
    createStream(video.facingMode),
  );
  Object.assign(navigator, { mediaDevices: { getUserMedia } });
  let sent: Stream | null = null;
  const engine = createBrowserEngine(() => ({
    join: async () => {},
    leave: async () => {},
    publish: async (stream) => {
      sent = stream as unknown as Stream | null;
    },
  }));
  const onCameraLost = jest.fn();
  engine.addListener('CameraLost', onCameraLost);
  await engine.muteLocalAudioStream(true);
  await engine.setClientRole('Broadcaster');
  await engine.startPreview();
  const camera = () => {
    if (!sent) throw new Error('Nothing is sent');
    return sent;
  };
  return { engine, getUserMedia, onCameraLost, camera, isSending: () => sent !== null };
};
const inUse = new DOMException('In use', 'NotReadableError');

test('a camera that the browser has closed opens once more, and the microphone stays muted', async () => {
  const { engine, getUserMedia, onCameraLost, camera } = await goOnAir();
  const lost = camera();
  await unplug(lost);
  expect(camera()).not.toBe(lost);
  expect(camera().tracks.map(({ readyState, enabled }) => [readyState, enabled])).toEqual([
    ['live', true],
    ['live', false],
  ]);
  expect(getUserMedia).toHaveBeenCalledTimes(2);
  expect(onCameraLost).not.toHaveBeenCalled();
  await engine.stopPreview();
});

test('if the other camera does not open, the first one opens again', async () => {
  const { engine, getUserMedia, camera } = await goOnAir();
  getUserMedia.mockRejectedValueOnce(inUse);
  await expect(engine.switchCamera()).rejects.toBe(inUse);
  await sleep(1);
  expect(camera()).toMatchObject({
    facingMode: 'user',
    tracks: [{ readyState: 'live' }, { readyState: 'live' }],
  });
  await engine.stopPreview();
});

test.each<[string, (onAir: Awaited<ReturnType<typeof goOnAir>>) => Promise<void>]>([
  [
    'does not open again',
    async ({ getUserMedia, camera }) => {
      getUserMedia.mockRejectedValue(inUse);
      await unplug(camera());
    },
  ],
  [
    'closes again and again',
    async ({ isSending, camera }) => {
      for (let times = 0; times < 20 && isSending(); times++) await unplug(camera());
    },
  ],
])(
  'a lost camera that %s is reported once, and sends nothing until the user switches cameras',
  async (_, lose) => {
    const onAir = await goOnAir();
    await lose(onAir);
    expect(onAir.onCameraLost).toHaveBeenCalledTimes(1);
    expect(onAir.isSending()).toBe(false);
    onAir.getUserMedia.mockResolvedValue(createStream('user'));
    await onAir.engine.switchCamera();
    expect(onAir.camera().tracks).toMatchObject([
      { readyState: 'live' },
      { readyState: 'live', enabled: false },
    ]);
    await onAir.engine.stopPreview();
  },
);

test.each<[string, (onAir: Awaited<ReturnType<typeof goOnAir>>) => Promise<void>]>([
  [
    'does not open again, not even by a switch of cameras',
    async ({ engine, getUserMedia, camera }) => {
      getUserMedia.mockRejectedValue(inUse);
      await unplug({ tracks: [camera().tracks[0]] });
      await expect(engine.switchCamera()).rejects.toBe(inUse);
      await sleep(1);
    },
  ],
  [
    'closes again and again',
    async ({ onCameraLost, camera }) => {
      for (let times = 0; times < 20 && !onCameraLost.mock.calls.length; times++)
        await unplug({ tracks: [camera().tracks[0]] });
    },
  ],
])('a guest whose camera %s can still talk until the call ends', async (_, lose) => {
  const onAir = await goOnAir();
  await lose(onAir);
  expect(onAir.onCameraLost).toHaveBeenCalled();
  const [picture, sound] = onAir.camera().tracks;
  await onAir.engine.muteLocalAudioStream(false);
  expect([picture, sound]).toMatchObject([{ readyState: 'ended' }, { readyState: 'live', enabled: true }]);
  await onAir.engine.stopPreview();
  expect(sound.readyState).toBe('ended');
});

test('a guest without a camera is told when the microphone is unplugged too, and is not filmed again', async () => {
  const { engine, getUserMedia, onCameraLost, camera, isSending } = await goOnAir();
  getUserMedia.mockRejectedValueOnce(inUse);
  const [picture, sound] = camera().tracks;
  await unplug({ tracks: [picture] });
  await unplug({ tracks: [sound] });
  expect([isSending(), onCameraLost.mock.calls.length]).toEqual([false, 2]);
  await engine.stopPreview();
});

test('a camera that is reopening closes if the host has left meanwhile', async () => {
  const { engine, getUserMedia, onCameraLost, camera, isSending } = await goOnAir();
  const late = createStream('user');
  let open = () => {};
  getUserMedia.mockReturnValue(new Promise((resolve) => (open = () => resolve(late))));
  await unplug(camera());
  await engine.stopPreview();
  open();
  await sleep(1);
  expect(late.tracks.some(({ readyState }) => readyState === 'live')).toBe(false);
  expect([isSending(), onCameraLost.mock.calls]).toEqual([false, []]);
});
