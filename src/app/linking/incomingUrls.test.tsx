import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { Linking } from 'react-native';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { getInitialUrl } from '@/services/linking/initialUrlState';
import { restartAtRest } from '@/services/updates/restartAtRest';
import { resolveInitialUrl, subscribe } from './incomingUrls';

jest.mock('@/services/updates/reloadApp', () => ({ reloadApp: async () => {} }));

const hub = createHub();
const client = provideCloud(openClient(hub));
const signIn = (uid: string) => client.auth.signInWithCustomToken(hub.accounts.customToken(uid));
const requireAccounts = async (required?: boolean) => {
  hub.documents.set('config/public_config', { auth: { required_for_mobile: required ?? null } });
  await sleep(0);
};

test('a link that starts the app waits if the user must sign in first, and opens at once otherwise', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('kestrix://alice');
  expect(await resolveInitialUrl()).toBe('/login');
  expect(getInitialUrl()).toBe('kestrix://alice');
  await requireAccounts(false);
  expect(await resolveInitialUrl()).toBe('kestrix://alice');
  await requireAccounts();
  expect(await resolveInitialUrl()).toBe('/login');
  await signIn('guest');
  expect(await resolveInitialUrl()).toBe('kestrix://alice');
});

test.each([
  'kestrix://signed-in#access_token=secret',
  'https://market.test/_oauth/patreon?code=secret',
  'kestrix://',
])('the URL %s opens no page when it starts the app', async (answer) => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(answer);
  expect(await resolveInitialUrl()).toBeNull();
});

test('a link that arrives before the sign-in replaces the waiting link, and one that arrives later opens at once', async () => {
  const events: ((event: { url: string }) => void)[] = [];
  const remove = jest.fn();
  jest.spyOn(Linking, 'addEventListener').mockImplementation((_, handler) => {
    events.push(handler);
    return { remove } as unknown as ReturnType<typeof Linking.addEventListener>;
  });
  const opened = jest.fn();
  const stop = subscribe(opened);
  const arrive = async (url: string) => {
    for (const handler of events) handler({ url });
    await sleep(0);
  };

  await client.auth.signOut();
  await arrive('kestrix://bob');
  await arrive('app-1-412-ios-9f3c://firebaseauth/link?deep_link_id=captcha');
  expect([opened.mock.calls, getInitialUrl()]).toEqual([[], 'kestrix://bob']);
  await signIn('ann');
  await arrive('kestrix://carol');
  await arrive('https://market.test/_oauth/patreon?code=secret');
  // Wallet apps return the user to the app with this URL, which opens no page.
  await arrive('kestrix://');
  expect([opened.mock.calls, getInitialUrl()]).toEqual([[['kestrix://carol']], 'kestrix://bob']);
  stop();
  expect(remove).toHaveBeenCalled();
});

test('the link that started the app is not opened again when the app restarts itself', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('kestrix://alice');
  await restartAtRest();
  expect(await resolveInitialUrl()).toBeNull();
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  expect(await resolveInitialUrl()).toBe('kestrix://alice');
});
