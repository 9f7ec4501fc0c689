import { type AnyVideo, AnyVideoType } from '@/domain/anyVideo/AnyVideo';
import {
  type AnyShow,
  anyClipToAnyShow,
  isAnyShowAnyVideoClip,
  isAnyShowCase,
  liveStreamToAnyShow,
  replayToAnyShow,
  sellerToAnyShow,
  upcomingShowToAnyShow,
  videoClipToAnyShow,
} from './AnyShow';
import { CurrentShow } from './CurrentShow';
import type { LiveStream } from './LiveStream';
import type { Store } from './Store';
import type { UpcomingShow } from './UpcomingShow';

const noon = new Date(2025, 5, 1, 12);
const at = (date: Date) => ({
  seconds: date.getTime() / 1000,
  nanoseconds: 0,
  toDate: () => date,
  toMillis: () => date.getTime(),
});

const ines = { id: 'ines', avatar: 'ines.webp' };
const stream = { id: 'kiln', background: 'studio.webp', createdAt: at(noon) } as LiveStream;
const announced = { id: 'next', startsAt: at(noon) } as UpcomingShow;
const clip = { key: 'c', id: 'c', clipId: 'c', type: AnyVideoType.Clips, thumbnailURL: 'mug.webp' } as const;
const reelOf = (store: Partial<Store>) =>
  sellerToAnyShow(CurrentShow.Seller.create(ines, store as Store)).coverUrl;

test.each([
  ['a reel', reelOf({ evergreenVideo: { previewImageURL: 'reel.webp' } }), 'reel.webp'],
  ['a reel without an image', reelOf({ evergreenVideo: { previewImageURL: '' } }), 'ines.webp'],
  [
    'a live show that was announced',
    liveStreamToAnyShow({ ...stream, upcomingShow: { ...announced, coverImage: '' } }).coverUrl,
    '',
  ],
  ['a live show that was not announced', liveStreamToAnyShow(stream).coverUrl, 'studio.webp'],
  [
    'an upcoming show',
    upcomingShowToAnyShow({ ...announced, originalCoverImage: 'full.webp' }).coverUrl,
    'full.webp',
  ],
])('%s has the right cover image', (_, cover, expected) => expect(cover).toBe(expected));

test('a clip without a date counts as new', () => {
  const before = Date.now();
  expect(videoClipToAnyShow(clip).timestamp.getTime()).toBeGreaterThanOrEqual(before);
  expect(replayToAnyShow(stream).timestamp).toBe(noon);
});

test('every item opens either in the show room or in the video player', () => {
  const items: AnyShow[] = [
    liveStreamToAnyShow(stream),
    upcomingShowToAnyShow(announced),
    videoClipToAnyShow(clip),
    anyClipToAnyShow(clip satisfies AnyVideo),
  ];
  expect(items.map(isAnyShowCase)).toEqual([true, true, false, false]);
  expect(items.map(isAnyShowAnyVideoClip)).toEqual([false, false, true, true]);
});
