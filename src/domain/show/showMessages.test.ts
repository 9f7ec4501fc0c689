import { isComment, isLightingBolt, isRandomPickerMessage, isUpvote } from './showMessages';

const ann = { id: 'ann', firstName: 'Ann', lastName: null, avatar: 'https://pictures.test/ann' };
const upvote = { docId: 'a', commentId: 'a', totalUpvotes: 2, latestUpvoters: [ann] };
const comment = { type: 'comment', docId: 'a', userId: 'ann', content: 'Hi @bo', profile: ann };
const mention = { userId: 'bo', offset: 3, length: 3 };
const rolling = { showId: 'show', type: 'rolling', users: [ann] };
const result = { showId: 'show', type: 'showingResult', user: ann };

test.each<[string, (value: unknown) => boolean, object, object[]]>([
  ['a bolt', isLightingBolt, { type: 'lightingBolt', ts: 1, uid: 'ann' }, [{ uid: {} }]],
  [
    'an upvote',
    isUpvote,
    upvote,
    [
      { latestUpvoters: undefined },
      { latestUpvoters: [null] },
      { latestUpvoters: [{ firstName: { a: 1 } }] },
      { latestUpvoters: [{ lastNameInitial: 7 }] },
      { totalUpvotes: '2' },
      { docId: { toString: 7 } },
    ],
  ],
  [
    'a comment',
    isComment,
    { ...comment, mentions: [mention] },
    [
      { content: undefined },
      { content: { a: 1 } },
      { type: 'wave', wavingUser: 7 },
      { profile: { avatar: 7 } },
      { mentions: {} },
      { mentions: [{ ...mention, offset: '3' }] },
      { upvoteCount: {} },
      { type: 'badgeEarned' },
      { type: 'wave', wavedToUserIds: 7 },
      { type: 'gifting', receiver: { lastName: 7 } },
      { type: 'purchase', info: { purchaseProduct: { defaultImage: [] } } },
    ],
  ],
  ['a comment with null in place of mentions', isComment, { ...comment, mentions: null }, []],
  ['a wave with null in place of the user', isComment, { ...comment, type: 'wave', wavingUser: null }, []],
  [
    'a rolling random picker',
    isRandomPickerMessage,
    rolling,
    [{ users: undefined }, { users: [{ ...ann, avatar: 7 }] }],
  ],
  [
    'the result of a random picker',
    isRandomPickerMessage,
    result,
    [{ user: null }, { user: { ...ann, username: {} } }],
  ],
  [
    'a message that closes the random picker',
    isRandomPickerMessage,
    { showId: 'show', type: 'over' },
    [{ showId: 7 }],
  ],
])('%s is accepted, unless one of its fields is invalid', (_name, isMessage, message, damages) => {
  expect(isMessage(message)).toBe(true);
  const broken = [null, 7, [], ...damages.map((damage) => ({ ...message, ...damage }))];
  expect(broken.filter(isMessage)).toEqual([]);
});
