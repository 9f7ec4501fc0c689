import type { Timestamp } from '@/domain/basics/Timestamp';
import { commentImageEntity, commentPlainTextContent, commentProfile, splitByMentions } from './commentInfo';
import { describeComment } from './describeComment';
import type { CommentMention, ShowComment } from './ShowComment';

const createdAt = { toDate: () => new Date(0) } as Partial<Timestamp> as Timestamp;
const common = { createdAt, userId: 'ann', visibility: 'all' } as const;
const ann = { userId: 'ann', firstName: 'Ann', lastName: 'Lee' };
const bo = { userId: 'bo', firstName: 'Bo', username: 'bo_draws' };
const mug = { name: 'Mug', defaultImage: 'mug.webp' };
const readByHost = { userId: 'host', storeSellerId: 'host' };
const readByGuest = { userId: 'cy', storeSellerId: 'host' };
const readByVisitor = { userId: undefined, storeSellerId: undefined };

test.each<[ShowComment, reader: Parameters<typeof describeComment>[1], text: string]>([
  [
    { ...common, type: 'gifting', sender: ann, receiver: bo, listing: mug },
    readByGuest,
    'Sent A To bo_draws',
  ],
  [{ ...common, type: 'tip', info: { tipAmount: 5 } }, readByGuest, '$5.00'],
  [{ ...common, type: 'tip' }, readByGuest, '$0.00'],
  [{ ...common, type: 'purchase', info: { purchaseProduct: mug, purchaseQuantity: 1 } }, readByGuest, 'Mug'],
  [{ ...common, type: 'purchase', info: { purchaseQuantity: 3 } }, readByGuest, '3x Product'],
  [{ ...common, type: 'userFollow', followingUser: bo }, readByGuest, 'Followed bo_draws'],
  [{ ...common, type: 'userFollow' }, { ...readByGuest, storeName: 'Mugs & Co' }, 'Followed Mugs & Co'],
  [{ ...common, type: 'userFollow' }, readByGuest, 'Followed the seller'],
  [{ ...common, type: 'userEnter', inviteBy: bo }, readByHost, 'Was invited by bo_draws'],
  [{ ...common, type: 'userEnter', content: 'first time' }, readByHost, '1st Time Viewer'],
  [{ ...common, type: 'userEnter', content: 'first time' }, readByGuest, 'Joined'],
  [{ ...common, type: 'userEnter', content: 'first time' }, readByVisitor, 'Joined'],
  [{ ...common, type: 'share' }, readByGuest, 'Shared this show'],
  [
    { ...common, type: 'wave', wavingUser: ann, wavedToUserIds: ['bo'] },
    readByGuest,
    'Ann L. waved one person to the show.',
  ],
  [{ ...common, type: 'wave', wavingUser: ann }, readByGuest, 'Ann L. waved 0 people to the show.'],
  [
    { ...common, type: 'wavedToUserEnter', wavedToUser: bo, wavingUser: ann },
    readByGuest,
    'Bo was waved over by Ann L.',
  ],
  [{ ...common, type: 'wave', wavingUser: null }, readByGuest, ' waved 0 people to the show.'],
  [
    { ...common, type: 'badgeEarned', userBadge: { id: '1', badgeId: '1', storeId: 'host' } },
    readByGuest,
    'Just earned a badge',
  ],
  [
    {
      ...common,
      type: 'giveawayComment',
      status: 'canceled',
      giveawayItemId: '1',
      giveawayItem: { title: 'Vase' },
    },
    readByGuest,
    'Cancelled Vase',
  ],
  [
    {
      ...common,
      type: 'giveawayComment',
      status: 'extended' as 'created',
      giveawayItemId: '1',
      giveawayItem: { title: 'Vase' },
    },
    readByGuest,
    ' Vase',
  ],
  [{ ...common, type: 'comment', content: 'hello' }, readByGuest, ''],
  [{ ...common, type: 'dance' as 'share' }, readByGuest, ''],
  [{ ...common, type: 'poll' as 'share', content: 'Which glaze?' }, readByGuest, 'Which glaze?'],
  [{ ...common, type: 'poll' as 'share', content: { question: 'Which glaze?' } as never }, readByGuest, ''],
])('the comment %j has the right text', (comment, reader, text) => {
  const parts = describeComment(comment, reader);
  expect(parts.map((part) => part.text).join('')).toBe(text);
});

test('a comment shows the acting user and the item that it is about', () => {
  const giveaway: ShowComment = {
    ...common,
    type: 'giveawayComment',
    status: 'userJoined',
    giveawayItemId: '1',
    giveawayItem: { title: 'Vase', coverImage: 'vase.webp' },
    seller: bo,
  };
  expect(commentProfile(giveaway)).toBe(bo);
  expect(commentProfile({ ...giveaway, entrant: ann })).toBe(ann);
  expect(commentImageEntity(giveaway)).toEqual({ name: 'Vase', image: 'vase.webp' });
  expect(commentPlainTextContent(giveaway)).toBe('Entered giveaway: Vase');
  expect(commentProfile({ ...common, type: 'wave' })).toEqual({});
});

test('mentions are split out in the order of the text, also after emoji, and overlapping ones only once', () => {
  const content = '🎉 hi @ann and @bo!';
  const mention = (name: string, length = name.length): CommentMention => ({
    userId: name,
    offset: content.indexOf(name),
    length,
  });
  const parts = splitByMentions(content, [mention('@bo'), mention('@ann'), mention('ann', 5)]);
  expect(parts.map(({ text, mention: found }) => (found ? `[${text}]` : text))).toEqual([
    '🎉 hi ',
    '[@ann]',
    ' and ',
    '[@bo]',
    '!',
  ]);
  for (const none of [undefined, null]) expect(splitByMentions('plain', none)).toEqual([{ text: 'plain' }]);
  expect(splitByMentions('hi', Array(20_000).fill(mention('', 0))).length).toBeLessThan(200);
});
