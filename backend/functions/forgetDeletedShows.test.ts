import { createHub } from '@backend/hub/hub';
import { Timestamp } from '@/wire/values';
import { forgetDeletedShows } from './forgetDeletedShows';

const settle = () => new Promise((resolve) => setTimeout(resolve));

test('deleting an upcoming show removes it from watch lists, and its store shows the next one, if any', async () => {
  const { documents } = createHub();
  forgetDeletedShows({ documents });
  documents.set('profiles/ann', {});
  documents.set('stores/host', { upcomingShowId: 'soon', upcomingShow: { id: 'soon' } });
  for (const [id, hours] of Object.entries({ missed: -30, soon: 1, later: 2 })) {
    const startsAt = Timestamp.fromMillis(Date.now() + hours * 3_600_000);
    documents.set(`upcomingShows/${id}`, { userId: 'host', available: true, startsAt });
    documents.set(`privateProfiles/ann/watchLists/${id}`, { upcomingShow: { id } });
  }

  documents.delete('upcomingShows/soon');
  await settle();
  expect(documents.list('privateProfiles/ann/watchLists').map(({ id }) => id)).toEqual(['later', 'missed']);
  expect(documents.get('stores/host')).toMatchObject({
    upcomingShowId: 'later',
    upcomingShow: { id: 'later' },
  });
  documents.delete('upcomingShows/later');
  await settle();
  expect(documents.get('stores/host')).toEqual({});
});
