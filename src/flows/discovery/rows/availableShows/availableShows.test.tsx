import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { BehaviorSubject } from 'rxjs';
import { showCaseRow$ } from '@/appComponents/commonActions/showCaseRow$';
import type { RootNavigation, ShowcaseRouteParams } from '@/components/navigation/routes';
import { showInfo } from '@/domain/show/showInfo';
import type { DesktopPreviewProps } from '@/flows/discovery/rows/preview/DesktopPreview';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { serviceFactory } from '@/services/registry/serviceFactory';
import { AvailableShowsContentProvider } from './AvailableShowsContentProvider';

const mockIsVisible$ = new BehaviorSubject(true);
let mockPageReturns: () => unknown;
let mockIsPhone = true;
const mockPush = jest.fn();
jest.mock('@/components/navigation/useIsPageVisible$', () => ({ useIsPageVisible$: () => mockIsVisible$ }));
jest.mock('@/components/navigation/useOnPageReturn', () => ({
  useOnPageReturn: (catchUp: () => unknown) => {
    mockPageReturns = catchUp;
  },
}));
jest.mock('@/components/layout/useIsMobileLayout', () => ({ useIsMobileLayout: () => mockIsPhone }));
jest.mock('@/components/navigation/useRootNavigation', () => ({
  useRootNavigation: () => ({ push: mockPush }),
}));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
let mockPreview: DesktopPreviewProps;
jest.mock('@/flows/discovery/rows/preview/DesktopPreview', () => ({
  DesktopPreview: (props: DesktopPreviewProps) => {
    mockPreview = props;
    return null;
  },
}));

const hub = createHub();
const { documents } = hub;
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);

const announce = (place: number, host = `seller-${place}`) =>
  documents.set(`upcomingShows/show-${place}`, {
    title: `Show ${place}`,
    coverImage: 'cover.webp',
    userId: host,
    user: { id: host, storeFrontName: host },
    permission: 'all',
    available: true,
    startsAt: window.Timestamp.fromMillis(Date.now() + (place + 1) * 3_600_000),
  });
const goLive = (id: string) =>
  documents.set(`liveStreams/${id}`, {
    title: `${id} live`,
    permission: 'all',
    createdAt: window.Timestamp.now(),
    primary: {
      userId: id,
      profile: { id, storeFrontName: id },
      status: { initialized: true, finished: false, aborted: false },
    },
  });

const after = (work: () => unknown) =>
  act(async () => {
    await work();
    await sleep(20);
  });
const openRow = async (blocked: string[] = []) => {
  const provider = new AvailableShowsContentProvider(serviceFactory, {} as RootNavigation, {
    blockedUserIdSet: new Set(blocked),
  });
  render(<ServiceFactoryProvider>{provider.renderContent()}</ServiceFactoryProvider>);
  await screen.findAllByRole('button');
};
const labels = () => screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel);
const titlesInRoom = () => showCaseRow$.value.map((show) => showInfo(show).title);

beforeEach(() => {
  mockPush.mockClear();
  mockIsPhone = true;
  for (const { id } of documents.list('upcomingShows')) documents.delete(`upcomingShows/${id}`);
  for (const { id } of documents.list('liveStreams')) documents.delete(`liveStreams/${id}`);
});

test('a pressed show opens within the list of shows, and swiping near its end loads more', async () => {
  for (let place = 0; place < 40; place++) announce(place);
  await openRow(['seller-35']);
  fireEvent.press(screen.getByLabelText('seller-2: Show 2'));
  const [route, params] = mockPush.mock.lastCall as [string, ShowcaseRouteParams];
  expect([route, params.urlCode]).toEqual(['showcase', 'upcoming_show_show-2']);
  expect(titlesInRoom()).toHaveLength(30);

  await after(() => params.onOpen?.());
  await after(() => params.onSwitch?.(10, 30));
  expect(titlesInRoom()).toHaveLength(30);
  await after(() => params.onSwitch?.(28, 30));
  await waitFor(() => expect(titlesInRoom()).toHaveLength(39));
  expect(titlesInRoom()).not.toContain('Show 35');
});

test('a show that has started meanwhile appears when the user returns to the page', async () => {
  announce(0);
  await openRow();
  goLive('ann');
  expect(labels()).toEqual(['seller-0: Show 0']);
  await after(() => mockPageReturns());
  await waitFor(() => expect(labels()).toEqual(['ann: ann live', 'seller-0: Show 0']));
});

test('on a wide page the selected show is previewed, and the arrows wrap around', async () => {
  mockIsPhone = false;
  for (let place = 0; place < 3; place++) announce(place);
  await openRow();
  const playing = () => mockPreview.show && showInfo(mockPreview.show).title;
  const seen = [playing()];
  for (const arrow of ['onLeftPressed', 'onRightPressed', 'onRightPressed'] as const) {
    await after(() => mockPreview[arrow]());
    seen.push(playing());
  }
  expect(seen).toEqual(['Show 0', 'Show 2', 'Show 0', 'Show 1']);

  await after(() => fireEvent.press(screen.getByLabelText('seller-2: Show 2')));
  expect(playing()).toBe('Show 2');
  expect(mockPush).not.toHaveBeenCalled();

  documents.delete('upcomingShows/show-2');
  await after(() => mockPageReturns());
  await waitFor(() => expect(playing()).toBe('Show 0'));
});
