import assert from 'node:assert/strict';
import { walk } from './walk';

walk('what one window changes, the other sees within a second', async ({ person }) => {
  const [ann, bo] = await Promise.all([person('Ann'), person('Bo', 'wide')]);
  await Promise.all([ann.open('/'), bo.open('/')]);
  const uid = await ann.signIn('+15550101');
  await bo.page.waitForFunction(() => 'cloud' in globalThis);
  const seen = bo.page.evaluate(
    (id) =>
      new Promise<number>((resolve) => {
        cloud
          .firestore()
          .doc(`profiles/${id}`)
          .onSnapshot((profile) => {
            if (profile.get('avatar') === 'new') resolve(Date.now());
          });
      }),
    uid,
  );
  const written = await ann.page.evaluate(async (id) => {
    const now = Date.now();
    await cloud.firestore().doc(`profiles/${id}`).set({ avatar: 'new' }, { merge: true });
    return now;
  }, uid);
  assert.ok((await seen) - written < 1000);
});

walk('the server marks a vanished window as offline', async ({ person }) => {
  const [ann, annElsewhere] = await Promise.all([person('Ann'), person('Ann elsewhere', 'wide')]);
  await Promise.all([ann.open('/'), annElsewhere.open('/')]);
  const uid = await ann.signIn('+15550102');
  assert.equal(await annElsewhere.signIn('+15550102'), uid);
  await ann.page.evaluate(async (id) => {
    const device = cloud.database().ref(`/status/${id}/devices/phone`);
    await device.onDisconnect().update({ state: 'offline' });
    await device.update({ state: 'online' });
  }, uid);

  const states = annElsewhere.page.evaluate(
    (id) =>
      new Promise<unknown[]>((resolve) => {
        const seen: unknown[] = [];
        cloud
          .database()
          .ref(`/status/${id}/devices/phone/state`)
          .on('value', (state) => {
            seen.push(state.val());
            if (state.val() === 'offline') resolve(seen);
          });
      }),
    uid,
  );
  await annElsewhere.page.waitForTimeout(200);
  await ann.vanish();
  assert.deepEqual(await states, ['online', 'offline']);
});
