import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { loseResponse } from '@backend/rest/loseResponse';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createElement, Suspense } from 'react';
import { Alert } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { sampleAddress } from '@/domain/address/sampleAddress';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { Timestamp } from '@/wire/values';
import { AddPickupAddressPage } from './pickup/AddPickupAddressPage';
import { EditPickupAddressPage } from './pickup/EditPickupAddressPage';
import { ManagePickupAddressesPage } from './pickup/ManagePickupAddressesPage';
import { GoLivePreviewScreen } from './preview/GoLivePreviewScreen';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
jest.mock('@/components/navigation/useSetIQKeyboardManager', () => ({ useSetIQKeyboardManager: () => {} }));
const mockNavigation = {
  push: jest.fn(),
  goBack: jest.fn(),
  navigate: jest.fn(),
  addListener: jest.fn((_event: string, _run: () => void) => () => {}),
};
const mockRoot = { replace: jest.fn() };
/** While false, the events don't arrive: on a slow connection the upcoming shows may come first. */
const mockHasEvents$ = new BehaviorSubject(true);
jest.mock('./events/allActiveEventTemplates', () => {
  const { defer, filter, switchMap } = jest.requireActual('rxjs');
  const { allActiveEventTemplates } = jest.requireActual('./events/allActiveEventTemplates');
  return {
    allActiveEventTemplates: defer(() =>
      mockHasEvents$.pipe(
        filter(Boolean),
        switchMap(() => allActiveEventTemplates),
      ),
    ),
  };
});
jest.mock('./useGoLiveNavigation', () => ({ useGoLiveNavigation: () => mockNavigation }));
jest.mock('@/components/navigation/useNavBack', () => ({ useNavBack: () => () => mockNavigation.goBack() }));
jest.mock('@/appComponents/addresses/useAddressNavigation', () => ({
  useAddressNavigation: () => mockNavigation,
}));
jest.mock('@/components/navigation/useRootNavigation', () => ({ useRootNavigation: () => mockRoot }));

const DAY = 86_400_000;
const at = (days: number) => Timestamp.fromMillis(Date.now() + days * DAY);
const hub = createHub();
const { documents } = hub;
const window = provideCloud(openClient(hub));
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

const settle = (work: () => unknown = () => {}) =>
  act(async () => {
    await work();
    await sleep(60);
  });
const show = async <Params extends object>(
  { component }: { component: React.ComponentType<Params> },
  params: Params,
) => {
  render(
    <ServiceFactoryProvider>
      <Suspense>{createElement(component, params)}</Suspense>
    </ServiceFactoryProvider>,
  );
  await settle();
};
const press = (text: string) => settle(() => fireEvent.press(screen.getByText(text)));
const type = (field: string, text: string) =>
  settle(() => fireEvent.changeText(screen.getByLabelText(field), text));

beforeAll(async () => {
  hub.accounts.put({ uid: 'mia' });
  documents.set('profiles/mia', { userType: 'verifiedSeller' });
  documents.set('readonlyProfiles/mia', { userGroupIds: ['makers'], features: { pickup: true } });
  documents.set('stores/mia', { name: 'Cuddle Post' });
  const event = { active: true, isClosed: false, sellerUserGroupIds: ['makers'], sortedAt: at(0) };
  documents.set('showEvents/market', event);
  documents.set('showEvents/market/templates/now', {
    name: 'Stalls',
    startedAfter: at(-1),
    endedBefore: at(1),
  });
  documents.set('showEvents/market/templates/over', {
    name: 'Over',
    startedAfter: at(-3),
    endedBefore: at(-2),
  });
  documents.set('showEvents/others', { ...event, sellerUserGroupIds: ['collectors'] });
  documents.set('showEvents/others/templates/now', {
    name: 'Not for Mia',
    startedAfter: at(-1),
    endedBefore: at(1),
  });
  documents.set('upcomingShows/tonight', {
    userId: 'mia',
    title: 'Bears tonight',
    permission: 'all',
    startsAt: at(0.1),
    eventId: 'market',
    eventTemplateId: 'now',
  });
  await window.auth.signInWithCustomToken(hub.accounts.customToken('mia'));
  routeFetchToHub(hub);
});
beforeEach(() => {
  jest.clearAllMocks();
  for (const place of ['stores/mia/pickupAddresses', 'liveStreams'])
    for (const { id } of documents.list(place)) documents.delete(`${place}/${id}`);
});

test('a practice of an announced show can’t start before its event loads, and ignores later updates', async () => {
  mockHasEvents$.next(false);
  documents.set('stores/mia/pickupAddresses/attic', { line1: '1 Row', isDefault: true });
  await show(GoLivePreviewScreen, { upcomingShowId: 'tonight' });
  expect(screen.getByLabelText('Show title').props.value).toBe('Bears tonight');
  await press('Next');
  expect(mockNavigation.push).not.toHaveBeenCalled();

  await type('Show title', 'Only a rehearsal');
  await press('Practice Mode');
  await settle(() => mockHasEvents$.next(true));
  await settle(() => documents.update('upcomingShows/tonight', { coverImage: 'new.jpg' }));
  await press('Next');
  expect(documents.list('liveStreams').map(({ data }) => data)).toMatchObject([
    { title: 'Only a rehearsal', permission: 'no-one', eventId: 'market', upcomingShow: { id: 'tonight' } },
  ]);
});

