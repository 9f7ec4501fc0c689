import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { BehaviorSubject, Subject } from 'rxjs';
import { kDefaultUserPublicFeatures } from '@/appComponents/publicFeatures/kDefaultUserPublicFeatures';
import type { AnyShow } from '@/domain/show/AnyShow';
import { sleep } from '@/services/async/sleep';
import { provideCloud, timeStampFromDate } from '@/services/cloud';
import { services } from '@/services/registry/services';
import { feeds$ } from './feeds$';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
const mockBackInTouch$ = new Subject<void>();
jest.mock('@/services/async/backInTouch$', () => ({
  get backInTouch$() {
    return mockBackInTouch$;
  },
}));

const hub = createHub();
const { documents, accounts } = hub;
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);

const day = (days: number) => timeStampFromDate(new Date(Date.now() + days * 86_400_000));
const stream = (id: string, permission: string, finished: boolean) =>
  documents.set(`liveStreams/${id}`, {
    permission,
    createdAt: day(-3),
    masterPlaylist: finished ? 'film.m3u8' : undefined,
    primary: { userId: 'ines', profile: {}, status: { initialized: true, finished, aborted: false } },
  });
stream('on-air', 'all', false);
stream('rehearsal', 'no-one', false);
stream('recording', 'all', true);
documents.set('upcomingShows/next', {
  userId: 'ines',
  available: true,
  permission: 'all',
  startsAt: day(1),
  createdAt: day(-9),
});
for (const [id, isPrivate] of [
  ['clip', false],
  ['draft', true],
] as const)
  documents.set(`clips/${id}`, {
    sellerId: 'ines',
    createdAt: day(-4).toDate().toISOString(),
    metaData: { status: 'processed', isPrivate, videoURL: 'clip.mp4' },
  });
documents.set('messages/review', {
  purpose: 'review',
  visibility: 'public',
  available: true,
  userIdFrom: 'ada',
  userIdTo: 'ines',
  userProfileFrom: {},
  userProfileTo: {},
  createdAt: day(-1),
});

const open = () => {
  const features$ = new BehaviorSubject(kDefaultUserPublicFeatures);
  const seen: string[] = [];
  const feed = feeds$(services.searchService, features$, 'ines', new BehaviorSubject(0), new Subject());
  const tab = feed.subscribe((items: AnyShow[]) => seen.push(items.map(({ id }) => id).join(' ')));
  return { features$, seen, close: () => tab.unsubscribe() };
};

test('live shows come first, then upcoming ones, then all videos from newest to oldest', async () => {
  const { seen, features$, close } = open();
  await sleep(50);
  expect(seen.at(-1)).toBe('on-air next review recording clip');
  expect(seen).not.toContain('');

  stream('film', 'all', true);
  mockBackInTouch$.next();
  await sleep(50);
  expect(seen.at(-1)).toBe('on-air next review film recording clip');
  features$.next({ ...kDefaultUserPublicFeatures, preferReplaysHiddenInApp: true });
  expect(seen.at(-1)).toBe('on-air next review clip');
  documents.delete('liveStreams/film');
  close();
});

test('the seller also sees rehearsals, and a source that fails does not affect the others', async () => {
  const complain = jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(services.searchService, 'searchApiControllerSearchReviewsToSeller').mockRejectedValue('down');
  accounts.put({ uid: 'ines' });
  await window.auth.signInWithCustomToken(accounts.customToken('ines'));
  const { seen, close } = open();
  await sleep(50);
  expect(seen.at(-1)).toBe('on-air rehearsal next recording clip');
  expect(complain).toHaveBeenCalledWith('down');
  close();
  jest.restoreAllMocks();
});
