import { Subject } from 'rxjs';
import type { DiscoveryShow } from '@/api/models/discovery';
import type { RootNavigation } from '@/components/navigation/routes';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { sleep } from '@/services/async/sleep';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import { AllShowsContentProvider } from './AllShowsContentProvider';
import { LiveShowsContentProvider } from './LiveShowsContentProvider';

const live = (liveStreamId: string, userId = 'ann'): DiscoveryShow => ({
  type: 'liveStream',
  liveStreamId,
  liveStream: { title: liveStreamId, primary: { userId, profile: { id: userId } } },
});
const upcoming = (upcomingShowId: string, userId = 'ann'): DiscoveryShow => ({
  type: 'upcomingShow',
  upcomingShowId,
  upcomingShow: { title: upcomingShowId, userId, user: { id: userId } },
});
const promotion: DiscoveryShow = {
  type: 'promotionPage',
  promotionPageId: 'welcome',
  promotionPage: { title: 'Welcome' },
};
const fromAnotherVersion = { type: 'hologram' } as unknown as DiscoveryShow;

const answer = jest.fn();
const discoveryService = {
  discoveryApiControllerGetDiscoveryRowShows: (filter: object) => answer('all', filter),
  discoveryApiControllerGetLiveShows: (filter: object) => answer('live', filter),
  discoveryApiControllerGetLiveShowsByEventId: (filter: object) => answer('event', filter),
};
const services = { discoveryService } as unknown as ServiceFactory;
const navigation = {} as RootNavigation;
const identifiers = (shows: CurrentShow[]) => shows.map((show) => showInfo(show).identifier);

beforeEach(() => answer.mockReset());

test.each([
  [AllShowsContentProvider, {}, 'all', ['on-air', 'welcome', 'soon']],
  [LiveShowsContentProvider, { categoryRowId: 'toys' }, 'live', ['on-air']],
  [LiveShowsContentProvider, { eventId: 'market' }, 'event', ['on-air']],
])('%p lists each show once, and none of a blocked seller', async (Provider, filter, request, shown) => {
  const data = [
    live('on-air'),
    promotion,
    live('on-air'),
    fromAnotherVersion,
    upcoming('soon'),
    live('hidden', 'bo'),
    upcoming('hidden-too', 'bo'),
  ];
  answer.mockResolvedValue({ data });
  const refreshSignal$ = new Subject<void>();
  const options = { ...filter, refreshSignal$, blockedUserIdSet: new Set(['bo']) };
  const heard: string[][] = [];
  new Provider(services, navigation, options).shows$.subscribe((shows) => heard.push(identifiers(shows)));
  refreshSignal$.next();
  await sleep(0);
  expect(heard).toEqual([shown]);
  expect(answer).toHaveBeenCalledWith(request, expect.objectContaining(filter));
});

test('a failed request hides an empty row, but keeps a row that already has shows', async () => {
  const refreshSignal$ = new Subject<void>();
  const provider = new AllShowsContentProvider(services, navigation, { refreshSignal$ });
  const available: boolean[] = [];
  const fail = jest.fn();
  const following = provider
    .available$()
    .subscribe({ next: (isAvailable) => available.push(isAvailable), error: fail });
  const down = Promise.reject(new Error('no network'));
  for (const reply of [down, Promise.resolve({ data: [live('on-air')] }), down]) {
    answer.mockReturnValueOnce(reply);
    refreshSignal$.next();
    await sleep(0);
  }
  expect(available).toEqual([false, true, true]);
  expect(fail).not.toHaveBeenCalled();
  following.unsubscribe();
});