test('a pickup show needs an address, and a show without an event a confirmation, before the green room opens', async () => {
  await show(GoLivePreviewScreen, {});
  await type('Show title', 'Bears');
  await press('Next');
  expect(alert.mock.calls[0]?.[0]).toBe('Pickup address is required to use Pickup + Shipping show mode');
  expect(mockNavigation.push).not.toHaveBeenCalled();

  await settle(() => documents.set('stores/mia/pickupAddresses/attic', { line1: '1 Row', isDefault: true }));
  await press('Next');
  const [page, { finish }] = mockNavigation.push.mock.calls[0];
  expect(page).toBe('_eventWarning');
  expect(documents.list('liveStreams')).toEqual([]);
  await settle(finish);
  expect(documents.list('liveStreams')).toEqual([]);
  const [event, onFormShown] = mockNavigation.addListener.mock.lastCall ?? [];
  expect(event).toBe('focus');
  await settle(onFormShown);
  const [stream] = documents.list('liveStreams');
  expect(stream?.data).toMatchObject({ title: 'Bears', pickupAddress: { id: 'attic' } });
  expect(mockRoot.replace.mock.calls).toEqual([['showcase', { urlCode: `live_show_${stream?.id}` }]]);
});

test('an announced show fills in the form, including its event, and a refused start keeps the values', async () => {
  documents.set('stores/mia/pickupAddresses/attic', { line1: '1 Row', isDefault: true });
  await show(GoLivePreviewScreen, { upcomingShowId: 'tonight' });
  expect(screen.getByLabelText('Show title').props.value).toBe('Bears tonight');
  expect(screen.getByText('Stalls')).toBeTruthy();

  documents.update('readonlyProfiles/mia', { 'features.streaming': false });
  await press('Next');
  expect(alert.mock.calls[0]?.[0]).toBe('Only sellers can start a live show.');
  expect(screen.getByLabelText('Show title').props.value).toBe('Bears tonight');
  expect(mockRoot.replace).not.toHaveBeenCalled();

  documents.update('readonlyProfiles/mia', { 'features.streaming': true });
  await press('Next');
  expect(mockNavigation.push).not.toHaveBeenCalled();
  expect(mockRoot.replace).toHaveBeenCalledTimes(1);
});

test.each([
  ['enters the show that was created', false],
  ['gets a new show if they have canceled that one', true],
])('a seller who presses "Next" again after a lost response %s', async (_what, isCanceled) => {
  documents.set('stores/mia/pickupAddresses/attic', { line1: '1 Row', isDefault: true });
  await show(GoLivePreviewScreen, { upcomingShowId: 'tonight' });
  loseResponse('/live-streams');
  await press('Next');
  expect([alert.mock.calls.length, mockRoot.replace.mock.calls.length]).toEqual([1, 0]);
  const created = documents.list('liveStreams').map(({ id }) => id);
  if (isCanceled) documents.update(`liveStreams/${created[0]}`, { 'primary.status.aborted': true });
  await press('Next');
  const [latest] = documents.list('liveStreams').filter(({ id }) => !isCanceled || !created.includes(id));
  expect(documents.list('liveStreams')).toHaveLength(isCanceled ? 2 : 1);
  expect(mockRoot.replace.mock.calls).toEqual([['showcase', { urlCode: `live_show_${latest?.id}` }]]);
});

const goOffline = () => jest.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new TypeError('offline'));
const loseCreated = () => loseResponse('/live-streams');
test.each([
  ['creates it', goOffline, false],
  ['creates it even if the response for the practice was lost', goOffline, true],
  ['enters it if only the response was lost', loseCreated, false],
])(
  'a seller who practices after their show failed to start, and then presses "Next" for it, %s',
  async (_what, fail, isPracticeLost) => {
    documents.set('stores/mia/pickupAddresses/attic', { line1: '1 Row', isDefault: true });
    await show(GoLivePreviewScreen, { upcomingShowId: 'tonight' });
    fail();
    await press('Next');
    await press('Practice Mode');
    if (isPracticeLost) loseCreated();
    await press('Next');
    await press('Practice Mode');
    await press('Next');
    const idOf = (permission: string) =>
      documents.list('liveStreams').flatMap(({ id, data }) => (data.permission === permission ? [id] : []));
    const entered = isPracticeLost ? idOf('all') : [...idOf('no-one'), ...idOf('all')];
    expect(mockRoot.replace.mock.calls).toEqual(
      entered.map((id) => ['showcase', { urlCode: `live_show_${id}` }]),
    );
  },
);

