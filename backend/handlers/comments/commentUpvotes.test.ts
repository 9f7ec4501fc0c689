import { allHandlers } from '@backend/handlers/allHandlers';
import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { createRouter } from '@backend/rest/router';

const open = () => {
  const hub = createHub();
  const { documents, accounts } = hub;
  for (const [uid, firstName, lastName] of [
    ['ann', 'Ann', 'Lee'],
    ['andy', 'Andy', 'Ray'],
    ['bob', 'Bob', 'Annis'],
  ] as const) {
    documents.set(`profiles/${uid}`, { firstName, lastName });
    documents.set(`liveStreams/show/viewers/${uid}`, { isWatching: uid !== 'andy' });
  }
  documents.set('profiles/ann/followings/bob', {});
  for (const show of ['liveStreams/show', 'upcomingShows/next'])
    for (const [id, upvoteCount] of [
      ['first', 0],
      ['second', 1],
    ] as const)
      documents.set(`${show}/comments/${id}`, { userId: 'bob', content: id, visibility: 'all', upvoteCount });
  const answer = createRouter(allHandlers, hub, { send: () => {} });
  const call = async (uid: string | null, method: string, path: string) => {
    if (uid) accounts.put({ uid });
    const token = uid && accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) }).idToken;
    const headers: HeadersInit = token ? { authorization: `Bearer ${token}` } : {};
    const response = await answer(new Request(`http://localhost/v1/${path}`, { method, headers }));
    const text = await response.text();
    return text ? (JSON.parse(text).error?.status ?? JSON.parse(text)) : 'done';
  };
  return { hub, documents, call };
};

test('a user can upvote another user’s comment once, and the viewers of the live show are notified', async () => {
  const { hub, documents, call } = open();
  const viewer = openClient(hub).connection;
  const heard: unknown[] = [];
  viewer.onMessage(({ text }) => heard.push(JSON.parse(text)));
  await viewer.join('comment-upvotes-show');

  const upvote = (uid: string | null, comment = 'first') =>
    call(uid, 'POST', `live-streams/show/comments/${comment}:upvote`);
  expect(await upvote('ann')).toBe('done');
  expect(await upvote('ann')).toBe('ALREADY_EXISTS');
  expect(await upvote('bob')).toBe('FAILED_PRECONDITION');
  expect(await upvote(null)).toBe('UNAUTHENTICATED');
  expect(await upvote('ann', 'none')).toBe('NOT_FOUND');
  expect(await upvote('andy')).toBe('done');

  const ann = { firstName: 'Ann', lastNameInitial: 'L' };
  expect(heard).toMatchObject([
    { id: 'show_first', commentId: 'first', totalUpvotes: 1, userId: 'ann', latestUpvoters: [ann] },
    { commentId: 'first', totalUpvotes: 2, userId: 'andy' },
  ]);
  expect(new Set(heard.map((message) => (message as { docId: string }).docId)).size).toBe(2);
  expect(await call(null, 'GET', 'live-streams/show/comment-upvotes')).toEqual([
    { commentId: 'first', totalUpvotes: 2 },
    { commentId: 'second', totalUpvotes: 1 },
  ]);
  expect(await call(null, 'GET', 'live-streams/show/comments/first/upvoters?limit=1')).toMatchObject({
    total: 2,
    upvoters: [{ userId: 'andy' }],
  });
  documents.update('liveStreams/show/comments/first', { visibility: 'deletedBySeller' });
  expect(await call(null, 'GET', 'live-streams/show/comment-upvotes')).toHaveLength(1);
});

test('an upcoming show’s top comment is the one with the most upvotes', async () => {
  const { call } = open();
  const top = async () => (await call(null, 'GET', 'upcoming-shows/next/comments:getMostUpvoted')).commentId;
  expect(await top()).toBe('second');
  for (const uid of ['ann', 'andy']) await call(uid, 'POST', 'upcoming-shows/next/comments/first:upvote');
  expect(await top()).toBe('first');
});

test('searching for users to mention finds current viewers and followers by the start of their names', async () => {
  const { call } = open();
  const find = async (path: string, query: string) =>
    (await call(null, 'GET', `${path}:search?pageNo=1&pageSize=10&query=${query}`)).data.rows
      .map(({ id }: { id: string }) => id)
      .join(' ');
  expect(await find('live-streams/show/audiences', 'an')).toBe('ann bob');
  expect(await find('profiles/bob/followers', 'AN')).toBe('ann');
  expect(await find('profiles/bob/followers', 'bob')).toBe('');
});
