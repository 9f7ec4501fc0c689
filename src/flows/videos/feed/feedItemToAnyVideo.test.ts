import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import type { FeedItem } from '@/api/models/feeds';
import { provideCloud } from '@/services/cloud';
import type { ClipMetaData } from '@/services/videos/ClipMediaItem';
import { clipSearchResultItemToKesClipVideoInfo } from '@/services/videos/clipSearchResultItemToKesClipVideoInfo';
import { feedItemToAnyVideo } from './feedItemToAnyVideo';

provideCloud(openClient(createHub()));

const feed = {
  feedId: 'f1',
  feedCreatedAt: '2031-05-06T15:00:00Z',
  author: { userId: 'ines', storeFrontName: 'Moss & Clay' },
};
const clip = (kesClip: object): FeedItem => ({
  ...feed,
  feedType: 'KES_CLIP',
  kesClip: { kesClipId: 'c1', cdnUrl: 'https://cdn.test/old/path', status: 'processed', ...kesClip },
});

test('a clip plays the processed file once it is ready, with a URL on its CDN', () => {
  const paths = { videoURL: 'raw/a.mov', processedURL: '/done/a.webm', thumbnailURL: '/done/a.jpg' };
  expect(feedItemToAnyVideo(clip(paths))).toMatchObject({
    type: 'clips',
    id: 'c1',
    author: { id: 'ines', storeFrontName: 'Moss & Clay' },
    videoURL: 'https://cdn.test/done/a.webm',
    originalVideoURL: 'raw/a.mov',
    thumbnailURL: 'https://cdn.test/done/a.jpg',
    videoCoverUrl: undefined,
    listings: [],
    extra: { feedType: 'KES_CLIP', feedId: 'f1' },
  });
  expect(feedItemToAnyVideo(clip({ ...paths, status: 'uploaded' }))?.videoURL).toBe(
    'https://cdn.test/raw/a.mov',
  );
});

test('an invalid product is left out of its clip', () => {
  const metaData = {
    products: [
      null,
      { id: 'x', name: { a: 1 } },
      { id: 'y', name: 'Seven', variants: 7 },
      { id: 'mug', name: 'Mug', price: 28, variants: [{ id: 'blue', price: 30 }] },
    ],
  } as ClipMetaData;
  const converted = [
    feedItemToAnyVideo(clip(metaData)),
    clipSearchResultItemToKesClipVideoInfo({ metaIdentifier: 'c1', metaData }),
  ];
  for (const video of converted) expect(video?.listings?.map(({ id }) => id)).toEqual(['mug']);
});

test.each(['MP4', 'webm'])(
  'a %s video as thumbnail becomes the moving cover once the clip is processed',
  (kind) => {
    const film = { thumbnailURL: `done/cover.${kind}` };
    expect(feedItemToAnyVideo(clip(film))).toMatchObject({
      videoCoverUrl: `https://cdn.test/done/cover.${kind}`,
      thumbnailURL: undefined,
    });
    expect(feedItemToAnyVideo(clip({ ...film, status: 'uploaded' }))).toMatchObject({
      videoCoverUrl: undefined,
      thumbnailURL: undefined,
    });
  },
);

test('a review contains its author, the seller and the product', () => {
  const review = {
    reviewId: 'r1',
    userIdFrom: 'ada',
    userProfileFrom: { id: 'ada', firstName: 'Ada' },
    userIdTo: 'ines',
    listingId: 'mug',
    listingSnapshot: { name: 'Mug' },
  };
  expect(feedItemToAnyVideo({ ...feed, feedType: 'REVIEW', review })).toMatchObject({
    type: 'review',
    from: { id: 'ada', firstName: 'Ada' },
    to: { id: 'ines' },
    listings: [{ id: 'mug', name: 'Mug' }],
  });
});

test.each<[string, FeedItem]>([
  ['a replay without a recording', { ...feed, feedType: 'REPLAY', liveStream: { liveStreamId: 's' } }],
  ['a preview without a start', { ...feed, feedType: 'PREVIEW', upcomingShow: { upcomingShowId: 'u' } }],
  [
    'a preview with an invalid start',
    { ...feed, feedType: 'PREVIEW', upcomingShow: { upcomingShowId: 'u', startsAt: 'soon' } },
  ],
  ['a clip without a CDN', clip({ cdnUrl: undefined, videoURL: '/a.mp4' })],
  ['a clip whose title is not a string', clip({ videoTitle: { a: 1 } })],
  ['an item of an unknown type', { ...feed, feedType: 'POEM' } as unknown as FeedItem],
])('%s is left out', (_, item) => expect(feedItemToAnyVideo(item)).toBeUndefined());
