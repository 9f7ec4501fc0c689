import { createHub } from '@backend/hub/hub';
import { openClient, openSignedIn } from '@backend/hub/openClient';
import { NEVER, Subject } from 'rxjs';
import type { Cloud } from '@/services/cloud';
import { directTransport } from '@/services/cloud/local/directTransport';
import type { TokenStorage } from '@/services/cloud/local/localAuth';
import { createLocalCloud } from '@/services/cloud/local/localCloud';

const PHONE = '+15550100';

test('only the latest SMS code signs the user in, and only once', async () => {
  const hub = createHub();
  const { auth } = openClient(hub);
  const codeOf = () => hub.accounts.lastSmsCode(PHONE) ?? '';
  await expect(auth.signInWithPhoneNumber('12')).rejects.toMatchObject({ code: 'auth/invalid-phone-number' });

  const first = await auth.signInWithPhoneNumber(PHONE);
  const oldCode = codeOf();
  const second = await auth.signInWithPhoneNumber(PHONE);
  if (oldCode !== codeOf()) await expect(first.confirm(oldCode)).rejects.toThrow('invalid-verification-code');
  const code = codeOf();
  const { user, additionalUserInfo } = await second.confirm(code);
  expect(additionalUserInfo).toEqual({ isNewUser: true, providerId: 'phone' });
  expect(user.phoneNumber).toBe(PHONE);
  await expect(second.confirm(code)).rejects.toMatchObject({ code: 'auth/code-expired' });

  const again = await auth.signInWithPhoneNumber('+1555-0100');
  expect((await again.confirm(codeOf())).additionalUserInfo.isNewUser).toBe(false);
  expect(auth.currentUser?.uid).toBe(user.uid);
});

test('after 5 wrong attempts even the correct SMS code is refused', async () => {
  const hub = createHub();
  const { auth } = openClient(hub);
  const { confirm } = await auth.signInWithPhoneNumber(PHONE);
  const wrong = hub.accounts.lastSmsCode(PHONE) === '000000' ? '000001' : '000000';
  for (let tries = 0; tries < 5; tries++)
    await expect(confirm(wrong)).rejects.toThrow('invalid-verification-code');
  const right = hub.accounts.lastSmsCode(PHONE) ?? '';
  await expect(confirm(right)).rejects.toMatchObject({ code: 'auth/too-many-requests' });
});

test('a user object always changes its own account, even after another user has signed in', async () => {
  const hub = createHub();
  hub.accounts.put({ uid: 'noah', email: 'noah@example.com' });
  hub.accounts.put({ uid: 'mia', phoneNumber: PHONE });
  const client = await openSignedIn(hub, 'mia');
  const mia = client.auth.currentUser;
  await expect(mia?.updateEmail('Noah@example.com')).rejects.toMatchObject({
    code: 'auth/email-already-in-use',
  });
  await mia?.updateEmail('mia@example.com');
  await mia?.unlink('phone');
  await expect(mia?.unlink('phone')).rejects.toMatchObject({ code: 'auth/no-such-provider' });
  expect(mia).toMatchObject({ email: 'mia@example.com', phoneNumber: null });

  await client.auth.signInWithCustomToken(hub.accounts.customToken('noah'));
  await mia?.updateProfile({ displayName: 'Mia' });
  expect(hub.accounts.get('noah')?.displayName).toBeUndefined();
  expect(hub.accounts.get('mia')?.displayName).toBe('Mia');
});

test('an ID token is valid until it expires or its account is deleted, and a forged one is refused', async () => {
  const hub = createHub();
  hub.accounts.put({ uid: 'mia', claims: { isGuest: true } });
  const { auth } = await openSignedIn(hub, 'mia');
  const idToken = (await auth.currentUser?.getIdToken()) ?? '';
  expect(hub.accounts.verify(idToken)).toMatchObject({ uid: 'mia', claims: { isGuest: true } });
  const [header, payload, signature] = idToken.split('.');
  const claims = { ...JSON.parse(Buffer.from(payload ?? '', 'base64url').toString()), sub: 'noah' };
  const forged = [header, Buffer.from(JSON.stringify(claims)).toString('base64url'), signature].join('.');
  for (const bad of [forged, '', 'mia', `${header}.${payload}.`]) expect(hub.accounts.verify(bad)).toBeNull();

  jest.useFakeTimers({
    now: Date.now() + 3_600_001,
    doNotFake: ['setTimeout', 'setImmediate', 'queueMicrotask'],
  });
  expect(hub.accounts.verify(idToken)).toBeNull();
  expect(hub.accounts.verify((await auth.currentUser?.getIdToken()) ?? '')).toMatchObject({ uid: 'mia' });
  jest.useRealTimers();

  hub.accounts.delete('mia');
  expect(hub.accounts.verify(idToken)).toBeNull();
  await expect(auth.currentUser?.getIdToken(true)).rejects.toMatchObject({ code: 'auth/user-token-expired' });
  expect(auth.currentUser).toBeNull();
});

