import { Linking } from 'react-native';
import { type Cloud, provideCloud } from '@/services/cloud';
import { getInitialUrl } from '@/services/linking/initialUrlState';
import { resolveInitialUrl, subscribe } from './incomingUrls';

const signIn = (uid?: string) =>
  provideCloud({ auth: { currentUser: uid ? { uid } : null } } as unknown as Cloud);

test('a link that opens the app waits behind the sign-in, and opens at once for guests and members', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('kestrix://alice');
  signIn();
  expect(await resolveInitialUrl()).toBe('/login');
  expect(getInitialUrl()).toBe('kestrix://alice');
  signIn('guest');
  expect(await resolveInitialUrl()).toBe('kestrix://alice');
});

test('a link that arrives while nobody is signed in replaces the one that waits', () => {
  const events: ((event: { url: string }) => void)[] = [];
  const remove = jest.fn();
  jest.spyOn(Linking, 'addEventListener').mockImplementation((_, handler) => {
    events.push(handler);
    return { remove } as unknown as ReturnType<typeof Linking.addEventListener>;
  });
  const opened = jest.fn();
  const stop = subscribe(opened);
  const arrive = (url: string) => events.forEach((handler) => void handler({ url }));

  signIn();
  arrive('kestrix://bob');
  expect([opened.mock.calls, getInitialUrl()]).toEqual([[], 'kestrix://bob']);
  signIn('ann');
  arrive('kestrix://carol');
  expect([opened.mock.calls, getInitialUrl()]).toEqual([[['kestrix://carol']], 'kestrix://bob']);
  stop();
  expect(remove).toHaveBeenCalled();
});
