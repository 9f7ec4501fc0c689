import { createHub } from '@backend/hub/hub';
import { openClient, openSignedIn } from '@backend/hub/openClient';
import { loseResponse } from '@backend/rest/loseResponse';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Alert } from 'react-native';
import { type AnyVideo, AnyVideoType } from '@/domain/anyVideo/AnyVideo';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { CancelError } from '@/services/errors/CancelError';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { services } from '@/services/registry/services';
import { LikeAction } from './LikeAction';

const mockPresentLogin = jest.fn();
jest.mock('@/appComponents/login/usePresentLogin', () => ({ usePresentLogin: () => mockPresentLogin }));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
const hub = createHub();
const { documents } = hub;
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);

/** Runs `work`, and waits until the screen has updated. */
const after = (work: () => unknown) =>
  act(async () => {
    await work();
    await sleep(30);
  });
const signInAs = (uid: string) => window.auth.signInWithCustomToken(hub.accounts.customToken(uid));

const review: AnyVideo = {
  type: AnyVideoType.Review,
  key: 'vase',
  id: 'vase',
  messageId: 'vase',
  upvoteCount: 3,
};
const likesOf = (uid: string) => documents.has(`messages/vase/upvotes/${uid}`);
const showReview = () => {
  render(
    <ServiceFactoryProvider>
      <Suspense>
        <LikeAction video={review} />
      </Suspense>
    </ServiceFactoryProvider>,
  );
  return after(() => {});
};
const press = (label = 'Like') => after(() => fireEvent.press(screen.getByLabelText(label)));

beforeEach(() => {
  for (const uid of ['ann', 'bo']) {
    hub.accounts.put({ uid });
    documents.delete(`messages/vase/upvotes/${uid}`);
  }
  documents.set('messages/vase', { purpose: 'review', available: true, upvoteCount: 3 });
  jest.clearAllMocks();
});
afterEach(() => after(() => window.auth.signOut()));

test('a like is counted by the server and shown to other users, and a second press removes it', async () => {
  await after(() => signInAs('ann'));
  const seen: unknown[] = [];
  (await openSignedIn(hub, 'bo'))
    .firestore()
    .doc('messages/vase')
    .onSnapshot((message) => seen.push(message.get('upvoteCount')));
  await showReview();
  await press();
  screen.getByText('4 Likes');
  await press('Take back the like');
  screen.getByText('3 Likes');
  expect(seen).toEqual([3, 4, 3]);
});

test('a like whose response is lost counts, and so does taking it back', async () => {
  await after(() => signInAs('ann'));
  await showReview();
  for (const [label, next, likes] of [
    ['Like', 'Take back the like', '4 Likes'],
    ['Take back the like', 'Like', '3 Likes'],
  ] as const) {
    loseResponse('/upvotes');
    await press(label);
    screen.getByText(likes);
    screen.getByLabelText(next);
  }
  expect(alert).not.toHaveBeenCalled();
});

test('a visitor’s like is saved after signing in, and not repeated for the next user', async () => {
  mockPresentLogin.mockImplementation(() => signInAs('ann'));
  await showReview();
  await press();
  expect([likesOf('ann'), documents.get('messages/vase')?.upvoteCount]).toEqual([true, 4]);
  // The next user to sign in hasn't pressed anything, and must not get the like.
  await after(() => window.auth.signOut());
  await after(() => signInAs('bo'));
  expect([likesOf('ann'), likesOf('bo')]).toEqual([true, false]);
  screen.getByLabelText('Like');
});

test('a like is saved when a visitor who closed the login signs in later', async () => {
  mockPresentLogin.mockRejectedValue(new CancelError('login ended'));
  await showReview();
  await press();
  expect([likesOf('ann'), alert.mock.calls]).toEqual([false, []]);
  await after(() => signInAs('ann'));
  expect(likesOf('ann')).toBe(true);
});

test('a press does not remove an earlier like that the button did not show yet', async () => {
  documents.set('messages/vase/upvotes/ann', {});
  mockPresentLogin.mockImplementation(() => signInAs('ann'));
  await showReview();
  await press();
  expect([likesOf('ann'), documents.get('messages/vase')?.upvoteCount]).toEqual([true, 3]);
  screen.getByLabelText('Take back the like');
});

test('a refused like shows an alert, and the button stays as it was', async () => {
  await after(() => signInAs('ann'));
  await showReview();
  jest
    .spyOn(services.messageService, 'messageApiControllerUpvoteReviewMessage')
    .mockRejectedValueOnce(new Error('Too many likes'));
  await press();
  expect(alert.mock.calls.map(([title]) => title)).toEqual(['Too many likes']);
  expect(screen.getByLabelText('Like')).toBeEnabled();
});
