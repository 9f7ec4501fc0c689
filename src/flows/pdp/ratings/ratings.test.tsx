import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { loseResponse } from '@backend/rest/loseResponse';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { provideCloud } from '@/services/cloud';
import { CancelError } from '@/services/errors/CancelError';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { WiredProductRatingView } from './WiredProductRatingView';

const mockPresentLogin = jest.fn();
jest.mock('@/appComponents/login/usePresentLogin', () => ({ usePresentLogin: () => mockPresentLogin }));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
const alert = jest.spyOn(Alert, 'alert').mockImplementation();
jest.spyOn(console, 'error').mockImplementation();

const hub = createHub();
const { auth } = provideCloud(openClient(hub));
routeFetchToHub(hub);

const rate = () => act(async () => fireEvent.press(screen.getByLabelText(/4 stars/)));
const isTold = (...words: unknown[]) =>
  waitFor(() => expect(alert.mock.lastCall?.slice(0, words.length)).toEqual(words));

const open = (id: string) => {
  hub.documents.set(`stores/ines/listings/${id}`, { name: id });
  hub.documents.set(`stores/ines/publicListings/${id}`, { name: id });
  render(
    <ServiceFactoryProvider>
      <WiredProductRatingView sellerId="ines" listing={{ id }} />
    </ServiceFactoryProvider>,
  );
};

test('a visitor must sign in to rate, and only a second rating gets "already rated"', async () => {
  hub.accounts.put({ uid: 'ann' });
  open('mug');
  mockPresentLogin.mockRejectedValueOnce(new CancelError());
  await rate();
  expect(mockPresentLogin).toHaveBeenCalledTimes(1);
  expect(alert).not.toHaveBeenCalled();

  mockPresentLogin.mockImplementationOnce(() => auth.signInWithCustomToken(hub.accounts.customToken('ann')));
  await rate();
  await isTold('Thanks for your review!');

  const busy = { error: { status: 'RESOURCE_EXHAUSTED', message: 'Back in a minute.' } };
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json(busy, { status: 429 }));
  await rate();
  await isTold('Oops!', 'Back in a minute.');

  await rate();
  await isTold('Oops!', 'You have already rated this product.');
  expect(screen.getByText('(1)')).toBeOnTheScreen();
});

test('after a lost response, the first retry of a rating is thanked for, and a further press is refused', async () => {
  open('vase');
  loseResponse('/ratings');
  await rate();
  await isTold('Oops!', expect.stringContaining('cannot be reached'));
  await rate();
  await isTold('Thanks for your review!');
  await rate();
  await isTold('Oops!', 'You have already rated this product.');
});
