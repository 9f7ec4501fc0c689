import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useSyncExternalStore as mockUseStore } from 'react';
import { Alert } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { ResponsiveContextProvider } from '@/components/layout/ResponsiveContextProvider';
import { RandomCallMode } from './RandomCallMode';
import { SingleUserMode } from './SingleUserMode';

const mockGuest$ = new BehaviorSubject<{ userId: string; device?: string } | null>(null);
const mockFollow = (onChange: () => void) => {
  const following = mockGuest$.subscribe(onChange);
  return () => following.unsubscribe();
};
jest.mock('@/appComponents/currentShow/dangerousShowHooks', () => ({
  useLiveStreamIdDangerously: () => 'kiln',
  useCurrentShowAsLiveStreamDangerously: () => ({
    id: 'kiln',
    secondary: mockUseStore(mockFollow, () => mockGuest$.value),
  }),
}));
let called: string[] = [];
let mockUnknown: string | undefined;
const mockServices = {
  livestreamsService: {
    liveStreamApiControllerCreateTwoWayStream: async (asked: {
      createTwoWayStreamRequest: { secondaryUserId: string };
    }) => {
      const userId = asked.createTwoWayStreamRequest.secondaryUserId;
      called.push(userId);
      await Promise.resolve();
      if (userId === mockUnknown) throw new Error('This user does not exist.');
      mockGuest$.next({ userId });
    },
    liveStreamApiControllerEndTwoWayStream: async () => mockGuest$.next(null),
  },
};
jest.mock('@/services/registry/useServiceFactory', () => ({ useServiceFactory: () => mockServices }));
const mockFinish = jest.fn();
jest.mock('@/flows/purchase/useFinishPurchaseFlow', () => ({ useFinishPurchaseFlow: () => mockFinish }));
jest.mock('@/appComponents/showSheet/useShowCaseActionScreensNavigation', () => ({
  useShowCaseActionScreensNavigation: () => ({ canGoBack: () => false }),
}));
jest.mock('./AnimatingAvatar', () => ({ AnimatingAvatar: () => null }));
const alert = jest.spyOn(Alert, 'alert').mockImplementation();
jest.useFakeTimers();

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(async () => {
  called = [];
  mockUnknown = undefined;
  jest.clearAllMocks();
  mockGuest$.next(null);
  const users = ['ann', 'bob', 'cy'].map((id) => ({ id, username: id }));
  render(<RandomCallMode users={users} />, { wrapper: ResponsiveContextProvider });
  await wait(0);
});

test('each viewer is called for eight seconds, or until they decline', async () => {
  await wait(3000);
  act(() => mockGuest$.next(null));
  await wait(0);
  await wait(7999);
  expect(called).toEqual(['ann', 'bob']);
  await wait(1);
  screen.getByText('Waiting for cy to answer');
  fireEvent.press(screen.getByText('Skip'));
  await wait(8000);
  screen.getByText('No one is available to pickup');
  expect([called, screen.queryByText('Skip')]).toEqual([['ann', 'bob', 'cy'], null]);
});

test.each([
  ['the host hangs up', () => fireEvent.press(screen.getByText('End Call'))],
  ['a viewer answers', () => act(() => mockGuest$.next({ userId: 'ann', device: 'phone' }))],
])('nobody else is called once %s', async (_, happen) => {
  happen();
  await wait(0);
  await wait(8000);
  expect(called).toEqual(['ann']);
});

test('a random call skips a viewer who can’t be called, but a direct call to them shows an alert and ends', async () => {
  mockUnknown = 'bob';
  await wait(8000);
  await wait(8000);
  screen.getByText('Waiting for cy to answer');
  expect([alert.mock.calls, mockFinish.mock.calls]).toEqual([[], []]);
  screen.unmount();

  render(<SingleUserMode user={{ id: 'bob', username: 'bob' }} />, { wrapper: ResponsiveContextProvider });
  await wait(0);
  expect(alert.mock.calls.map(([text]) => text)).toEqual(['This user does not exist.']);
  expect(mockFinish).toHaveBeenCalledTimes(1);
});

test('a viewer who answered after the host went back is not called again, which would end the call', async () => {
  screen.unmount();
  called = [];
  mockGuest$.next({ userId: 'ann', device: 'phone' });
  render(<SingleUserMode user={{ id: 'ann', username: 'ann' }} />, { wrapper: ResponsiveContextProvider });
  await wait(0);
  expect([called, mockFinish.mock.calls.length]).toEqual([[], 1]);
});
