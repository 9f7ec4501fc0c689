import { addShowComment } from '@backend/handlers/shows/addShowComment';
import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { loseResponse } from '@backend/rest/loseResponse';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { type ReactElement, Suspense } from 'react';
import { BehaviorSubject } from 'rxjs';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { ShowCaseNavigatorProvider } from '@/appComponents/showSheet/ShowCaseNavigatorProvider';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { nest } from '@/components/layout/nest';
import { ShowPermission } from '@/domain/enums/shows';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { useRTMService } from '@/flows/showcase/channels/RTMServiceProvider';
import { usePostComment } from '@/flows/showcase/commentInput/usePostComment';
import { ShowCaseRowContext, ShowCaseRowIndexContext } from '@/flows/showcase/context/ShowCaseRowContext';
import { WiredAgoraTokensCreator } from '@/flows/showcase/tokens/WiredAgoraTokensCreator';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { shareLocalConnection } from '@/services/cloud/local/connection';
import { CancelError } from '@/services/errors/CancelError';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { tokensEnd$ } from '@/services/shows/tokensEnd$';
import { useFilterBlock } from './useFilterBlock';
import { useRTMComments } from './useRTMComments';

const mockPresentLogin = jest.fn();
jest.mock('@/appComponents/login/usePresentLogin', () => ({ usePresentLogin: () => mockPresentLogin }));
const mockPresent = jest.fn(async (_uid: string) => false);
jest.mock('@/appComponents/onboarding/presenter/useOnboardingPresenter', () => ({
  useOnboardingPresenter: () => ({ present: mockPresent }),
}));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
let mockIsAtDesk = false;
jest.mock('@/components/layout/isDesktopBrowser', () => ({ isDesktopBrowser: () => mockIsAtDesk }));

const hub = createHub();
const { documents } = hub;
const window = provideCloud(openClient(hub));
shareLocalConnection(window.connection);
routeFetchToHub(hub);
const signIn = (uid: string) => window.auth.signInWithCustomToken(hub.accounts.customToken(uid));
/** Runs `work`, and waits until the screen has updated. */
const after = (work: () => unknown) =>
  act(async () => {
    await work();
    await sleep(20);
  });

const seller = { id: 'host', firstName: 'Hana' };
const createdAt = window.Timestamp.now();
const live = CurrentShow.LiveShow.create({
  id: 'kiln',
  title: 'Kiln opening',
  background: '',
  permission: ShowPermission.All,
  primary: { userId: 'host', profile: seller },
  createdAt,
});
const upcoming = CurrentShow.UpcomingShow.create({
  id: 'next',
  title: 'Next',
  coverImage: '',
  userId: 'host',
  user: seller,
  available: true,
  permission: ShowPermission.All,
  startsAt: createdAt,
});

/** Renders the room of the first show in a row. */
const enter = async (show: CurrentShow, currentIndexAtFirst = 0) => {
  let currentIndex = currentIndexAtFirst;
  const { result, rerender } = renderHook(
    () => {
      const comments = useFilterBlock(useRTMComments().data);
      return { comments, room: useShowCaseContext(), post: usePostComment(), channels: useRTMService() };
    },
    {
      wrapper: ({ children }: { children: ReactElement<object> }) =>
        nest(
          <NavigationContainer>{null}</NavigationContainer>,
          <Suspense />,
          <ServiceFactoryProvider />,
          <ShowCaseRowContext
            value={{ currentIndex, initialIndex: 0, enabled$: new BehaviorSubject(true) }}
          />,
          <ShowCaseRowIndexContext value={0} />,
          <CurrentShowProvider show={show} />,
          <ShowCaseNavigatorProvider />,
          <WiredAgoraTokensCreator show={show} />,
          children,
        ),
    },
  );
  await waitFor(() => expect(!!result.current?.channels).toBe(currentIndex === 0));
  const texts = () => result.current.comments.map((comment) => comment.data().content);
  const write = (text: string) =>
    after(() => {
      result.current.room.commentText$.next(text);
      return result.current.post().catch((failure) => expect(failure).toBeInstanceOf(CancelError));
    });
  const swipeTo = (index: number) =>
    after(() => {
      currentIndex = index;
      rerender({});
    });
  return { result, texts, write, swipeTo };
};
const others = (...texts: string[]) =>
  after(() => {
    for (const content of texts)
      addShowComment(hub, 'liveStreams/kiln', { type: 'comment', userId: 'bob', content }, content);
  });

