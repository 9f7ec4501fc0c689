import { Linking } from 'react-native';
import { sleep } from '@/services/async/sleep';
import { restartAtRest } from '@/services/updates/restartAtRest';
import { trackLifecycle } from './trackLifecycle';

jest.mock('@/services/updates/reloadApp', () => ({ reloadApp: async () => {} }));

test('a link that opens the app is tracked without its password, and a sign-in response is not tracked', async () => {
  let open = (_link: { url: string }) => {};
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('kestrix://signed-in#access_token=secret');
  jest.spyOn(Linking, 'addEventListener').mockImplementation((_type, listener) => {
    open = listener;
    return { remove: () => {} } as ReturnType<typeof Linking.addEventListener>;
  });
  const track = jest.fn();
  trackLifecycle({ track, leave: () => {} });
  await sleep(0);
  open({ url: 'kestrix://signed-in?code=secret' });
  open({ url: 'fb123://authorize#access_token=secret' });
  open({ url: 'kestrix://abc?gatedShowPassword=secret&c=1' });
  const links = track.mock.calls.filter(([event]) => event === 'Deep Link Opened');
  expect(links).toEqual([['Deep Link Opened', { url: 'kestrix://abc?c=1' }]]);
});

test('the link that opened the app is not tracked again when the app restarts automatically', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('kestrix://alice');
  const track = jest.fn();
  const start = async () => {
    trackLifecycle({ track, leave: () => {} });
    await sleep(0);
    return track.mock.calls.filter(([event]) => event === 'Deep Link Opened').length;
  };
  expect(await start()).toBe(1);
  await restartAtRest();
  expect(await start()).toBe(1);
});
