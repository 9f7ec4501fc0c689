import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { type ReactElement, Suspense } from 'react';
import { BehaviorSubject } from 'rxjs';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { ShowCaseNavigatorProvider } from '@/appComponents/showSheet/ShowCaseNavigatorProvider';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { nest } from '@/components/layout/nest';
import type { RootNavigation } from '@/components/navigation/routes';
import { RootNavigationContext } from '@/components/navigation/useRootNavigation';
import { ShowPermission } from '@/domain/enums/shows';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { useRTMService } from '@/flows/showcase/channels/RTMServiceProvider';
import { ShowCaseRowContext, ShowCaseRowIndexContext } from '@/flows/showcase/context/ShowCaseRowContext';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { shareLocalConnection } from '@/services/cloud/local/connection';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { joinedShows$ } from '@/services/shows/joinedShows$';
import { tokensEnd$ } from '@/services/shows/tokensEnd$';
import { WiredAgoraTokensCreator } from './WiredAgoraTokensCreator';

const mockAlert = jest.fn();
jest.mock('@/services/errors/showAlert', () => ({ showAlert: (text: string) => mockAlert(text) }));
jest.mock('@/services/errors/captureException', () => ({ captureException: () => {} }));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'camera' }));

const hub = createHub();
const window = provideCloud(openClient(hub));
shareLocalConnection(window.connection);
routeFetchToHub(hub);
const { fetch } = globalThis;
const ask = jest.spyOn(globalThis, 'fetch');
const asked = () =>
  ask.mock.calls.map(([url, init]) => {
    const { pathname, search } = new URL(String(url), 'http://localhost');
    return [pathname + search, JSON.parse(String(init?.body))];
  });

const createdAt = window.Timestamp.now();
const host = { id: 'host' };
const stream: LiveStream = {
  id: 'kiln',
  title: '',
  background: '',
  permission: ShowPermission.All,
  primary: { userId: 'host', profile: host, device: 'camera' },
  createdAt,
};
const live = CurrentShow.LiveShow.create(stream);
const upcoming = CurrentShow.UpcomingShow.create({
  id: 'next',
  title: '',
  coverImage: '',
  userId: 'host',
  user: host,
  available: true,
  permission: ShowPermission.All,
  startsAt: createdAt,
});

const push = jest.fn();
const navigation = { push } as unknown as RootNavigation;

interface EnterOptions {
  gatedShowPassword?: string;
  isNested?: boolean;
}
/** Renders the room of the first show in a row. */
const enter = async (show: CurrentShow, { isNested, ...options }: EnterOptions = {}) => {
  let currentIndex = 0;
  const { result, rerender } = renderHook(
    () => ({ video: useShowCaseContext().rtcToken$.value, channels: useRTMService() }),
    {
      wrapper: ({ children }: { children: ReactElement<object> }) =>
        nest(
          <Suspense />,
          <RootNavigationContext value={navigation} />,
          <ServiceFactoryProvider />,
          <ShowCaseRowContext
            value={{ currentIndex, initialIndex: 0, enabled$: new BehaviorSubject(true) }}
          />,
          <ShowCaseRowIndexContext value={0} />,
          <CurrentShowProvider show={show} isNested={isNested} />,
          <ShowCaseNavigatorProvider />,
          <WiredAgoraTokensCreator show={show} {...options} />,
          children,
        ),
    },
  );
  const swipeTo = (index: number) => {
    currentIndex = index;
    rerender({});
  };
  await act(() => sleep(50));
  return { result, swipeTo };
};

beforeEach(() => {
  hub.documents.set('liveStreams/kiln', { ...stream });
  hub.documents.set('upcomingShows/next', {});
  ask.mockClear();
  mockAlert.mockClear();
  push.mockClear();
});
afterEach(() => act(() => window.auth.signOut()));

const viewing = { deviceId: 'camera', publish: false };

