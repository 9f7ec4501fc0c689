import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Alert } from 'react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { generateContextVariables } from '@/appComponents/showSheet/generateContextVariables';
import {
  type ShowCaseContextVariables,
  ShowCaseNavigatorContext,
} from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { nest } from '@/components/layout/nest';
import { ShowPermission } from '@/domain/enums/shows';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { provideCloud } from '@/services/cloud';
import { CancelError } from '@/services/errors/CancelError';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { WiredInlineUpsellView } from './WiredInlineUpsellView';

const mockPresentLogin = jest.fn();
jest.mock('@/appComponents/login/usePresentLogin', () => ({ usePresentLogin: () => mockPresentLogin }));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

const alert = jest.spyOn(Alert, 'alert').mockImplementation();

const hub = createHub();
const { documents } = hub;
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

const enter = async () => {
  documents.set('profiles/host', { firstName: 'Hana', lastName: 'Ito' });
  documents.set('profiles/bob', { firstName: 'Bob' });
  const show = CurrentShow.LiveShow.create({
    id: 'kiln',
    title: 'Kiln opening',
    background: '',
    permission: ShowPermission.All,
    primary: { userId: 'host', profile: { id: 'host' } },
    createdAt: window.Timestamp.now(),
  });
  const room: ShowCaseContextVariables = generateContextVariables();
  render(
    nest(
      <Suspense />,
      <ServiceFactoryProvider />,
      <CurrentShowProvider show={show} />,
      <ShowCaseNavigatorContext value={room} />,
      <WiredInlineUpsellView />,
    ),
  );
  await pass(0);
  return room;
};
const asked = () => screen.queryByText(/^Don't forget to follow/)?.props.children;

test('a viewer who stays is asked to follow the seller, and other such prompts are ignored for ten seconds', async () => {
  const room = await enter();
  await pass(4);
  expect(asked()).toBeUndefined();
  await pass(1.5);
  expect(asked()).toBe("Don't forget to follow Hana I.");
  room.displayFollowSellerUpSell$.next('bob');
  await pass(0.5);
  expect(asked()).toBe("Don't forget to follow Hana I.");
  await pass(10);
  expect(asked()).toBeUndefined();
  room.displayFollowSellerUpSell$.next('bob');
  await pass(0.5);
  expect(asked()).toBe("Don't forget to follow Bob");
});

test('a visitor must sign in to follow; a closed login only hides the card, and a failed request shows an alert', async () => {
  const room = await enter();
  const followBob = async () => {
    room.displayFollowSellerUpSell$.next('bob');
    await pass(0.5);
    fireEvent.press(screen.getByText('Follow'));
    await pass(0.5);
    expect(asked()).toBeUndefined();
  };
  mockPresentLogin.mockRejectedValueOnce(new CancelError('dismissed'));
  await followBob();
  expect(documents.has('profiles/ann/followings/bob')).toBe(false);
  await pass(11);
  mockPresentLogin.mockImplementationOnce(() =>
    window.auth.signInWithCustomToken(hub.accounts.customToken('ann')),
  );
  const down = { error: { message: 'Back in a minute.' } };
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json(down, { status: 503 }));
  await followBob();
  expect(alert.mock.calls.map(([text]) => text)).toEqual(['Back in a minute.']);
  await pass(11);
  await followBob();
  expect(documents.get('profiles/ann/followings/bob')).toMatchObject({
    source: { type: 'LIVE_STREAM', liveStreamId: 'kiln' },
  });
});