beforeEach(async () => {
  documents.set('liveStreams/kiln', { ...live.liveStream });
  documents.set('upcomingShows/next', { ...upcoming.upcomingShow });
  documents.set('profiles/ann', { firstName: 'Ann' });
  documents.set('profiles/bob', { firstName: 'Bob', lastName: 'Ray' });
  for (const { id } of documents.list('liveStreams/kiln/comments'))
    documents.delete(`liveStreams/kiln/comments/${id}`);
  await after(() => signIn('ann'));
});

test('the user’s own comment appears immediately and only once, with its mentions', async () => {
  const { result, texts, write } = await enter(live);
  const bob = { userId: 'bob', username: 'bob', firstName: 'Bob' };
  result.current.room.commentMentions$.next([
    { mention: bob, text: '@bob' },
    { mention: { userId: 'host' }, text: '@edited out' },
  ]);
  await write('🎉 @bob hello');
  expect(texts()).toEqual(['🎉 @bob hello']);
  expect(result.current.room.commentText$.value).toBe('');
  expect(result.current.room.commentMentions$.value).toEqual([]);
  const [stored] = documents.list('liveStreams/kiln/comments');
  expect(stored).toMatchObject({
    id: result.current.comments[0]?.id,
    data: {
      userId: 'ann',
      mentions: [{ userId: 'bob', offset: 3, length: 4, profile: { firstName: 'Bob' } }],
    },
  });
  await others('hi Ann');
  await waitFor(() => expect(texts()).toEqual(['hi Ann', '🎉 @bob hello']), { timeout: 3000 });
});

test('only the newest five comments of a second are shown, and those that the seller deletes disappear', async () => {
  const { texts } = await enter(live);
  await others('1', '2', '3', '4', '5', '6', '7', '8');
  await waitFor(() => expect(texts()).toEqual(['8', '7', '6', '5', '4']), { timeout: 3000 });
  await after(() => documents.update('liveStreams/kiln/comments/7', { visibility: 'deletedBySeller' }));
  await waitFor(() => expect(texts()).toEqual(['8', '6', '5', '4']));
});

test('comments missed while the connection was lost appear in order afterwards', async () => {
  const { texts } = await enter(live);
  await others('before');
  await waitFor(() => expect(texts()).toEqual(['before']), { timeout: 3000 });
  window.transport.cut();
  await others('meanwhile');
  window.transport.mend();
  await waitFor(() => expect(texts()).toEqual(['meanwhile', 'before']));
  await others('after');
  await waitFor(() => expect(texts()).toEqual(['after', 'meanwhile', 'before']), { timeout: 3000 });
});

test('a comment that arrives just before the channels are replaced, because their tokens end, is shown', async () => {
  const { result, texts } = await enter(live);
  const { channels } = result.current;
  await others('just now');
  await after(() => tokensEnd$.next());
  expect(result.current.channels).not.toBe(channels);
  await waitFor(() => expect(texts()).toEqual(['just now']), { timeout: 3000 });
});

test('comments written while another show of the row is in view appear after swiping to this one', async () => {
  const { now } = Date;
  let passed = 0;
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + passed);
  const { texts, swipeTo } = await enter(live, 1);
  await after(() => sleep(100));
  await others('before');
  passed += 10_000;
  await swipeTo(0);
  await waitFor(() => expect(texts()).toEqual(['before']));
  await swipeTo(1);
  await others('meanwhile');
  passed += 10_000;
  await swipeTo(0);
  await waitFor(() => expect(texts()).toEqual(['meanwhile', 'before']));
  clock.mockRestore();
});

