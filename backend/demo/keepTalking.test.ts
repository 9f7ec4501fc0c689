import { placeBid } from '@backend/handlers/auctions/auctions';
import { addShowComment } from '@backend/handlers/shows/addShowComment';
import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { seedMarket } from '@backend/seed';
import { keepTalking } from './keepTalking';
import { smallTalk } from './smallTalk';

const MINUTE = 60_000;

test('demo comments appear only while a show has viewers, greet a commenter once, and disappear afterwards', async () => {
  jest.useFakeTimers();
  const hub = createHub();
  seedMarket(hub, { mediaUrl: 'http://market.test', now: Date.now() });
  const comments = () => hub.documents.list('liveStreams/kiln-opening/comments');
  const before = comments().length;
  const end = keepTalking(hub);
  jest.advanceTimersByTime(MINUTE);
  expect(comments()).toHaveLength(before);

  const { connection } = openClient(hub);
  await connection.join('comments-kiln-opening');
  jest.advanceTimersByTime(MINUTE);
  expect(comments().length).toBeGreaterThan(before + 3);
  hub.documents.set('profiles/guest', { firstName: 'Gus' });
  addShowComment(
    hub,
    'liveStreams/kiln-opening',
    { type: 'comment', userId: 'guest', content: 'Hello!' },
    'own',
  );
  jest.advanceTimersByTime(10 * MINUTE);
  const answers = comments().filter(({ data }) => String(data.content).startsWith('@Gus'));
  expect(answers).toMatchObject([
    { data: { userId: 'mossandclay', mentions: [{ userId: 'guest', length: 4 }] } },
  ]);

  await connection.leave('comments-kiln-opening');
  jest.advanceTimersByTime(MINUTE);
  expect(comments()).toHaveLength(before + 1);
  end();
  jest.useRealTimers();
});

test('the demo bidders outbid a viewer a few times, then stop until a viewer joins the show again', async () => {
  jest.useFakeTimers();
  const hub = createHub();
  seedMarket(hub, { mediaUrl: 'http://market.test', now: Date.now() });
  const auction = 'liveStreams/ember-night/auctions/ember-night-auction';
  const bids = () => hub.documents.list(`${auction}/bids`, { order: [['createdAt', 'desc']] });
  const before = bids();
  const end = keepTalking(hub);
  const { connection } = openClient(hub);
  await connection.join('comments-ember-night');
  jest.advanceTimersByTime(MINUTE);
  expect(bids()).toEqual(before);

  const leaders = [50, 60, 70, 80, 90].map((price) => {
    placeBid(hub.documents, auction, 'guest', price);
    jest.advanceTimersByTime(MINUTE);
    return bids()[0]?.data;
  });
  expect(leaders.map((bid) => `${bid?.userId} ${bid?.bidPrice}`)).toEqual([
    'wren 52',
    'tomas 62',
    'marcus 72',
    'wren 82',
    'guest 90',
  ]);
  await connection.leave('comments-ember-night');
  jest.advanceTimersByTime(MINUTE);
  await connection.join('comments-ember-night');
  jest.advanceTimersByTime(MINUTE);
  expect(bids()[0]?.data.userId).toBe('wren');
  end();
  jest.useRealTimers();
});

test('the demo comments refer only to shows and profiles that are seeded', () => {
  const hub = createHub();
  seedMarket(hub, { mediaUrl: 'http://market.test', now: Date.now() });
  for (const [show, lines] of Object.entries(smallTalk)) {
    expect(hub.documents.has(`liveStreams/${show}`)).toBe(true);
    for (const [speaker, text] of lines)
      for (const uid of [speaker, ...[...text.matchAll(/@(\w+)/g)].map(([, name]) => name)])
        expect([uid, hub.documents.has(`profiles/${uid}`)]).toEqual([uid, true]);
  }
});
