import { deleteApp } from 'firebase/app';
import {
  disableNetwork,
  getFirestore,
  onSnapshot,
  type Query,
  type QuerySnapshot,
  type SnapshotListenOptions,
} from 'firebase/firestore';
import { firstValueFrom } from 'rxjs';
import { UNREACHABLE } from '@/api/errors';
import { myBlockedUsers$ } from '@/appComponents/commonActions/myBlockedUsers$';
import { collectionQuery, docQuery, provideCloud } from '@/services/cloud';
import * as environment from '@/services/environment';
import { publicConfigQuery$ } from '@/services/publicConfig/publicConfigQuery$';
import { isDoneAlready } from '@/services/rest/isDoneAlready';
import { createFirebaseCloud, type FirebaseSdk } from './firebaseCloud';
import { startFirebase } from './firebaseSdk.web';

// The real operator keeps a stream open for a while after its last use, and the test process would wait for that.
jest.mock('@/services/observables/shareReplayWithDelay', () => ({
  shareReplayWithDelay: () => require('rxjs').identity,
}));

let sdk: FirebaseSdk;
beforeAll(async () => {
  sdk = await startFirebase(JSON.stringify({ projectId: 'demo-test', apiKey: 'none' }));
});
afterAll(() => deleteApp(sdk.app));

test.each([
  ['auth/too-many-requests', /^Too many tries\. .+\.$/],
  ['auth/invalid-verification-code', /^This code is wrong\. .*invalid-verification-code/],
  ['auth/quota-exceeded', /^Something went wrong\. .*quota-exceeded/],
])('the sign-in error %s has a message for the user', async (code, words) => {
  const refuse = () => Promise.reject(Object.assign(new Error(`Firebase: Error (${code}).`), { code }));
  const { auth } = createFirebaseCloud({ ...sdk, sendCode: refuse });
  const failure = await auth.signInWithPhoneNumber('+12025550101').catch((error) => error);
  expect(failure).toMatchObject({ code, message: expect.stringMatching(words) });
});

const refusal = (status: string, message: string) =>
  Response.json({ error: { status, message } }, { status: 400 });
test.each([
  ['gets no response', () => Promise.reject(new TypeError('Failed to fetch')), UNREACHABLE],
  ['is refused', async () => refusal('INVALID_ARGUMENT', 'invalid passcode'), 'invalid passcode'],
  [
    'fails on the server',
    async () => refusal('INTERNAL', 'INTERNAL'),
    'Something went wrong. Please try again.',
  ],
])('a cloud function call that %s rejects with a message for the user', async (_name, fetch, message) => {
  jest.spyOn(globalThis, 'fetch').mockImplementationOnce(fetch);
  const call = createFirebaseCloud(sdk).functions.httpsCallable('referral-create');
  await expect(call({ passcode: 'NOSUCH' })).rejects.toMatchObject({ message });
});

test('isDoneAlready also recognises the short error codes of the SDK on phones', async () => {
  const failure = Object.assign(new Error('Somebody has invited you already.'), { code: 'already-exists' });
  const functions = { ...sdk.functions, httpsCallable: () => () => Promise.reject(failure) };
  const cloud = createFirebaseCloud({ ...sdk, functions: functions as unknown as FirebaseSdk['functions'] });
  const told = await cloud.functions
    .httpsCallable('referral-create')()
    .catch((error) => error);
  expect(isDoneAlready(told)).toBe(true);
});

test('without a connection, streams wait for what isn’t cached, but the public config has its defaults', async () => {
  await disableNetwork(getFirestore(sdk.app));
  const shows = provideCloud(createFirebaseCloud(sdk)).firestore().collection('shows');
  const heard: unknown[] = [];
  const following = [
    docQuery(shows.doc('kiln')).subscribe(({ exists }) => heard.push(exists ? 'the show' : 'no such show')),
    collectionQuery(shows).subscribe(({ size }) => heard.push(`${size} shows`)),
  ];
  expect(await firstValueFrom(publicConfigQuery$)).toEqual({});
  await expect(shows.get()).rejects.toMatchObject({ code: 'unavailable', message: UNREACHABLE });
  expect(heard).toEqual([]);
  void shows.doc('kiln').set({ title: 'Kiln opening' });
  expect((await shows.get()).size).toBe(1);
  expect(heard).toEqual(['the show', '1 shows']);
  for (const subscription of following) subscription.unsubscribe();
});

test('without a connection, the list of blocked users is empty, in browsers after another attempt to connect', async () => {
  await disableNetwork(getFirestore(sdk.app));
  const auth = { onAuthStateChanged: ({ next }: { next(user: object): void }) => next({ uid: 'bo' }) };
  // Firebase also calls a listener when only the connection has changed.
  const listen = (query: Query, options: SnapshotListenOptions, next: (found: QuerySnapshot) => void) =>
    onSnapshot(query, options, (found) => {
      next(found);
      next(found);
    });
  const documents = { ...sdk.documents, onSnapshot: listen as typeof onSnapshot };
  const { firestore } = provideCloud({ ...createFirebaseCloud({ ...sdk, documents }), auth: auth as never });
  void firestore()
    .doc('config/public_config')
    .set({ moderation: { user_blocking: true } });
  const heard: unknown[] = [];
  const following = myBlockedUsers$.subscribe((users) => heard.push(users));
  await firstValueFrom(myBlockedUsers$);
  expect(heard).toEqual([[]]);
  following.unsubscribe();

  // A browser has no stored list, and waits for the next attempt to connect.
  const isWeb = jest.replaceProperty(environment, 'isWeb', true);
  const blocked = { id: 'cy', exists: () => true, data: () => ({}), ref: {}, metadata: {} };
  const answer = { docs: [blocked], size: 1, metadata: { fromCache: false } } as unknown as QuerySnapshot;
  documents.onSnapshot = ((
    query: Query,
    options: SnapshotListenOptions,
    next: (found: QuerySnapshot) => void,
  ) =>
    onSnapshot(query, options, (found) => {
      next(found);
      if (query.type === 'collection') setTimeout(next, 100, answer);
    })) as typeof onSnapshot;
  expect(await firstValueFrom(myBlockedUsers$)).toEqual([{ id: 'cy' }]);
  isWeb.restore();
});
