import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { type ReactElement, Suspense } from 'react';
import { Alert } from 'react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { ShowCaseNavigatorProvider } from '@/appComponents/showSheet/ShowCaseNavigatorProvider';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { nest } from '@/components/layout/nest';
import { ShowPermission } from '@/domain/enums/shows';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { useMuteUserAction } from './moderation/useMuteUserAction';
import { useCommentActions } from './useCommentActions';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

const hub = createHub();
const { documents } = hub;
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);
const signIn = (uid: string) =>
  act(async () => {
    await window.auth.signInWithCustomToken(hub.accounts.customToken(uid));
  });

const liveStream = {
  id: 'kiln',
  title: 'Kiln opening',
  background: '',
  permission: ShowPermission.All,
  primary: { userId: 'host', profile: { id: 'host', firstName: 'Hana' } },
  createdAt: window.Timestamp.now(),
};
const show = CurrentShow.LiveShow.create(liveStream);
const bob = { id: 'bob', firstName: 'Bob', lastName: 'Ray' };

const open = async () => {
  const { result } = renderHook(
    () => ({
      room: useShowCaseContext(),
      mute: useMuteUserAction({ show, targetUserId: 'bob' }),
      actions: useCommentActions({
        show,
        targetUser: bob,
        comment: 'Cheap coins',
        commentId: 'coins',
        commentType: 'comment',
        hostSellerId: 'host',
      }),
    }),
    {
      wrapper: ({ children }: { children: ReactElement<object> }) =>
        nest(
          <NavigationContainer>{null}</NavigationContainer>,
          <Suspense />,
          <ServiceFactoryProvider />,
          <CurrentShowProvider show={show} />,
          <ShowCaseNavigatorProvider />,
          children,
        ),
    },
  );
  await waitFor(() => expect(result.current).toBeTruthy());
  const present = jest.fn();
  result.current.room.actions.current = {
    navigator: null,
    present,
    finish: () => {},
    bottomSheetRef: () => null,
  };
  return { ...result.current, present };
};
const after = <Result,>(work: () => Result | Promise<Result>) =>
  act(async () => {
    const result = await work();
    await sleep(20);
    return result;
  });

beforeEach(async () => {
  documents.set('liveStreams/kiln', { ...liveStream });
  for (const uid of ['ann', 'bob', 'host']) documents.set(`profiles/${uid}`, { firstName: uid });
  documents.delete('privateProfiles/bob');
  alert.mockClear();
});

test('a user who is mentioned twice appears twice in the text, but only once among the mentions', async () => {
  const { room, actions } = await open();
  await after(actions.mentionUser);
  await after(actions.mentionUser);
  expect(room.commentText$.value).toBe('@Bob R. @Bob R. ');
  expect(room.commentMentions$.value).toMatchObject([{ text: '@Bob R.', mention: { userId: 'bob' } }]);
});

test('a gift can be sent only to a receiver who has an address', async () => {
  await signIn('ann');
  const { actions, present } = await open();
  await after(actions.sendGift);
  documents.set('privateProfiles/bob', { defaultAddress: { city: 'Rye' } });
  await after(actions.sendGift);
  expect(present.mock.calls).toMatchObject([
    ['_receiverShippingAddressRequired', { receiver: { id: 'bob' } }],
    ['_listingsSendGift', { giftReceiver: { id: 'bob' } }],
  ]);
});

test('a report contains the comment; visitors can’t report, and users can’t report themselves', async () => {
  await act(() => window.auth.signOut());
  const { actions } = await open();
  await after(() => actions.report('spam'));
  expect(alert.mock.lastCall?.[0]).toBe('You need to login first before reporting a comment');
  await signIn('bob');
  await after(() => actions.report('spam'));
  expect(documents.list('reports')).toEqual([]);
  await signIn('ann');
  await after(() => actions.report('spam'));
  expect(documents.list('reports')).toMatchObject([
    {
      data: {
        reason: 'spam',
        reporterId: 'ann',
        targetId: 'bob',
        reportContent: { contentType: 'Comment', documentId: 'coins', content: 'Cheap coins' },
        reportFrom: { documentType: 'LiveStream', documentId: 'kiln' },
      },
    },
  ]);
});

test('the host can mute a viewer, but a viewer can mute neither themselves nor others', async () => {
  await signIn('host');
  const { mute } = await open();
  expect(await after(mute)).toBe(true);
  expect(documents.get('liveStreams/kiln/blocked/bob')).toMatchObject({
    reason: 'seller_block',
    profile: { firstName: 'bob' },
  });
  await signIn('bob');
  expect(await after(mute)).toBe(false);
  await signIn('ann');
  await expect(after(mute)).rejects.toThrow('permissions');
});