/** The storage that the windows of one browser share. Returns a function that opens it for one more window. */
const openDevice = () => {
  const windows: Subject<string | null>[] = [];
  let text: string | null = null;
  return (): TokenStorage => {
    const changes$ = new Subject<string | null>();
    windows.push(changes$);
    return {
      read: async () => text,
      write: async (changed) => {
        text = changed;
        for (const other of windows) if (other !== changes$) other.next(changed);
      },
      changes$,
    };
  };
};
const waitForUser = (uid: string | undefined, { auth }: Cloud) =>
  new Promise<void>((resolve) => auth.onAuthStateChanged((user) => user?.uid === uid && resolve()));
const uidAtStart = ({ auth }: Cloud) =>
  new Promise((resolve) => auth.onAuthStateChanged((user) => resolve(user?.uid)));

test('a device stays signed in after a restart of the app and the backend', async () => {
  const hub = createHub();
  hub.accounts.put({ uid: 'mia', email: 'mia@example.com', password: 'secret1' });
  hub.documents.set('privateProfiles/mia', { createdAt: new Date(5000), $note: 'own' });
  const kept = openDevice()();
  const { auth, database, connection } = createLocalCloud(directTransport(hub), { tokenStorage: kept });
  await auth.signInWithEmailAndPassword('mia@example.com', 'secret1');
  await database().ref('status/mia/1').onDisconnect().update({ state: 'offline' });
  await database().ref('status/mia/1').update({ state: 'online' });
  const token = hub.channels.token('comments', 'mia');
  await connection.join('comments', token);

  const saved = JSON.stringify(hub.save());
  for (const secret of ['secret1', await kept.read(), token, await auth.currentUser?.getIdToken()])
    expect(saved).not.toContain(secret);

  const restarted = createHub();
  restarted.load(JSON.parse(saved));
  expect(restarted.save()).toEqual(JSON.parse(saved));
  expect(restarted.tree.read('status/mia/1/state')).toBe('offline');
  const later = createLocalCloud(directTransport(restarted), { tokenStorage: kept });
  expect(await uidAtStart(later)).toBe('mia');
  const snapshot = await later.firestore().doc('privateProfiles/mia').get();
  expect(snapshot.data()).toEqual({ createdAt: later.Timestamp.fromMillis(5000), $note: 'own' });
  await later.connection.join('comments', token);

  await later.auth.signOut();
  expect(await kept.read()).toBeNull();
});

test('the windows of a browser share the sign-in', async () => {
  const hub = createHub();
  const storage = openDevice();
  const open = () => createLocalCloud(directTransport(hub), { tokenStorage: storage() });
  const [first, second] = [open(), open()];
  const signIn = ({ auth }: Cloud, uid: string) => auth.signInWithCustomToken(hub.accounts.customToken(uid));
  await signIn(first, 'guest');
  await waitForUser('guest', second);
  await signIn(second, 'mia');
  await waitForUser('mia', first);
  hub.documents.set('privateProfiles/mia', {});
  await first.auth.signOut();
  await waitForUser(undefined, second);
  await expect(second.firestore().doc('privateProfiles/mia').get()).rejects.toThrow();
  expect(await uidAtStart(open())).toBeUndefined();
});

test('a suspended window signs out all sessions of its user, but not another user who has signed in since', async () => {
  const hub = createHub();
  const storage = openDevice();
  const open = (changes?: Partial<TokenStorage>) =>
    createLocalCloud(directTransport(hub), { tokenStorage: { ...storage(), ...changes } });
  const signIn = ({ auth }: Cloud, uid: string) => auth.signInWithCustomToken(hub.accounts.customToken(uid));
  const [first, suspended] = [open(), open({ changes$: NEVER })];
  await signIn(suspended, 'guest');
  await signIn(first, 'mia');
  await suspended.auth.signOut();
  expect(await uidAtStart(open())).toBe('mia');
  await signIn(suspended, 'mia');
  await signIn(first, 'mia');
  await suspended.auth.signOut();
  expect(await uidAtStart(open())).toBeUndefined();
});

test('a window that was suspended while another one signed in has the new user once it is connected again', async () => {
  const hub = createHub();
  const storage = openDevice();
  const transport = directTransport(hub);
  const suspended = createLocalCloud(transport, { tokenStorage: { ...storage(), changes$: NEVER } });
  expect(await uidAtStart(suspended)).toBeUndefined();
  transport.cut();
  const other = createLocalCloud(directTransport(hub), { tokenStorage: storage() });
  await other.auth.signInWithCustomToken(hub.accounts.customToken('mia'));
  transport.mend();
  await waitForUser('mia', suspended);
});