test('a live show requests its video and message tokens once, and not again after swiping back to it', async () => {
  const { result, swipeTo } = await enter(live, { gatedShowPassword: 'open sesame' });
  await waitFor(() => expect(result.current.channels).toBeDefined());
  expect(result.current.video).toMatchObject({ uid: expect.stringContaining('camera') });
  swipeTo(1);
  expect(result.current.channels).toBeUndefined();
  swipeTo(0);
  await waitFor(() => expect(result.current.channels).toBeDefined());
  expect(asked()).toEqual([
    ['/v1/live-streams/kiln:generateTokens?gatedShowPassword=open%20sesame', viewing],
  ]);
});

test('expired tokens are renewed without missing any messages', async () => {
  const { result } = await enter(live);
  await waitFor(() => expect(result.current.channels).toBeDefined());
  const first = result.current.video;
  const hear = jest.fn();
  result.current.channels?.commentsRTM.channelMessage.subscribe(hear);
  ask.mockImplementationOnce(async (...question) => {
    await sleep(50);
    hub.channels.publish('comments-kiln', {});
    return fetch(...question);
  });
  act(() => tokensEnd$.next());
  await waitFor(() => expect(asked()).toHaveLength(2));
  await waitFor(() => expect(result.current.video).not.toBe(first));
  expect(result.current.channels).toBeDefined();
  expect(hear).toHaveBeenCalledTimes(1);
});

test('the host’s device requests permission to publish video', async () => {
  await act(() => window.auth.signInWithCustomToken(hub.accounts.customToken('host')));
  await enter(live);
  expect(asked()).toEqual([['/v1/live-streams/kiln:generateTokens', { ...viewing, publish: true }]]);
});

test('an upcoming show gets only a message token, and a replay gets none', async () => {
  const { result } = await enter(upcoming);
  await waitFor(() => expect(result.current.channels).toBeDefined());
  expect(result.current.video).toBeNull();
  expect(asked()).toEqual([['/v1/upcoming-shows/next:generateTokens', { deviceId: 'camera' }]]);
  await enter(CurrentShow.Replay.create(stream));
  expect(asked()).toHaveLength(1);
});

const gated = (gate: 'isNftGated' | 'isPatreonGated') => {
  hub.documents.set('liveStreams/kiln', { ...stream, [gate]: true });
  return CurrentShow.LiveShow.create({ ...stream, [gate]: true });
};
const params = { liveStreamId: 'kiln' };

test.each([
  ['isNftGated', false, ['_wallet', { screen: 'chooseWallet', params }], undefined],
  ['isNftGated', true, undefined, 'This show asks for an NFT.'],
  ['isPatreonGated', false, ['_patreon', { screen: 'loginPatreon', params }], undefined],
  ['isPatreonGated', true, ['_patreon', { screen: 'loginPatreon', params }], undefined],
] as const)(
  'a show with %s opens its gate or explains it in an alert, once (in a preview: %s)',
  async (gate, isNested, flow, text) => {
    const { result } = await enter(gated(gate), { isNested });
    expect(push.mock.calls).toEqual(flow ? [flow] : []);
    expect(mockAlert.mock.calls).toEqual(text ? [[`Failed to join show: ${text}`]] : []);
    expect(result.current).toEqual({ video: null, channels: undefined });
  },
);

test('a viewer who passes the gate gets video and messages without reopening the show', async () => {
  await act(() => window.auth.signInWithCustomToken(hub.accounts.customToken('ann')));
  const { result } = await enter(gated('isPatreonGated'));
  hub.documents.set('liveStreams/kiln/admissions/ann', {});
  act(() => joinedShows$.next('another show'));
  expect(asked()).toHaveLength(1);
  act(() => joinedShows$.next('kiln'));
  await waitFor(() => expect(result.current.channels).toBeDefined());
  expect(result.current.video).not.toBeNull();
  expect(asked()).toHaveLength(2);
  const seeDraw = jest.fn();
  result.current.channels?.randomSelectorModalStateRTM.channelMessage.subscribe(seeDraw);
  await act(() => sleep(50));
  hub.channels.publish('liveShow-kiln-randomSelectorModalStateRTM', {});
  await act(() => sleep(50));
  expect(seeDraw).toHaveBeenCalledTimes(1);
});

