import { tellShow } from '@backend/handlers/tellShow';
import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { seedMarket } from '@backend/seed';
import { keepTalking } from './keepTalking';
import { smallTalk } from './smallTalk';

const MINUTE = 60_000;

test('a seeded show talks while somebody watches, welcomes a guest once, and begins anew for the next', async () => {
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
  tellShow(hub, 'liveStreams/kiln-opening', { type: 'comment', userId: 'guest', content: 'Hello!' }, 'own');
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

test('everybody who talks is known to the market', () => {
  const hub = createHub();
  seedMarket(hub, { mediaUrl: 'http://market.test', now: Date.now() });
  for (const [show, lines] of Object.entries(smallTalk)) {
    expect(hub.documents.has(`liveStreams/${show}`)).toBe(true);
    for (const [speaker, text] of lines)
      for (const uid of [speaker, ...[...text.matchAll(/@(\w+)/g)].map(([, name]) => name)])
        expect([uid, hub.documents.has(`profiles/${uid}`)]).toEqual([uid, true]);
  }
});
