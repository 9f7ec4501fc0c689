import type { ShowComment } from '@/domain/show/ShowComment';
import { holdBack } from './holdBack';

const comment = (id: string, ...mentioned: string[]) => {
  const mentions = mentioned.map((userId) => ({ userId, offset: 0, length: 1 }));
  return { id, data: () => ({ type: 'comment', mentions }) as Partial<ShowComment> as ShowComment };
};
const comments = [comment('5'), comment('4'), comment('3', 'me'), comment('2'), comment('1', 'me')];
const ids = (list: { id: string }[]) => list.map(({ id }) => id).join('');

test.each([
  { reading: 'the newest comment', anchor: undefined, shown: '54321', newCount: 0, newMentions: '' },
  { reading: 'older comments', anchor: '2', shown: '21', newCount: 3, newMentions: '3' },
  { reading: 'a comment that mentions them', anchor: '3', shown: '321', newCount: 2, newMentions: '' },
  {
    reading: 'a comment that is then hidden',
    anchor: 'gone',
    shown: '54321',
    newCount: 0,
    newMentions: '',
  },
])(
  'the right comments are shown and held back while the viewer reads $reading',
  ({ anchor, shown, newCount, newMentions }) => {
    const place = holdBack(comments, anchor, 'me');
    expect([ids(place.shown), place.newCount, ids(place.newMentions)]).toEqual([
      shown,
      newCount,
      newMentions,
    ]);
    expect(holdBack(comments, anchor, undefined).newMentions).toEqual([]);
  },
);
