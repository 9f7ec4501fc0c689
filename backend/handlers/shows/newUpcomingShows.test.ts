import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { Timestamp } from '@/wire/values';
import { newUpcomingShowHandlers } from './newUpcomingShows';

const DAY = 86_400_000;
const inDays = (days: number) => new Date(Date.now() + days * DAY);
const request = {
  title: ' Bears on Sunday ',
  coverImage: 'cover.jpg',
  previewVideoURL: 'film.mp4',
  permission: 'all',
  startsAt: inDays(2).toISOString(),
};
const inRow = { eventId: 'market', eventTemplateId: 'weekend' };

const openMarket = () => {
  const hub = createHub();
  const { documents, accounts } = hub;
  for (const seller of ['mia', 'banned']) {
    documents.set(`profiles/${seller}`, { userType: 'verifiedSeller', storeFrontName: 'Cuddle Post' });
    documents.set(`stores/${seller}`, { name: 'Cuddle Post' });
  }
  documents.set('readonlyProfiles/banned', { features: { streaming: false } });
  documents.set('profiles/ann', { userType: 'normal' });
  for (const [event, isClosed] of [
    ['market', false],
    ['closed', true],
  ] as const) {
    documents.set(`showEvents/${event}`, { active: true, isClosed });
    documents.set(`showEvents/${event}/templates/weekend`, {
      startedAfter: Timestamp.fromDate(inDays(1)),
      endedBefore: Timestamp.fromDate(inDays(3)),
    });
  }
  const answer = createRouter(newUpcomingShowHandlers, hub, { send: () => {} });
  const schedule = async (uid: string, store: string, changes: object = {}) => {
    accounts.put({ uid });
    const { idToken } = accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) });
    const response = await answer(
      new Request(`http://localhost/v1/stores/${store}/upcoming-shows`, {
        method: 'POST',
        headers: { authorization: `Bearer ${idToken}` },
        body: JSON.stringify({ ...request, ...changes }),
      }),
    );
    return response.json();
  };
  return { documents, schedule };
};

test('an upcoming show is stored with its seller, and the store refers to the earliest one', async () => {
  const { documents, schedule } = openMarket();
  const { id } = await schedule('mia', 'mia', inRow);
  expect(documents.get(`upcomingShows/${id}`)).toMatchObject({
    ...request,
    ...inRow,
    title: 'Bears on Sunday',
    startsAt: Timestamp.fromDate(new Date(request.startsAt)),
    userId: 'mia',
    user: { storeFrontName: 'Cuddle Post' },
    available: true,
  });
  await schedule('mia', 'mia', { startsAt: inDays(5).toISOString() });
  expect(documents.get('stores/mia')).toMatchObject({ upcomingShowId: id, upcomingShow: { id } });
  const sooner = await schedule('mia', 'mia', { startsAt: inDays(1).toISOString() });
  expect(documents.get('stores/mia')?.upcomingShowId).toBe(sooner.id);
});

test.each([
  ['for another store', 'mia', 'banned', {}, 'PERMISSION_DENIED'],
  ['by a user who is not a seller', 'ann', 'ann', {}, 'PERMISSION_DENIED'],
  ['by a seller who may not stream', 'banned', 'banned', {}, 'PERMISSION_DENIED'],
  ['without a title', 'mia', 'mia', { title: ' ' }, 'INVALID_ARGUMENT'],
  ['with an invalid date', 'mia', 'mia', { startsAt: 'soon' }, 'INVALID_ARGUMENT'],
  ['in a closed event', 'mia', 'mia', { ...inRow, eventId: 'closed' }, 'FAILED_PRECONDITION'],
  ['in an event without choosing a time slot', 'mia', 'mia', { eventId: 'market' }, 'FAILED_PRECONDITION'],
  [
    'before its time slot in the event',
    'mia',
    'mia',
    { ...inRow, startsAt: inDays(0.9).toISOString() },
    'FAILED_PRECONDITION',
  ],
  [
    'after its time slot in the event',
    'mia',
    'mia',
    { ...inRow, startsAt: inDays(3.1).toISOString() },
    'FAILED_PRECONDITION',
  ],
])('a show cannot be scheduled %s', async (_, uid, store, changes, status) => {
  const { documents, schedule } = openMarket();
  expect((await schedule(uid, store, changes)).error.status).toBe(status);
  expect(documents.list('upcomingShows')).toEqual([]);
});
