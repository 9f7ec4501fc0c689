import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { answerFetch } from '@backend/rest/answerFetch';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { type ReactElement, Suspense } from 'react';
import { BehaviorSubject } from 'rxjs';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { nest } from '@/components/layout/nest';
import { ShowPermission } from '@/domain/enums/shows';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { useRTMService } from '@/flows/showcase/channels/RTMServiceProvider';
import { ShowCaseNavigatorProvider } from '@/flows/showcase/context/ShowCaseNavigatorProvider';
import { ShowCaseRowContext, ShowCaseRowIndexContext } from '@/flows/showcase/context/ShowCaseRowContext';
import { useShowCaseContext } from '@/flows/showcase/context/useShowCaseContext';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { shareLocalConnection } from '@/services/cloud/local/connection';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { WiredAgoraTokensCreator } from './WiredAgoraTokensCreator';

const mockAlert = jest.fn();
jest.mock('@/services/errors/showAlert', () => ({ showAlert: (text: string) => mockAlert(text) }));
jest.mock('@/services/errors/captureException', () => ({ captureException: () => {} }));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'camera' }));

const hub = createHub();
const window = provideCloud(openClient(hub));
shareLocalConnection(window.connection);
answerFetch(hub);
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

/** The room of a show that stands first in its row. */
const enter = async (show: CurrentShow, options: { gatedShowPassword?: string } = {}) => {
  let currentIndex = 0;
  const { result, rerender } = renderHook(
    () => ({ video: useShowCaseContext().rtcToken$.value, channels: useRTMService() }),
    {
      wrapper: ({ children }: { children: ReactElement<object> }) =>
        nest(
          <Suspense />,
          <ServiceFactoryProvider />,
          <ShowCaseRowContext
            value={{ currentIndex, initialIndex: 0, enabled$: new BehaviorSubject(true) }}
          />,
          <ShowCaseRowIndexContext value={0} />,
          <CurrentShowProvider show={show} />,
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
});
afterEach(() => act(() => window.auth.signOut()));

const viewing = { deviceId: 'camera', publish: false };

test('a live show asks once for its video and its messages, and not again when it comes back into view', async () => {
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

test('the host’s own device asks to broadcast', async () => {
  await act(() => window.auth.signInWithCustomToken(hub.accounts.customToken('host')));
  await enter(live);
  expect(asked()).toEqual([['/v1/live-streams/kiln:generateTokens', { ...viewing, publish: true }]]);
});

test('a show that is to come has messages alone, and a replay has nothing', async () => {
  const { result } = await enter(upcoming);
  await waitFor(() => expect(result.current.channels).toBeDefined());
  expect(result.current.video).toBeNull();
  expect(asked()).toEqual([['/v1/upcoming-shows/next:generateTokens', { deviceId: 'camera' }]]);
  await enter(CurrentShow.Replay.create(stream));
  expect(asked()).toHaveLength(1);
});

test('whoever is not let in reads once why', async () => {
  hub.documents.set('liveStreams/kiln', { ...stream, isPatreonGated: true });
  const { result } = await enter(live);
  expect(mockAlert.mock.calls).toEqual([['Failed to join show: This show is for members.']]);
  expect(result.current).toEqual({ video: null, channels: undefined });
});