test('a user with an incomplete profile is asked to complete it before the comment is sent', async () => {
  const { result, texts, write } = await enter(live);
  let finish = () => {};
  mockPresent.mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        finish = () => resolve(true);
      }),
  );
  await after(() => {
    result.current.room.commentText$.next('hello');
    void result.current.post();
  });
  expect([mockPresent.mock.lastCall, texts()]).toEqual([['ann'], []]);
  await after(() => finish());
  expect(texts()).toEqual(['hello']);

  mockPresent.mockClear();
  await after(() => {
    documents.set('profiles/ann', { firstName: 'Ann', lastName: 'Lee', avatar: 'ann.png' });
    documents.set('privateProfiles/ann', { email: 'ann@example.com' });
  });
  await write('again');
  expect([mockPresent.mock.calls, texts()]).toEqual([[], ['again', 'hello']]);
});

test('on a slow connection, a double press sends one comment, and the next comment stays in the field', async () => {
  documents.set('profiles/ann', { firstName: 'Ann', lastName: 'Lee', avatar: 'ann.png' });
  documents.set('privateProfiles/ann', { email: 'ann@example.com' });
  const { result, texts } = await enter(live);
  const { commentText$ } = result.current.room;
  const press = () => void result.current.post();
  await after(() => window.transport.cut());
  commentText$.next('It is!');
  // A busy phone reports two presses at once.
  await after(() => [press(), press()]);
  await after(press);
  commentText$.next('All of them are');
  await after(() => window.transport.mend());
  await after(() => sleep(300));
  expect([texts(), commentText$.value]).toEqual([['It is!'], 'All of them are']);
});

test.each([
  ['on a desktop, the first letter of the next comment is kept', true, 'l', 'l'],
  ['on a phone, the last word is removed if the keyboard repeats it', false, 'cool', ''],
])('after sending a comment %s', async (_story, isAtDesk, written, left) => {
  documents.set('profiles/ann', { firstName: 'Ann', lastName: 'Lee', avatar: 'ann.png' });
  documents.set('privateProfiles/ann', { email: 'ann@example.com' });
  mockIsAtDesk = isAtDesk;
  const { result, write } = await enter(live);
  const { commentText$ } = result.current.room;
  await write('so cool');
  expect(commentText$.value).toBe('');
  commentText$.next(written);
  await after(() => sleep(350));
  expect(commentText$.value).toBe(left);
});

test('users can also exchange comments before a show has started', async () => {
  const { texts, write } = await enter(upcoming);
  await write('see you');
  expect(texts()).toEqual(['see you']);
  await after(() =>
    addShowComment(hub, 'upcomingShows/next', { type: 'comment', userId: 'bob', content: 'me too' }),
  );
  await waitFor(() => expect(texts()).toEqual(['me too', 'see you']), { timeout: 5000 });
});

test('a visitor must sign in to comment, and keeps the text after closing the login', async () => {
  const { result, texts, write } = await enter(live);
  await after(() => window.auth.signOut());
  mockPresentLogin.mockRejectedValueOnce(new CancelError('dismissed'));
  await write('hello?');
  expect(result.current.room.commentText$.value).toBe('hello?');

  mockPresentLogin.mockImplementationOnce(() => signIn('bob'));
  await write('hello!');
  expect(documents.list('liveStreams/kiln/comments')).toMatchObject([
    { data: { userId: 'bob', content: 'hello!' } },
  ]);
  expect(texts()).toEqual(['hello!']);
});

test('a comment that the server refuses returns to the field, and the caller gets the error', async () => {
  const { result, texts } = await enter(live);
  const { commentText$, commentMentions$ } = result.current.room;
  const mentions = [{ mention: { userId: 'bob' }, text: '@bob' }];
  commentText$.next('@bob hello');
  commentMentions$.next(mentions);
  documents.update('liveStreams/kiln', { isPatreonGated: true });
  await after(() => expect(result.current.post()).rejects.toThrow('This show is for members.'));
  await after(() => sleep(300));
  expect([texts(), commentText$.value, commentMentions$.value]).toEqual([[], '@bob hello', mentions]);
});

test('retrying a comment after a lost response does not post it twice', async () => {
  const { result, texts } = await enter(live);
  const { commentText$ } = result.current.room;
  commentText$.next('hello');
  loseResponse('/comments/');
  await after(() => expect(result.current.post()).rejects.toThrow('The server cannot be reached'));
  expect(commentText$.value).toBe('hello');
  await after(() => result.current.post());
  await after(() => sleep(300));
  expect([texts(), documents.list('liveStreams/kiln/comments').length]).toEqual([['hello'], 1]);
});
