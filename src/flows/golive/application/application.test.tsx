import { allFunctions } from '@backend/functions/allFunctions';
import { createHub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { provideCloud } from '@/services/cloud';
import EventSellerApplicationPageContent from './EventSellerApplicationPageContent';

const mockNavigation = { replace: jest.fn(), push: jest.fn() };
jest.mock('@/appComponents/showSheet/useShowCaseActionScreensNavigation', () => ({
  useShowCaseActionScreensNavigation: () => mockNavigation,
}));
const mockOpen = jest.fn();
jest.mock('@/components/platform/openWebPage', () => ({
  openWebPage: (address: string) => mockOpen(address),
}));

const hub = createHub();
Object.assign(hub.functions, allFunctions);
const { documents } = hub;
const template = {
  id: 'stall',
  name: 'A stall',
  description: 'Ten pieces, **all** yours. [Handbook](https://market.example/sellers)',
  active: true,
};
const submit = () => act(async () => fireEvent.press(screen.getByText('Submit')));

test('a seller can apply once, and sees why a second application fails', async () => {
  documents.set('stores/mia', { name: 'Cuddle Post' });
  documents.set('showEvents/market', { name: 'Makers Market' });
  documents.set('showEvents/market/sellerApplicationsTemplates/stall', template);
  provideCloud(await openSignedIn(hub, 'mia'));
  render(<EventSellerApplicationPageContent eventId="market" template={template} />);

  mockOpen.mockRejectedValueOnce(new Error('no browser'));
  await act(async () => fireEvent.press(screen.getByText('Handbook')));
  expect(mockOpen.mock.calls).toEqual([['https://market.example/sellers']]);

  await submit();
  await waitFor(() => expect(mockNavigation.replace).toHaveBeenCalled());
  expect(mockNavigation.replace.mock.calls).toEqual([
    [
      '_purchaseSuccess',
      { type: 'eventApplication', eventTemplate: template, event: { id: 'market', name: 'Makers Market' } },
    ],
  ]);
  expect(documents.list('showEvents/market/sellerApplications')).toHaveLength(1);

  await submit();
  await waitFor(() => expect(mockNavigation.push).toHaveBeenCalled());
  const [[page, { error }]] = mockNavigation.push.mock.calls;
  expect([page, error.message]).toEqual(['_purchaseFailed', 'You have applied already.']);
});

test('an application succeeds even if the event can’t be loaded afterwards', async () => {
  mockNavigation.replace.mockClear();
  const ada = await openSignedIn(hub, 'ada');
  documents.set('stores/ada', {});
  const firestore = ada.firestore();
  provideCloud({
    ...ada,
    firestore: () => ({
      ...firestore,
      collection: () => {
        throw new Error('offline');
      },
    }),
  });
  render(<EventSellerApplicationPageContent eventId="market" template={template} />);
  await submit();
  await waitFor(() =>
    expect(mockNavigation.replace).toHaveBeenCalledWith('_purchaseSuccess', {
      type: 'eventApplication',
      eventTemplate: template,
      event: undefined,
    }),
  );
});
