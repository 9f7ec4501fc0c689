import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { type ReactElement, Suspense } from 'react';
import { Alert } from 'react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { generateContextVariables } from '@/appComponents/showSheet/generateContextVariables';
import { ShowCaseNavigatorContext } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { ShowCaseNavigatorProvider } from '@/appComponents/showSheet/ShowCaseNavigatorProvider';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { nest } from '@/components/layout/nest';
import { ShowPermission } from '@/domain/enums/shows';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { ShowComment } from '@/domain/show/ShowComment';
import { useRTMService } from '@/flows/showcase/channels/RTMServiceProvider';
import { WiredAgoraTokensCreator } from '@/flows/showcase/tokens/WiredAgoraTokensCreator';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { shareLocalConnection } from '@/services/cloud/local/connection';
import { CancelError } from '@/services/errors/CancelError';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { usePinnedUpvote } from './usePinnedUpvote';
import { useStoredUpvotes } from './useStoredUpvotes';
import { useUpvoteComment } from './useUpvoteComment';

const mockPresentLogin = jest.fn();
jest.mock('@/appComponents/login/usePresentLogin', () => ({ usePresentLogin: () => mockPresentLogin }));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

const hub = createHub();
const { documents } = hub;
const window = provideCloud(openClient(hub));
shareLocalConnection(window.connection);
routeFetchToHub(hub);
const signIn = (uid: string) => window.auth.signInWithCustomToken(hub.accounts.customToken(uid));

const comment = (userId: string, visibility: ShowComment['visibility'] = 'all'): ShowComment => ({
  type: 'comment',
  content: 'Soup?',
  userId,
  visibility,
  upvoteCount: 4,
  createdAt: window.Timestamp.now(),
});

test('an upvote before a show adds one to the known count, and a refused one shows the reason', async () => {
  const upcomingShow = {
    id: 'next',
    title: 'Next',
    coverImage: '',
    userId: 'host',
    user: { id: 'host' },
    available: true,
    permission: ShowPermission.All,
    startsAt: window.Timestamp.now(),
  };
  const comments = { bobs: comment('bob'), anns: comment('ann'), hidden: comment('bob', 'deletedBySeller') };
  documents.set('upcomingShows/next', upcomingShow);
  documents.set('profiles/ann', { firstName: 'Ann' });
  for (const [id, data] of Object.entries(comments))
    documents.set(`upcomingShows/next/comments/${id}`, { ...data });

  const { result } = renderHook(
    () => ({
      pinned: usePinnedUpvote(),
      upvote: useUpvoteComment(),
      room: useShowCaseContext(),
      chatUpvoteRTM: useRTMService()?.chatUpvoteRTM,
    }),
    {
      wrapper: ({ children }: { children: ReactElement<object> }) =>
        nest(
          <NavigationContainer>{null}</NavigationContainer>,
          <Suspense />,
          <ServiceFactoryProvider />,
          <CurrentShowProvider show={CurrentShow.UpcomingShow.create(upcomingShow)} />,
          <ShowCaseNavigatorProvider />,
          <WiredAgoraTokensCreator show={CurrentShow.UpcomingShow.create(upcomingShow)} />,
          children,
        ),
    },
  );
  await waitFor(() => expect(result.current?.chatUpvoteRTM).toBeDefined());
  const { room } = result.current;
  room.commentsCache.current = Object.entries(comments).map(([id, data]) => ({ id, data: () => data }));
  const upvote = async (commentId: keyof typeof comments) => {
    const { chatUpvoteRTM } = result.current;
    if (!chatUpvoteRTM) throw new Error('The channel is gone');
    alert.mockClear();
    const { userId } = comments[commentId];
    await act(async () => {
      await result.current.upvote({
        type: 'upcomingShow',
        streamId: 'next',
        commentId,
        userId,
        chatUpvoteRTM,
      });
      await sleep(20);
    });
    return alert.mock.calls[0]?.[0];
  };

  mockPresentLogin.mockRejectedValueOnce(new CancelError('dismissed'));
  expect(await upvote('bobs')).toBeUndefined();
  expect(room.commentsUpvoteCount$.value).toEqual({});

  mockPresentLogin.mockImplementationOnce(() => signIn('ann'));
  expect(await upvote('bobs')).toBeUndefined();
  expect(room.commentsUpvoteCount$.value).toEqual({ bobs: 5 });
  expect(result.current.pinned).toMatchObject({ comment: { id: 'bobs', content: 'Soup?' }, totalUpvotes: 5 });

  expect(await upvote('bobs')).toBe('You have already upvoted this comment');
  expect(await upvote('anns')).toBe("You can't upvote your own comment");
  expect(await upvote('hidden')).toBe('This comment does not exist any more.');
  documents.update('upcomingShows/next/comments/hidden', { visibility: 'all' });
  expect(await upvote('hidden')).toBeUndefined();
  expect(room.commentsUpvoteCount$.value).toEqual({ bobs: 5, hidden: 5 });
});

test('upvotes missed while offline are counted after the reconnect, and the count never goes down', async () => {
  const path = 'liveStreams/kiln/comments/soup';
  documents.set(path, { ...comment('bob') });
  const room = generateContextVariables();
  renderHook(() => useStoredUpvotes({ type: 'liveShow', streamId: 'kiln' }, () => {}), {
    wrapper: ({ children }: { children: ReactElement<object> }) =>
      nest(<ServiceFactoryProvider />, <ShowCaseNavigatorContext value={room} />, children),
  });
  const counts = () => room.commentsUpvoteCount$.value;
  await waitFor(() => expect(counts()).toEqual({ soup: 4 }));
  const afterBreak = (upvoteCount: number) =>
    act(async () => {
      window.transport.cut();
      documents.update(path, { upvoteCount });
      window.transport.mend();
      await sleep(50);
    });
  await afterBreak(9);
  expect(counts()).toEqual({ soup: 9 });
  await afterBreak(8);
  expect(counts()).toEqual({ soup: 9 });
});
