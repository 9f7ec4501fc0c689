import { act, renderHook } from '@testing-library/react-native';
import type { AvailableChannel, Channel, ChannelCreateRequest, Connection } from '@/api/models/postLinks';
import { sleep } from '@/services/async/sleep';
import type { RovantaAPI } from '@/services/postLinks/RovantaAPI';
import { arePrerequisitesMet, getRovantaChannelListItems } from './rovantaChannelListItems';
import { kDefaultRovantaUrls } from './rovantaUrls';
import { useRovantaAvailableChannels } from './useRovantaAvailableChannels';
import { setupChannels } from './useSetupRovantaChannels';

let mockService: RovantaAPI;
jest.mock('@/services/postLinks/useRovantaService', () => ({ useRovantaService: () => mockService }));
jest.useFakeTimers();

const page: AvailableChannel = { extId: 'p', name: 'Page', type: 'fb_page', profilePictureUrl: 'p.png' };
const account: AvailableChannel = {
  extId: 'a',
  name: 'Account',
  type: 'ig_account',
  profilePictureUrl: 'a.png',
};

/**
 * A fake service with one connection for each platform in `reach`. Every call takes `delay` ms and is noted in `log`.
 */
const partner = (reach: Partial<Record<Connection['platform'], AvailableChannel[] | Error>>, delay = 100) => {
  const log: string[] = [];
  const channels: Channel[] = [];
  const refused = new Set<string>();
  const start = Date.now();
  const call = (what: string) => {
    log.push(`${what} at ${Date.now() - start}`);
    return sleep(delay);
  };
  const service = {
    connectionsGet: async () => Object.keys(reach).map((platform) => ({ id: platform, platform })),
    connectionsIdAvailableChannelsGet: async ({ id }: { id: Connection['platform'] }) => {
      await call(`read ${id}`);
      if (reach[id] instanceof Error) throw reach[id];
      return reach[id];
    },
    channelsGet: async () => [...channels],
    channelsPost: async ({ channelCreateRequest: asked }: { channelCreateRequest: ChannelCreateRequest }) => {
      await call(`create ${asked.name} through ${asked.connectionId}`);
      if (refused.delete(asked.extId)) throw new Error('Try again');
      channels.push({ ...asked, id: `channel-${asked.extId}` });
      return channels.at(-1);
    },
  } as unknown as RovantaAPI;
  return { service, log, refused };
};
const settled = async <Result,>(work: Promise<Result>) => {
  await Promise.allSettled([work, jest.runAllTimersAsync()]);
  return work;
};

test('connections are read in parallel, and channels are created one after the other, each only once', async () => {
  const { service, log, refused } = partner({ fb: [page], ig: [account] });
  refused.add('a');
  await expect(settled(setupChannels(service))).rejects.toThrow('Try again');
  expect(log.splice(0)).toEqual([
    'read fb at 0',
    'read ig at 0',
    'create Page through fb at 100',
    'create Account through ig at 200',
  ]);
  expect(await settled(setupChannels(service))).toMatchObject([
    { id: 'channel-p', profilePictureUrl: 'p.png' },
    { id: 'channel-a', profilePictureUrl: 'a.png' },
  ]);
  expect(log.filter((line) => line.startsWith('create Page'))).toEqual([]);
});

test.each([
  ['the Facebook connection keeps failing', { fb: new Error('Down'), ig: [account] }, false, 10],
  ['only Instagram is requested', { fb: [page], ig: [account] }, true, 0],
])('only the Instagram account is set up if %s', async (_, reach, instagramOnly, facebookReads) => {
  const { service, log } = partner(reach);
  expect(await settled(setupChannels(service, { instagramOnly }))).toMatchObject([{ id: 'channel-a' }]);
  expect(log.filter((line) => line.startsWith('read fb'))).toHaveLength(facebookReads);
});

test('an Instagram account can’t be set up through a Facebook connection', async () => {
  await expect(settled(setupChannels(partner({ fb: [account] }).service))).rejects.toThrow(
    'Rovanta connection for platform ig does not exist',
  );
});

test('the checklist ignores a late response to the request of an earlier client', async () => {
  mockService = partner({ fb: [page] }, 5000).service;
  const { result, rerender } = renderHook(() => useRovantaAvailableChannels(true));
  mockService = partner({ fb: [page], ig: [account] }).service;
  rerender({});
  expect(result.current).toEqual({ loading: true });
  await act(jest.runAllTimersAsync);
  expect(result.current).toEqual({ loading: false, availableChannels: [page, account] });
});

test('only missing prerequisites have a help link, and the one about direct messages is optional', () => {
  const urls = { ...kDefaultRovantaUrls, instagramConnectFacebookBusinessPageHelpUrl: 'https://help.test' };
  const items = getRovantaChannelListItems([page], urls, { rovanta: { instagram_dm_check_enabled: true } });
  expect(items.map(({ checked, helpLink }) => [checked, helpLink])).toEqual([
    [true, undefined],
    [false, urls.instagramProfessionalAccountHelpUrl],
    [false, 'https://help.test'],
    [false, urls.instagramEnableDMsHelpUrl],
  ]);
  expect([[page], [account], [page, account]].map(arePrerequisitesMet)).toEqual([false, false, true]);
});
