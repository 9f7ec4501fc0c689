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
  ['a reel without a picture', reelOf({ evergreenVideo: { previewImageURL: '' } }), 'ines.webp'],
  [
    'an announced show on air',
    liveStreamToAnyShow({ ...stream, upcomingShow: { ...announced, coverImage: '' } }).coverUrl,
    '',
  ],
  ['any other show on air', liveStreamToAnyShow(stream).coverUrl, 'studio.webp'],
  [
    'an announced show',
    upcomingShowToAnyShow({ ...announced, originalCoverImage: 'full.webp' }).coverUrl,
    'full.webp',
  ],
])('%s shows its cover', (_, cover, expected) => expect(cover).toBe(expected));

test('an item without a date of its own counts as new', () => {
  const before = Date.now();
  expect(videoClipToAnyShow(clip).timestamp.getTime()).toBeGreaterThanOrEqual(before);
  expect(replayToAnyShow(stream).timestamp).toBe(noon);
});

test('everything opens either in the show room or in the player', () => {
  const items: AnyShow[] = [
    liveStreamToAnyShow(stream),
    upcomingShowToAnyShow(announced),
    videoClipToAnyShow(clip),
    anyClipToAnyShow(clip satisfies AnyVideo),
  ];
  expect(items.map(isAnyShowCase)).toEqual([true, true, false, false]);
  expect(items.map(isAnyShowAnyVideoClip)).toEqual([false, false, true, true]);
});
