import { setWatching } from '@backend/handlers/shows/audience';
import { createHub, type Hub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import { readField } from '@/wire/documents';
import { newId } from '@/wire/paths';
import type { Fields } from '@/wire/values';
import { endLostCalls } from './endLostCalls';
import { followShowPresence } from './followShowPresence';
import { pauseLostShows } from './pauseLostShows';

const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

/** Does the work, and lets some seconds pass after it. */
const withLapse = async (seconds: number, work: () => unknown) => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  await work();
  jest.advanceTimersByTime(seconds * 1000);
  jest.useRealTimers();
};

const openMarket = () => {
  const hub = createHub();
  hub.documents.set('liveStreams/show', {
    primary: { userId: 'host', device: 'camera', status: { available: true } },
  });
  followShowPresence(hub);
  pauseLostShows(hub);
  endLostCalls(hub);
  return hub;
};

/** Opens a window that writes a presence entry like the app does; on disconnect the server writes `gone` into it. */
const openWindow = async (hub: Hub, uid: string, branch: string, here: Fields, gone: Fields) => {
  const { database, transport } = await openSignedIn(hub, uid);
  const entry = database().ref(branch).push();
  await entry.onDisconnect().update(gone);
  await entry.update(here);
  return { vanish: () => transport.close() };
};

const openAppOn = (hub: Hub, uid: string, device: string) =>
  openWindow(hub, uid, `status/${uid}/devices/${device}`, { state: 'online' }, { state: 'offline' });

test('a viewer counts as watching until their last window disconnects', async () => {
  const hub = openMarket();
  const watch = () =>
    openWindow(hub, 'ann', 'liveStreamViewers/show', { uid: 'ann', startedAt: 1 }, { disconnected_at: 2 });
  const [phone, desk] = [await watch(), await watch()];
  setWatching(hub.documents, 'show', 'ann', true);
  const audience = () => [
    hub.documents.get('liveStreams/show/viewers/ann')?.isWatching,
    hub.documents.get('publicLiveStreamStates/show')?.activeViewer,
  ];
  phone.vanish();
  await settle();
  expect(audience()).toEqual([true, 1]);
  desk.vanish();
  await settle();
  expect(audience()).toEqual([false, 0]);
});

test('a show pauses when the broadcasting device disconnects, but not when it only reloads the app', async () => {
  const hub = openMarket();
  const openApp = (device: string) => openAppOn(hub, 'host', device);
  const isOn = () => readField(hub.documents.get('liveStreams/show'), 'primary.status.available');
  const [camera, desk] = [await openApp('camera'), await openApp('desk')];
  const later = async (work: () => unknown) => {
    await withLapse(5, work);
    return isOn();
  };
  expect(await later(desk.vanish)).toBe(true);
  const reload = async () => {
    camera.vanish();
    return openApp('camera');
  };
  let reloaded = camera;
  expect(await later(async () => (reloaded = await reload()))).toBe(true);
  expect(await later(reloaded.vanish)).toBe(false);

  // The host's app has disappeared while the backend was down.
  hub.documents.update('liveStreams/show', { 'primary.status.available': true });
  expect(await later(() => pauseLostShows(hub))).toBe(false);
});

test('a show pauses when its broadcasting window closes, even if the app is still open in another window', async () => {
  const hub = openMarket();
  await openAppOn(hub, 'host', 'camera');
  hub.tree.write('videoChannels/show', 'video');
  const isOn = () => readField(hub.documents.get('liveStreams/show'), 'primary.status.available');
  const enterVideo = (uid = 'host') => {
    const guest = { id: newId(), uid, notify: () => {} };
    hub.channels.join(guest, 'video', hub.channels.token('video', `${uid} camera`));
    return () => hub.channels.leaveAll(guest);
  };
  const close = enterVideo();
  enterVideo('ann');
  let closeReloaded = close;
  await withLapse(5, () => {
    close();
    closeReloaded = enterVideo();
  });
  expect(isOn()).toBe(true);
  await withLapse(5, closeReloaded);
  expect(isOn()).toBe(false);
});

test('a call ends when its guest stays disconnected, but survives a page reload', async () => {
  const hub = openMarket();
  const secondary = { userId: 'ann', device: 'phone' };
  hub.documents.update('liveStreams/show', { secondary });
  const guest = () => hub.documents.get('liveStreams/show')?.secondary;
  const openApp = () => openAppOn(hub, 'ann', 'phone');
  const openAndReload = async () => {
    const before = await openApp();
    jest.advanceTimersByTime(15_000);
    before.vanish();
    jest.advanceTimersByTime(10_000);
    return openApp();
  };
  let app: Awaited<ReturnType<typeof openApp>> | undefined;
  await withLapse(60, async () => (app = await openAndReload()));
  expect(guest()).toEqual(secondary);
  await withLapse(60, () => app?.vanish());
  expect(guest()).toBeNull();
});
