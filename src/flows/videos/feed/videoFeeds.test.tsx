import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { type PropsWithChildren, Suspense } from 'react';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { createPromptSchedule } from './CategoriesPresenter';
import { useVideoFeeds } from './useVideoFeeds';
import VideoFeedsPageContent from './VideoFeedsPageContent';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
jest.mock('@/appComponents/onboarding/presenter/useOnboardingPresenter', () => ({
  useOnboardingPresenter: () => ({}),
}));
jest.mock('@/components/playback/Video', () => ({ Video: () => null }));

const hub = createHub();
const { documents, accounts } = hub;
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);

const publish = (id: string, sellerId: string, day: number) =>
  documents.set(`clips/${id}`, {
    sellerId,
    fileType: 'clips',
    cdnUrl: 'https://cdn.test',
    createdAt: `2031-05-${day}`,
    metaData: { status: 'processed', isPrivate: false, videoURL: '/film.webm' },
  });

beforeAll(() => {
  documents.set('config/public_config', { moderation: { user_blocking: true } });
  for (let day = 10; day < 24; day++) publish(`clip-${day}`, day % 2 ? 'ines' : 'theo', day);
});

const Stack = createStackNavigator();
const Around = ({ children }: PropsWithChildren) => (
  <ServiceFactoryProvider>
    <Suspense>{children}</Suspense>
  </ServiceFactoryProvider>
);
const openFeed = async () => {
  const { result, unmount } = renderHook(useVideoFeeds, { wrapper: Around });
  await waitFor(() => expect(result.current?.pagination.data.length).toBeGreaterThan(0));
  const ids = () => result.current.pagination.data.map(({ id }) => id);
  const turnTo = (index: number) => act(async () => result.current.currentIndex$.next(index));
  return { feed: result, unmount, ids, turnTo };
};
const sessions = () => documents.list('homeFeedSessions').length;

test('a visitor continues after the viewed videos in the same session when the feed is reopened', async () => {
  const first = await openFeed();
  expect(first.ids()).toHaveLength(10);
  expect(first.ids()[0]).toBe('clip-23');
  await act(() => first.feed.current.pagination.loadMore());
  expect(first.ids()).toHaveLength(14);
  expect(new Set(first.feed.current.pagination.data.map(({ key }) => key)).size).toBe(14);

  await first.turnTo(1);
  await first.turnTo(0);
  expect(first.feed.current.videoViewCount).toBe(3);
  await waitFor(() => expect(documents.list('homeFeedVisits')[0]?.data.feedIds).toHaveLength(2));
  first.unmount();

  const second = await openFeed();
  expect(second.ids()[0]).toBe('clip-21');
  expect(sessions()).toBe(1);
  second.unmount();
});

const reconnect = async () => {
  await act(async () => window.transport.cut());
  await act(async () => window.transport.mend());
};
test.each<[string, () => unknown]>([
  ['after a press on "Retry"', () => fireEvent.press(screen.getByText('Retry'))],
  ['once the connection is back', reconnect],
])(
  'a failed feed loads again %s, and only an empty response says that there are no videos',
  async (_when, loadAgain) => {
    jest.spyOn(console, 'error').mockImplementationOnce(() => {});
    jest
      .spyOn(globalThis, 'fetch')
      .mockRejectedValueOnce(new Error('offline'))
      .mockResolvedValueOnce(Response.json({ sessionId: 'empty', feeds: [] }));
    render(
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="feed" component={VideoFeedsPageContent} />
        </Stack.Navigator>
      </NavigationContainer>,
      { wrapper: Around },
    );
    await screen.findByText('Retry');
    expect(screen.queryByText(/no available video/)).toBeNull();
    await loadAgain();
    await screen.findByText(/no available video/);
    expect(screen.queryByText('Retry')).toBeNull();
  },
);

test('a refresh returns to the top, and a blocked seller’s videos leave the feed', async () => {
  accounts.put({ uid: 'ada' });
  documents.set('profiles/ada', { firstName: 'Ada' });
  await window.auth.signInWithCustomToken(accounts.customToken('ada'));
  const { feed, ids, turnTo, unmount } = await openFeed();
  const before = sessions();
  const requested: number[] = [];
  feed.current.indexUpdated$.subscribe((index) => requested.push(index));
  await turnTo(2);
  const { videoViewCount } = feed.current;
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  jest.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new Error('offline'));
  await act(() => feed.current.pagination.refresh());
  expect(feed.current.currentIndex$.value).toBe(2);

  await act(() => feed.current.pagination.refresh());
  // Scrolling back to the top would count the videos on the way as viewed.
  expect(requested).toEqual([]);
  expect(feed.current.videoViewCount).toBe(videoViewCount + 1);
  expect(feed.current.currentIndex$.value).toBe(0);
  expect(sessions()).toBe(before + 1);

  await act(async () => documents.set('profiles/ada/blocked/ines', { profile: { id: 'ines' } }));
  await waitFor(() => expect(feed.current.feedsKey).toBe(2));
  expect(ids()).toHaveLength(7);
  unmount();
});

test('users are asked for their interests less and less often', () => {
  jest.spyOn(Math, 'random').mockReturnValue(0.14);
  const { isDue, asked } = createPromptSchedule();
  const dueWithin = (from: number, to: number) =>
    Array.from({ length: to - from }, (_, i) => from + i).filter(isDue);
  expect(dueWithin(0, 6)).toEqual([4]);
  asked(4);
  expect(dueWithin(4, 14)).toEqual([12]);
  jest.restoreAllMocks();
});
