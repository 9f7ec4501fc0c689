import { setWatching } from '@backend/handlers/audience';
import { createHub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import { readField } from '@/services/cloud/local/documents';
import { followShowPresence } from './followShowPresence';

const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

const openMarket = () => {
  const hub = createHub();
  hub.documents.set('liveStreams/show', {
    primary: { userId: 'host', device: 'camera', status: { available: true } },
  });
  followShowPresence(hub);
  return hub;
};

let moment = 0;
/** A window of this user that shows the show, as the app keeps its entry. */
const watch = async (hub: ReturnType<typeof createHub>, uid: string, deviceId: string) => {
  const { database, link } = await openSignedIn(hub, uid);
  const entry = database().ref('liveStreamViewers/show').push();
  await entry.onDisconnect().update({ disconnected_at: 1 });
  await entry.update({ uid, deviceId, startedAt: ++moment });
  return { entry, vanish: () => link.close() };
};

test('who vanishes from every window leaves the list of viewers', async () => {
  const hub = openMarket();
  const [phone, desk] = [await watch(hub, 'ann', 'phone'), await watch(hub, 'ann', 'desk')];
  setWatching(hub.documents, 'show', 'ann', true);
  const isListed = () => hub.documents.get('liveStreams/show/viewers/ann')?.isWatching;
  const audience = () => hub.documents.get('publicLiveStreamStates/show')?.activeViewer;

  phone.vanish();
  await settle();
  expect([isListed(), audience()]).toEqual([true, 1]);
  desk.vanish();
  await settle();
  expect([isListed(), audience()]).toEqual([false, 0]);
});

test('a show pauses when its camera vanishes, not when another window of the host does', async () => {
  const hub = openMarket();
  const [camera, desk] = [await watch(hub, 'host', 'camera'), await watch(hub, 'host', 'desk')];
  const isOn = () => readField(hub.documents.get('liveStreams/show'), 'primary.status.available');
  desk.vanish();
  await settle();
  expect(isOn()).toBe(true);
  camera.vanish();
  await settle();
  expect(isOn()).toBe(false);

  const { entry } = await watch(hub, 'host', 'camera');
  hub.documents.update('liveStreams/show', { 'primary.status.available': true });
  await entry.update({ leftAt: 3 });
  expect(isOn()).toBe(true);
});
