import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { firstValueFrom, skip } from 'rxjs';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { showInfo } from '@/domain/show/showInfo';
import { provideCloud } from '@/services/cloud';
import { Timestamp } from '@/wire/values';
import { myShowsWithDefaults$ } from './myShows';

const hub = createHub();
const window = provideCloud(openClient(hub));
const HOUR = 3_600_000;
const inHours = (hours: number) => Timestamp.fromMillis(Date.now() + hours * HOUR);
const stream = (createdAt: Timestamp, finished = false) => ({
  title: '',
  createdAt,
  primary: { userId: 'ines', status: { initialized: true, finished, aborted: false } },
});
const announced = (startsAt: Timestamp) => ({ userId: 'ines', available: true, startsAt });

beforeAll(async () => {
  const { documents } = hub;
  documents.set('profiles/ines', { userType: 'seller' });
  documents.set('stores/ines', { name: 'Moss', evergreenVideo: { previewImageURL: '' } });
  documents.set('liveStreams/live', stream(inHours(-1)));
  documents.set('upcomingShows/later', announced(inHours(9)));
  documents.set('upcomingShows/soon', announced(inHours(2)));
  documents.set('upcomingShows/other', { ...announced(inHours(1)), userId: 'bo' });
  await window.auth.signInWithCustomToken(hub.accounts.customToken('ines'));
});

const replays = [{ id: 'live' }, { id: 'old' }].map((row) => ({
  ...row,
  primary: { userId: 'ines', profile: {} },
}));
const shownOf = (userId: string) => [
  CurrentShow.Replay.create({ id: 'old', primary: { userId } } as LiveStream),
];
const fail = () => Promise.reject(new Error('down'));
test.each([
  ['the live show first, and only once', async () => ({ data: { rows: replays } }), [], ['old']],
  ['all shows but the replays if the search for those fails', fail, [], []],
  ['the replays that were found before if a later search fails', fail, shownOf('ines'), ['old']],
  ['no replays of the user who was signed in before', fail, shownOf('bo'), []],
])('a seller sees %s', async (_, search, before, found) => {
  jest.spyOn(console, 'error').mockImplementation();
  const searchService = { searchApiControllerSearchReplayLiveStreams: search as never };
  const shows = await firstValueFrom(myShowsWithDefaults$(searchService, before).pipe(skip(1)));
  expect(shows.map((show) => showInfo(show).identifier)).toEqual(['live', 'soon', 'later', 'ines', ...found]);
});