const showsBeforeCats = ['ants', 'bees', 'crabs', 'ducks'];
test.each([
  ['the first one is updated', () => documents.update('upcomingShows/tonight', { coverImage: 'newer.jpg' })],
  [
    'it is no longer among the next five',
    () => {
      for (const id of showsBeforeCats)
        documents.set(`upcomingShows/${id}`, { userId: 'mia', title: id, startsAt: at(0.1) });
    },
  ],
])('an announced show that the user selects stays selected when %s', async (_what, change) => {
  documents.set('stores/mia/pickupAddresses/attic', { line1: '1 Row', isDefault: true });
  const cats = { userId: 'mia', title: 'Cats', permission: 'no-one', startsAt: at(0.2) };
  documents.set('upcomingShows/cats', cats);
  await show(GoLivePreviewScreen, { upcomingShowId: 'tonight' });
  await type('Show title', 'Bears and others');
  await settle(() => fireEvent.press(screen.getByLabelText('Cats')));
  await settle(change);
  await press('Next');
  expect(documents.list('liveStreams').map(({ data }) => data)).toMatchObject([
    { title: 'Cats', permission: 'no-one', upcomingShow: { id: 'cats' } },
  ]);
  await settle(() => {
    for (const id of ['cats', ...showsBeforeCats]) documents.delete(`upcomingShows/${id}`);
  });
});

test('a seller can go live although the chosen upcoming show was deleted meanwhile', async () => {
  documents.set('stores/mia/pickupAddresses/attic', { line1: '1 Row', isDefault: true });
  const cats = { userId: 'mia', title: 'Cats', permission: 'no-one', startsAt: at(0.2) };
  documents.set('upcomingShows/cats', cats);
  await show(GoLivePreviewScreen, {});
  await settle(() => fireEvent.press(screen.getByLabelText('Cats')));
  await settle(() => documents.delete('upcomingShows/cats'));
  await press('Next');
  expect(alert).not.toHaveBeenCalled();
  expect(documents.list('liveStreams')).toMatchObject([{ data: { title: 'Cats' } }]);
});

const fillInAddress = async () => {
  const { firstName, lastName, email, line1, postalCode } = sampleAddress;
  await type('First Name', firstName);
  await type('Last Name', lastName);
  await type('Phone Number', '(555) 123-4567');
  await type('Email', email);
  await type('Address Line 1', line1);
  await type('City', ' Orlando ');
  await type('ZIP Code', postalCode);
  // Picks the state on the page that the "Select State" cell opens.
  await settle(() => {
    fireEvent.press(screen.getByLabelText('Select State'));
    mockNavigation.navigate.mock.calls[0][1].onSelectState('FL');
  });
};

test('a refused pickup address stays in the form', async () => {
  await show(AddPickupAddressPage, { storeId: 'no-such-store' });
  await fillInAddress();
  await press('Save');
  expect(alert).toHaveBeenCalledTimes(1);
  expect(mockNavigation.goBack).not.toHaveBeenCalled();
  expect(screen.getByLabelText('City').props.value).toBe(' Orlando ');
});

test('a pickup address that is saved again after a lost response is added only once', async () => {
  await show(AddPickupAddressPage, { storeId: 'mia' });
  await fillInAddress();
  loseResponse('/pickup-addresses');
  await press('Save');
  expect(mockNavigation.goBack).not.toHaveBeenCalled();
  await press('Save');
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
  expect(documents.list('stores/mia/pickupAddresses')).toHaveLength(1);
});

test('the form for a pickup address closes only after the saved change has been received back', async () => {
  const path = 'stores/mia/pickupAddresses/attic';
  documents.set(path, { ...sampleAddress, isDefault: true });
  await show(EditPickupAddressPage, { storeId: 'mia', address: { ...sampleAddress, id: 'attic' } });
  await type('Pickup Note', 'Ring twice.');
  window.transport.cut();
  await settle(() => void fireEvent.press(screen.getByText('Save')));
  expect(documents.get(path)).toMatchObject({ pickupNote: 'Ring twice.', isDefault: true });
  expect(mockNavigation.goBack).not.toHaveBeenCalled();
  await settle(window.transport.mend);
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
});

test('selecting a pickup address passes it to the caller and closes the list', async () => {
  const onAddressSelected = jest.fn();
  await show(ManagePickupAddressesPage, { onAddressSelected });
  expect(screen.getByText('No pickup addresses have been added yet.')).toBeTruthy();
  await settle(() =>
    documents.set('stores/mia/pickupAddresses/attic', { ...sampleAddress, isDefault: true }),
  );
  await press(`${sampleAddress.firstName} ${sampleAddress.lastName}`);
  expect(onAddressSelected.mock.calls[0][0]).toMatchObject({ id: 'attic', city: sampleAddress.city });
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
});
