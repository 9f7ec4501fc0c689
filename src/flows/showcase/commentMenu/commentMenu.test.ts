import type { Timestamp } from '@/domain/basics/Timestamp';
import type { ShowComment } from '@/domain/show/ShowComment';
import { makeBubble } from './bubble/makeBubble';
import {
  extendedCommentFromOriginalComment,
  getTextContentForCommentBubble,
  type PlainExtendedComment,
} from './ExtendedComment';
import { menuActionsFor } from './menuActionsFor';

const viewer = { isAuthor: false, isHost: false, isSignedIn: true, isCreator: false, canGiveBadges: false };
const visitor = { ...viewer, isSignedIn: false };
const host = { ...viewer, isHost: true, canGiveBadges: true };

test.each<[who: string, isLive: boolean, viewer: typeof host, actions: string]>([
  ['a visitor', true, visitor, 'report viewProfile mention'],
  ['a viewer', true, viewer, 'report viewProfile mention sendGift'],
  ['a viewer before the show', false, viewer, 'report viewProfile mention'],
  ['the author', true, { ...viewer, isAuthor: true }, 'viewProfile'],
  ['the host as author', true, { ...host, isAuthor: true }, 'viewProfile'],
  ['the host', true, host, 'viewProfile mention call sendItem sendBadge'],
  [
    'a host who sells what others make',
    true,
    { ...host, isCreator: true },
    'viewProfile mention call sendBadge',
  ],
  ['the host before the show', false, { ...host, canGiveBadges: false }, 'viewProfile mention'],
])('%s sees the expected actions in the comment menu (live: %s)', (_who, isLive, who, actions) => {
  expect(menuActionsFor(isLive, who).join(' ')).toBe(actions);
});

const createdAt = { toDate: () => new Date(0) } as Partial<Timestamp> as Timestamp;
const common = { id: 'c', createdAt, userId: 'ann', visibility: 'all' } as const;
const ann = { userId: 'ann', firstName: 'Ann', lastName: 'Lee' };
const mug = { name: 'Mug', defaultImage: 'mug.webp' };
const extend = (comment: ShowComment & { id: string }, isHostView = false) =>
  extendedCommentFromOriginalComment(comment, isHostView);

test('an extended comment contains the profile and the listing that it is about', () => {
  const bo = { userId: 'bo', firstName: 'Bo' };
  expect(extend({ ...common, type: 'gifting', sender: ann, receiver: bo, listing: mug })).toMatchObject({
    type: 'giftSent',
    profile: { id: 'ann', firstName: 'Ann' },
    recipient: { id: 'bo' },
    listing: { name: 'Mug', image: 'mug.webp' },
  });
  const info = { purchaseProduct: mug, purchaseProductId: 'mug' };
  expect(extend({ ...common, type: 'purchase', info })).toMatchObject({
    listing: { id: 'mug', name: 'Mug', listing: { id: 'mug', name: 'Mug' } },
  });
  const giveaway = { type: 'giveawayComment', status: 'created', giveawayItemId: 'g' } as const;
  expect(extend({ ...common, ...giveaway, seller: bo, sellerId: 'bo' })).toMatchObject({
    type: 'giveaway:created',
    profile: { id: 'bo' },
  });
});

test.each<[text: string, isHostView: boolean, Partial<ShowComment> & Pick<ShowComment, 'type'>]>([
  ['For the kiln', false, { type: 'tip', content: 'For the kiln' }],
  ['Which glaze?', false, { type: 'poll' as 'comment', content: 'Which glaze?' }],
  ['', false, { type: 'raid' as 'comment' }],
  ['', false, { type: 'poll' as 'comment', content: { question: 'Which glaze?' } as never }],
  ['First-time viewer', true, { type: 'userEnter', content: 'joined for the first time' }],
  ['Joined the show', false, { type: 'userEnter', content: 'joined for the first time' }],
  ['Ann L. waved 0 people to the show.', false, { type: 'wave', wavingUser: ann }],
  ['Ann L. waved one person to the show.', false, { type: 'wave', wavingUser: ann, wavedToUserIds: ['bo'] }],
])('a bubble reads "%s"', (text, isHostView, comment) => {
  const extended = extend({ ...common, ...comment } as ShowComment & { id: string }, isHostView);
  expect(getTextContentForCommentBubble(extended as PlainExtendedComment)).toBe(text);
});

test('the outline of a comment bubble stays within its image at any size', () => {
  const deg = Math.PI / 180;
  for (const [width, height] of [
    [345, 80],
    [60, 20],
    [20, 300],
  ] as const) {
    const shape = makeBubble(width, height, 18, 1, 48, 42, 75 * deg, 30 * deg, 4, 2);
    expect([shape.width, shape.height]).toEqual([width, height + shape.tipHeight]);
    const points = shape.d.match(/-?[\d.]+(?:e-?\d+)?/g)?.map(Number) ?? [];
    points.forEach((value, place) => {
      expect(value).toBeGreaterThanOrEqual(1);
      expect(value).toBeLessThanOrEqual((place % 2 ? shape.height : width) - 1);
    });
  }
});
