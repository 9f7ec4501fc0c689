import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { act, render } from '@testing-library/react-native';
import { type ReactElement, Suspense } from 'react';
import { Alert, View } from 'react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { ShowCaseNavigatorProvider } from '@/appComponents/showSheet/ShowCaseNavigatorProvider';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { nest } from '@/components/layout/nest';
import { useIsWideDesktopLayout } from '@/components/layout/useIsWideDesktopLayout';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { ShowEvent } from '@/domain/show/ShowEvent';
import { AuctionContextProvider } from '@/flows/showcase/auction/context/AuctionContextProvider';
import { ShowCaseRowContext, ShowCaseRowIndexContext } from '@/flows/showcase/context/ShowCaseRowContext';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { AutoShowActions } from './AutoShowActions';

let mockParams: { present?: string; viewingPastShow?: boolean } = {};
let shownInSheet: string | undefined;
jest.mock('@/flows/showcase/context/useShowcaseRouteParams', () => ({
  useShowcaseRouteParams: () => mockParams,
}));
jest.mock('@/components/layout/useIsWideDesktopLayout');
jest.mock('@/components/snackbar/whenIdle', () => ({
  whenIdle: (present: () => void) => present(),
}));

const hub = createHub();
const { documents } = hub;
const window = provideCloud(openClient(hub));
const alert = jest.spyOn(Alert, 'alert').mockImplementation();
const present = jest.fn();

const live = (finished = false) =>
  CurrentShow.LiveShow.create({
    id: 'kiln',
    title: 'Kiln',
    primary: { userId: 'host', status: { finished } },
  } as LiveStream);
const mug = { name: 'Mug', createdAt: window.Timestamp.now() };
const event = CurrentShow.Event.create({ id: 'spring', name: 'Spring', active: true } as ShowEvent);

const Sheet = () => {
  const { actions } = useShowCaseContext();
  const navigator = { getCurrentRoute: () => ({ name: shownInSheet }) } as never;
  actions.current = { present, finish: jest.fn(), navigator, bottomSheetRef: () => null };
  return <AutoShowActions />;
};
const room = (show: CurrentShow, index = 0): ReactElement =>
  nest(
    <Suspense />,
    <ServiceFactoryProvider />,
    <CurrentShowProvider show={show} />,
    <ShowCaseRowContext value={{ currentIndex: index, initialIndex: 0 } as never} />,
    <ShowCaseRowIndexContext value={index} />,
    <AuctionContextProvider />,
    <ShowCaseNavigatorProvider />,
    <Sheet />,
  );
/** Runs `work`, and waits until the page has reacted. */
const after = (work: () => unknown) =>
  act(async () => {
    await work();
    await sleep(60);
  });
const enter = (show: CurrentShow, index?: number) => {
  const { rerender } = render(<View />);
  return after(() => rerender(room(show, index)));
};
const asked = () =>
  present.mock.calls.map(([screen, params]) => [screen, params?.listing?.name].filter(Boolean));
const alerts = () => alert.mock.calls.map(([title, message]) => message || title);

beforeEach(() => {
  jest.clearAllMocks();
  mockParams = {};
  shownInSheet = undefined;
  jest.mocked(useIsWideDesktopLayout).mockReturnValue(false);
  documents.set('liveStreams/kiln/listings/mug', mug);
  documents.set('liveStreams/kiln/giveawayItems/prize', { sellerId: 'host', status: 'finished' });
  documents.set('liveStreams/kiln/listings/old', { name: 'Old mug', status: 'archived' });
  documents.set('liveStreams/kiln/listings/mug/variants/blue', { name: 'Not a listing' });
  documents.set('showEvents/spring/tickets/day', { name: 'Day ticket', active: true });
  documents.set('showEvents/spring/sellerApplicationsTemplates/old', { name: 'Stand 7' });
});

test.each([
  ['listing_mug', live(), ['_listingDetail', 'Mug'], undefined],
  ['listing_old', live(), undefined, 'Product is no longer available'],
  ['listing_', live(), undefined, 'Product is no longer available'],
  ['listing_mug/variants/blue', live(), undefined, 'Product is no longer available'],
  ['listing_day', event, ['_listingDetail', 'Day ticket'], undefined],
  ['apply_none', event, undefined, 'Application is no longer available'],
  ['apply_old', event, undefined, 'Application Stand 7 is no longer available'],
  ['apply_old', live(), undefined, undefined],
  ['coupon_spring', live(), undefined, 'Coupon is no longer available'],
  ['giveaway_prize', live(), ['_giveaway_detailAudience'], undefined],
  ['giveaway_none', live(), undefined, undefined],
  ['giveaway_prize', event, undefined, undefined],
  ['listings', live(), ['_listings'], undefined],
  ['something else', live(), undefined, undefined],
  ['listings', live(true), undefined, undefined],
])(
  'a link that requests %j opens the expected page or alert, if any',
  async (request, show, screen, message) => {
    mockParams.present = request;
    await enter(show);
    expect([asked(), alerts()]).toEqual([screen ? [screen] : [], message ? [message] : []]);
  },
);

test('a giveaway link works in a finished show if the viewer opened it as a past show', async () => {
  mockParams = { present: 'giveaway_prize', viewingPastShow: true };
  await enter(live(true));
  expect(asked()).toEqual([['_giveaway_detailAudience']]);
});

test('an open room follows each new link once, but opens nothing over a prize that waits to be accepted', async () => {
  const { rerender } = render(<View />);
  const redraw = () => after(() => rerender(room(live())));
  const ask = (request?: string) => {
    mockParams = { present: request };
    return redraw();
  };
  for (const request of ['listings', 'giveaway_prize', undefined, 'giveaway_prize']) await ask(request);
  await redraw();
  shownInSheet = '_giveaway_confirmReceived';
  await ask('giveaway_prize');
  expect(asked().flat()).toEqual(['_listings', '_giveaway_detailAudience', '_giveaway_detailAudience']);
});

test('on a wide screen, the product list opens once, as soon as the show has a product', async () => {
  jest.mocked(useIsWideDesktopLayout).mockReturnValue(true);
  documents.delete('liveStreams/kiln/listings/mug');
  await enter(live());
  expect(asked()).toEqual([]);
  await after(() => documents.set('liveStreams/kiln/listings/mug', mug));
  expect(asked()).toEqual([['_listings']]);
  await after(() => documents.set('liveStreams/kiln/listings/vase', { ...mug, name: 'Vase' }));
  expect(asked()).toHaveLength(1);
});

test('on a wide screen, the catalog opens for the host, but not in a show that was swiped to', async () => {
  jest.mocked(useIsWideDesktopLayout).mockReturnValue(true);
  await window.auth.signInWithCustomToken(hub.accounts.customToken('host'));
  await enter(live(), 1);
  expect(asked()).toEqual([]);
  await enter(live());
  expect(asked()).toEqual([['_catalogs']]);
});
