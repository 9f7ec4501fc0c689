import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { CancelError } from '@/services/errors/CancelError';
import { WiredAddToWatchlist } from './WiredAddToWatchlist';

const mockPresentLogin = jest.fn();
jest.mock('@/appComponents/login/usePresentLogin', () => ({ usePresentLogin: () => mockPresentLogin }));

const alert = jest.spyOn(Alert, 'alert').mockImplementation();
const hub = createHub();
const window = provideCloud(openClient(hub));
const signIn = () => window.auth.signInWithCustomToken(hub.accounts.customToken('ann'));
const entry = 'privateProfiles/ann/watchLists/kiln';

const showToggle = (startsIn: number) =>
  render(
    <WiredAddToWatchlist
      upcoming={
        {
          id: 'kiln',
          title: 'Kiln opening',
          startsAt: window.Timestamp.fromMillis(Date.now() + startsIn),
        } as UpcomingShow
      }
    />,
  );
const press = (label: string) =>
  act(async () => {
    fireEvent.press(screen.getByLabelText(label));
    await sleep(20);
  });
const HOUR = 3_600_000;

beforeEach(() => {
  hub.documents.delete(entry);
  jest.clearAllMocks();
});
afterEach(() => act(() => window.auth.signOut()));

test('a press adds the show to the watch list, and another press removes it', async () => {
  await signIn();
  showToggle(HOUR);
  await press('Add to watch list');
  expect(hub.documents.get(entry)).toMatchObject({ upcomingShow: { id: 'kiln', title: 'Kiln opening' } });
  await press('Remove from watch list');
  expect(hub.documents.has(entry)).toBe(false);
  await screen.findByLabelText('Add to watch list');
});

test('a signed-out user must sign in first, and closing the sign-in changes nothing and shows no alert', async () => {
  showToggle(HOUR);
  mockPresentLogin.mockRejectedValueOnce(new CancelError('dismissed'));
  await press('Add to watch list');
  expect([hub.documents.has(entry), alert.mock.calls]).toEqual([false, []]);
  mockPresentLogin.mockImplementationOnce(signIn);
  await press('Add to watch list');
  await waitFor(() => expect(hub.documents.has(entry)).toBe(true));
});

test('a show that has started can only be removed from the watch list', async () => {
  await signIn();
  showToggle(-HOUR);
  expect(screen.toJSON()).toBeNull();
  await act(async () => {
    hub.documents.set(entry, {});
    await sleep(20);
  });
  await press('Remove from watch list');
  await waitFor(() => expect(screen.toJSON()).toBeNull());
});
