import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { waitFor } from '@testing-library/react-native';
import { Subject } from 'rxjs';
import type { RootNavigation } from '@/components/navigation/routes';
import { showInfo } from '@/domain/show/showInfo';
import { provideCloud } from '@/services/cloud';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import { FeaturedShowsContentProvider } from './FeaturedShowsContentProvider';

const EVENT_WITHOUT_CALENDAR = '8jStYiGdlove5kfT68cu';

const hub = createHub();
provideCloud(openClient(hub));
const [featured, onAir, inRow] = [jest.fn(), jest.fn(), jest.fn()];
const services = {
  discoveryService: {
    discoveryApiControllerGetDiscoveryShows: featured,
    discoveryApiControllerGetLiveShowsByEventId: onAir,
    discoveryApiControllerGetDiscoveryRowShows: inRow,
  },
} as unknown as ServiceFactory;

/** Each show is named after its host. */
const shows = (...hosts: string[]) => ({
  data: hosts.map((id) => ({
    type: 'liveStream',
    liveStreamId: id,
    liveStream: { primary: { userId: id, profile: { id } } },
  })),
});
const openRow = (eventId: string) => {
  const refreshSignal$ = new Subject<void>();
  const options = { eventId, refreshSignal$, blockedUserIdSet: new Set(['bo']) };
  let shown: string[] | undefined;
  new FeaturedShowsContentProvider(services, {} as RootNavigation, options).shows$.subscribe((list) => {
    shown = list.map((show) => showInfo(show).identifier);
  });
  return {
    refresh: () => refreshSignal$.next(),
    reads: (...identifiers: string[]) => waitFor(() => expect(shown).toEqual(identifiers)),
  };
};

test("an event's cover comes first in its list of shows while the event requires a ticket", async () => {
  hub.documents.set('showEvents/gala', { userGroupIds: ['guests'] });
  featured.mockResolvedValue(shows('ann', 'bo', 'ann', 'cy'));
  const { refresh, reads } = openRow('gala');
  refresh();
  await reads('gala', 'ann', 'cy');
  hub.documents.update('showEvents/gala', { userGroupIds: [] });
  await reads('ann', 'cy');
  expect(featured.mock.calls).toEqual([[{ eventId: 'gala' }]]);
});

test('an event without a calendar lists all its shows, and keeps the live ones if their refresh fails', async () => {
  const { refresh, reads } = openRow(EVENT_WITHOUT_CALENDAR);
  onAir.mockResolvedValueOnce(shows('cy', 'bo'));
  inRow.mockResolvedValueOnce(shows('ann', 'cy'));
  refresh();
  await reads('cy', 'ann');
  onAir.mockRejectedValueOnce(new Error('no network'));
  inRow.mockResolvedValue(shows('di'));
  refresh();
  await reads('cy', 'di');
  onAir.mockResolvedValueOnce(shows());
  refresh();
  await reads('di');
});
