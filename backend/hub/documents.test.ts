import { createHub } from '@backend/hub/hub';
import { type openClient, openSignedIn } from '@backend/hub/openClient';
import { filter, firstValueFrom, map, take, toArray } from 'rxjs';
import { collectionDataWithId, docDataWithIdMaybe, docQuery } from '@/services/cloud';

/** Emits a document as this window sees it, from now on. */
const changesOf = (client: ReturnType<typeof openClient>, path: string) =>
  docQuery(client.firestore().doc(path)).pipe(
    map((snapshot) => ({ data: snapshot.data(), pending: snapshot.metadata.hasPendingWrites })),
  );

test('two windows receive the same change, and the writing one gets it first as pending', async () => {
  const hub = createHub();
  const [writer, reader] = [await openSignedIn(hub, 'mia'), await openSignedIn(hub, 'mia')];
  const path = 'privateProfiles/mia';
  const written = firstValueFrom(changesOf(writer, path).pipe(take(3), toArray()));
  const read = firstValueFrom(changesOf(reader, path).pipe(take(2), toArray()));
  const notes = collectionDataWithId(reader.firestore().collection(`${path}/notes`));
  expect(await firstValueFrom(notes)).toEqual([]);

  await writer.firestore().doc(path).set({ size: 'M' });
  const missing = { data: undefined, pending: false };
  const confirmed = { data: { size: 'M' }, pending: false };
  expect(await written).toEqual([missing, { data: { size: 'M' }, pending: true }, confirmed]);
  expect(await read).toEqual([missing, confirmed]);
});

test('a refused write is shown briefly, then reverted, and its promise rejects', async () => {
  const hub = createHub();
  hub.documents.set('profiles/noah', { firstName: 'Noah' });
  const client = await openSignedIn(hub, 'mia');
  const names = changesOf(client, 'profiles/noah').pipe(map(({ data }) => data?.firstName));
  const seen = firstValueFrom(names.pipe(take(3), toArray()));
  await firstValueFrom(names);
  const write = client.firestore().doc('profiles/noah').update({ firstName: 'Mia' });
  await expect(write).rejects.toMatchObject({ code: 'permission-denied' });
  expect(await seen).toEqual(['Noah', 'Mia', 'Noah']);
  expect(hub.documents.get('profiles/noah')).toEqual({ firstName: 'Noah' });
});

test('signing out ends listeners to private documents, and they can be opened again after the next sign-in', async () => {
  const hub = createHub();
  hub.documents.set('privateProfiles/mia', { email: 'mia@example.com' });
  const client = await openSignedIn(hub, 'mia');
  const refused = new Promise((_, reject) => {
    client
      .firestore()
      .doc('privateProfiles/mia')
      .onSnapshot(() => {}, reject);
  });
  await client.auth.signOut();
  await expect(refused).rejects.toMatchObject({ code: 'permission-denied' });

  await client.auth.signInWithCustomToken(hub.accounts.customToken('mia'));
  const mine = docDataWithIdMaybe(client.firestore().doc('privateProfiles/mia'));
  expect(await firstValueFrom(mine)).toEqual({ id: 'mia', email: 'mia@example.com' });
});

test('after signing out, a window can still close its own presence entry, but no other', async () => {
  const hub = createHub();
  const client = await openSignedIn(hub, 'mia');
  const [opened, other] = ['1', '2'].map((device) => client.database().ref(`status/mia/devices/${device}`));
  await opened?.onDisconnect().update({ state: 'offline' });
  await opened?.update({ state: 'online' });
  await client.auth.signOut();
  await opened?.update({ state: 'offline', left_at: client.databaseServerNow });
  await expect(other?.update({ state: 'offline' })).rejects.toMatchObject({ code: 'permission-denied' });
  expect(hub.tree.read('status/mia/devices')).toEqual({
    1: { state: 'offline', left_at: expect.any(Number) },
  });
});

test('a transaction is retried if its document has changed meanwhile, and gives up if it keeps changing', async () => {
  const hub = createHub();
  const client = await openSignedIn(hub, 'mia');
  const ref = client.firestore().doc('privateProfiles/mia');
  const add = () =>
    client.firestore().runTransaction(async (transaction) => {
      const count = Number((await transaction.get(ref)).get('count') ?? 0) + 1;
      transaction.set(ref, { count }, { merge: true });
      return count;
    });
  expect((await Promise.all([add(), add(), add()])).sort()).toEqual([1, 2, 3]);
  expect(hub.documents.get('privateProfiles/mia')).toEqual({ count: 3 });

  const hopeless = client.firestore().runTransaction(async (transaction) => {
    await transaction.get(ref);
    hub.documents.update('privateProfiles/mia', { count: 0 });
    transaction.set(ref, { count: -1 });
  });
  await expect(hopeless).rejects.toMatchObject({ code: 'aborted' });
  expect(hub.documents.get('privateProfiles/mia')).toEqual({ count: 0 });
});

test('the user, listeners and channels are restored after the connection was lost', async () => {
  const hub = createHub();
  hub.functions.never = () => new Promise(() => {});
  const lost = await openSignedIn(hub, 'mia');
  const token = hub.channels.token('comments', 'mia');
  await lost.connection.join('comments', token);
  const path = 'privateProfiles/mia';
  const changes = changesOf(lost, path);
  const wanted = firstValueFrom(changes.pipe(filter(({ data }) => data?.size === 'L')));
  const online: unknown[] = [];
  lost
    .database()
    .ref('.info/connected')
    .on('value', (snapshot) => online.push(snapshot.val()));

  const underWay = lost.functions.httpsCallable('never')();
  await Promise.resolve();
  lost.transport.cut();
  await expect(underWay).rejects.toMatchObject({ code: 'functions/unavailable' });
  await expect(lost.firestore().doc('shows/1').get({ source: 'server' })).rejects.toMatchObject({
    code: 'unavailable',
  });
  const heldBack = lost.firestore().doc(path).set({ color: 'red' }, { merge: true });
  hub.documents.set(path, { size: 'L' });

  lost.transport.mend();
  expect((await wanted).data).toMatchObject({ size: 'L' });
  await heldBack;
  expect(hub.documents.get(path)).toEqual({ size: 'L', color: 'red' });
  expect(online).toEqual([true, false, true]);
  const message = new Promise((resolve) => lost.connection.onMessage(resolve));
  hub.channels.publish('comments', { text: 'hi' });
  expect(await message).toEqual({ channel: 'comments', from: null, text: '{"text":"hi"}' });
});