test('a show opened while offline gets its video and messages after the reconnect', async () => {
  await enter(upcoming);
  act(() => window.transport.cut());
  ask.mockRejectedValueOnce(new TypeError('Failed to fetch'));
  const { result } = await enter(live);
  expect(mockAlert).toHaveBeenCalledTimes(1);
  act(() => window.transport.mend());
  await waitFor(() => expect(result.current.channels).toBeDefined());
  expect(result.current.video).not.toBeNull();
  expect(mockAlert).toHaveBeenCalledTimes(1);
});

describe('after a failure of the server', () => {
  beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
  afterEach(() => jest.useRealTimers());
  const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  const failWith = (...statuses: number[]) => {
    for (const status of statuses)
      ask.mockResolvedValueOnce(Response.json({ message: `Sorry (${status})` }, { status }));
  };
  const enterWhileFailing = (...statuses: number[]) => {
    failWith(...statuses);
    return enter(live);
  };

  test('a show gets its video and messages later, with a single alert', async () => {
    const { result } = await enterWhileFailing(500, 429, 502);
    for (const wait of [10, 20, 40]) await pass(wait);
    await waitFor(() => expect(result.current.channels).toBeDefined());
    expect(result.current.video).not.toBeNull();
    expect(mockAlert.mock.calls).toEqual([['Failed to join show: Sorry (500)']]);
  });

  test('a show whose tokens have arrived since isn’t joined again', async () => {
    const { result } = await enterWhileFailing(500);
    act(() => joinedShows$.next('kiln'));
    await waitFor(() => expect(result.current.channels).toBeDefined());
    await pass(100);
    expect(asked()).toHaveLength(2);
  });

  test('a show that was swiped away meanwhile is joined only when it is back', async () => {
    const { result, swipeTo } = await enterWhileFailing(500);
    swipeTo(1);
    await pass(100);
    expect(asked()).toHaveLength(1);
    swipeTo(0);
    await waitFor(() => expect(result.current.channels).toBeDefined());
  });

  test('a show is joined later even if an earlier request fails last', async () => {
    let failFirst = () => {};
    ask.mockReturnValueOnce(new Promise((_, reject) => (failFirst = () => reject(new TypeError('Lost')))));
    const { result } = await enterWhileFailing(500);
    act(() => joinedShows$.next('kiln'));
    await pass(1);
    failFirst();
    for (const wait of [1, 20]) await pass(wait);
    await waitFor(() => expect(result.current.channels).toBeDefined());
  });

  test('a show goes on while its tokens can’t be renewed', async () => {
    const { result } = await enterWhileFailing(500, 500);
    for (const wait of [10, 20]) await pass(wait);
    await waitFor(() => expect(result.current.channels).toBeDefined());
    const { video, channels } = result.current;
    const hear = jest.fn();
    channels?.commentsRTM.channelMessage.subscribe(hear);
    failWith(503);
    act(() => tokensEnd$.next());
    await pass(1);
    hub.channels.publish('comments-kiln', {});
    await waitFor(() => expect(hear).toHaveBeenCalledTimes(1));
    expect(result.current).toEqual({ video, channels });
    await pass(10);
    await waitFor(() => expect(result.current.channels).not.toBe(channels));
    expect(result.current.video).not.toBe(video);
    expect(mockAlert.mock.calls.flat()).toEqual(
      [500, 503].map((status) => `Failed to join show: Sorry (${status})`),
    );
  });
});

test('a viewer who is refused without a gate sees the reason in one alert', async () => {
  hub.documents.delete('liveStreams/kiln');
  await enter(live);
  expect(mockAlert.mock.calls).toEqual([['Failed to join show: This show does not exist.']]);
});
