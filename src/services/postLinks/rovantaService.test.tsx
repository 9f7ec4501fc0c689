import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { showAlert } from '@/services/errors/showAlert';
import { ObservableResourceHolderProvider } from '@/services/observables/ObservableResourceHolderProvider';
import { ServiceFactoryContext } from '@/services/registry/ServiceFactoryProvider';
import { createRovantaClient } from './createRovantaClient';
import { useConnectedRovantaChannels } from './useConnectedRovantaChannels';
import { useRovantaService } from './useRovantaService';

jest.mock('@/services/errors/showAlert');
jest.mock('@/services/session/useCurrentUserId', () => ({ useCurrentUserId: () => `seller-${mockSeller}` }));
jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] });

const HOUR = 3_600_000;
const getToken = jest.fn<Promise<{ token: string }>, []>();
const ask = jest.fn<Promise<Response>, [string, { headers: Record<string, string> }]>();
globalThis.fetch = ask as never;
const services = { storeService: { storeApiControllerGetQuorviaShopKesLinkToken: getToken } } as never;

// A seller's token stays cached for a while after its last use, so each test has another seller.
let mockSeller = 0;
const wrapper = ({ children }: { children: ReactNode }) => (
  <ObservableResourceHolderProvider namespace="">
    <ServiceFactoryContext value={services}>{children}</ServiceFactoryContext>
  </ObservableResourceHolderProvider>
);
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

beforeEach(() => {
  mockSeller++;
  jest.clearAllMocks();
  jest.clearAllTimers();
  let issued = 0;
  getToken.mockImplementation(async () => ({ token: `token-${++issued}` }));
  ask.mockImplementation(async () => Response.json([]));
});

test('requests share a token that is renewed hourly, and each fetches its own while there is none', async () => {
  const { result } = renderHook(useRovantaService, { wrapper });
  const sentToken = async () => {
    await result.current.postLinksGet();
    return ask.mock.lastCall?.[1].headers.Authorization;
  };
  expect(await sentToken()).toBe('Bearer token-1');
  await pass(0);
  expect([await sentToken(), await sentToken()]).toEqual(['Bearer token-2', 'Bearer token-2']);

  getToken.mockRejectedValueOnce(new Error('Offline'));
  await pass(HOUR);
  expect([await sentToken(), await sentToken()]).toEqual(['Bearer token-3', 'Bearer token-4']);
  await pass(HOUR);
  expect([await sentToken(), await sentToken()]).toEqual(['Bearer token-5', 'Bearer token-5']);
});

test.each([
  ['{"message":"No such rule"}', 'No such rule'],
  ['{}', 'Oops! The service is temporarily unavailable. Please try again later. '],
  ['<h1>Bad Gateway</h1>', '<h1>Bad Gateway</h1>'],
])('the error response %s rejects with the message "%s"', async (body, message) => {
  ask.mockResolvedValue(new Response(body, { status: 500 }));
  await expect(createRovantaClient('t').postLinksGet()).rejects.toEqual(new Error(message));
});

test('posts are requested with one cursor for each direction, and not without a channel ID', async () => {
  const client = createRovantaClient('t');
  await client.getChannelAvailablePosts({ id: 'a b', next: 'n', after: 'a', before: 'b' });
  await expect(client.getChannelAvailablePosts({} as never)).rejects.toThrow(
    'Required parameter requestParameters.id was null or undefined when calling channelsIdAvailablePostsGet.',
  );
  expect(ask.mock.calls.map(([url]) => url)).toEqual([
    '/post-links/channels/a%20b/available-posts?next=n&before=b',
  ]);
});

describe('the connected accounts', () => {
  test('are those of the second request, even if the first response arrives later', async () => {
    const account = { id: 'new', type: 'ig_account' };
    let answerFirst = (_: Response) => {};
    ask.mockReturnValueOnce(new Promise((resolve) => (answerFirst = resolve)));
    ask.mockResolvedValueOnce(Response.json([{ id: 'page', type: 'fb_page' }, account]));
    const { result } = renderHook(useConnectedRovantaChannels, { wrapper });
    await pass(0);
    answerFirst(Response.json([{ id: 'old', type: 'ig_account' }]));
    await pass(10);
    expect(result.current).toEqual({ loading: false, channels: [account] });
  });

  test('stay empty, and one alert is shown, if the connection has expired', async () => {
    const message = '(#200) Cannot call API for app 1 on behalf of user 2';
    ask.mockImplementation(async () => Response.json({ message }, { status: 400 }));
    const { result } = renderHook(useConnectedRovantaChannels, { wrapper });
    await pass(0);
    await pass(10);
    expect(result.current).toEqual({ loading: false });
    expect(jest.mocked(showAlert).mock.calls).toEqual([['Oops!', expect.stringContaining('seem expired')]]);
  });
});
