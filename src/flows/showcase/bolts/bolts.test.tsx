import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Subject } from 'rxjs';
import type { LightingBoltMessage } from '@/domain/show/showMessages';
import { provideCloud } from '@/services/cloud';
import { createFavorites } from './createFavorites';
import { useLightingBoltSignal } from './useLightingBoltSignal';

const messages = new Subject<() => LightingBoltMessage>();
const mockChannels = { lightingBoltRTM: { channelMessage: messages } };
jest.mock('@/flows/showcase/channels/RTMServiceProvider', () => ({ useRTMService: () => mockChannels }));
const mockPage = { isFocused: jest.fn(() => true) };
jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockPage }));

const hub = createHub();
const window = provideCloud(openClient(hub));
const signIn = (uid: string) => window.auth.signInWithCustomToken(hub.accounts.customToken(uid));

test('at most ten bolts a second are shown, only while the page is in view, and on request only the user’s own', async () => {
  await signIn('ann');
  AppState.currentState = 'active';
  let now = 0;
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now);
  jest.useFakeTimers({ doNotFake: ['Date'] });
  const { result, rerender } = renderHook(useLightingBoltSignal, {
    initialProps: { myLightingBoltOnly: false },
  });
  let drawn = 0;
  const drawing = result.current.subscribe(() => {
    drawn += 1;
  });
  const send = (uid: string, wait: number) => {
    const before = drawn;
    messages.next(() => ({ type: 'lightingBolt', ts: 0, uid }));
    now += wait;
    jest.advanceTimersByTime(wait);
    return drawn - before;
  };
  expect([send('bo', 50), send('cy', 150), send('ann', 150)]).toEqual([1, 0, 1]);

  mockPage.isFocused.mockReturnValueOnce(false);
  expect([send('bo', 150), send('bo', 150)]).toEqual([0, 1]);
  AppState.currentState = 'background';
  expect(send('bo', 150)).toBe(0);
  AppState.currentState = 'active';

  rerender({ myLightingBoltOnly: true });
  expect([send('bo', 50), send('ann', 150), send('ann', 150)]).toEqual([0, 0, 1]);
  drawing.unsubscribe();
  jest.useRealTimers();
  clock.mockRestore();
});

test('bolts are saved together in one document, and kept for a retry if saving fails', async () => {
  await act(() => signIn('ann'));
  const stored = () => hub.documents.list('liveStreams/kiln/favorites').map(({ data }) => data);
  const favorites = createFavorites('kiln');
  await favorites.store();
  expect(stored()).toEqual([]);
  for (let cheers = 0; cheers < 3; cheers++) favorites.add();

  await window.auth.signOut();
  await favorites.store();
  await signIn('ann');
  await favorites.store();
  await favorites.store();
  expect(stored()).toEqual([expect.objectContaining({ userId: 'ann' })]);
  expect(stored()[0]?.timestamps).toHaveLength(3);
});
