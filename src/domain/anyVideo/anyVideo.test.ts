import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { ShowEvent } from '@/domain/show/ShowEvent';
import type { Store } from '@/domain/show/Store';
import { type AnyVideo, AnyVideoType, ClipFileType } from './AnyVideo';
import { anyVideoInfo } from './anyVideoInfo';
import {
  canAnyVideoBeBlocked,
  isAnyVideoDeletable,
  isAnyVideoEditable,
  isAnyVideoReportable,
  isAnyVideoShareable,
  isOwnerOfAnyVideo,
} from './anyVideoRights';
import { PlaybackId } from './PlaybackId';

const [mia, ines] = [{ id: 'mia' }, { id: 'ines' }];
const video = { key: 'k', id: '1' };
const live: AnyVideo = { ...video, type: AnyVideoType.LiveStream, liveStreamId: '1', author: ines };
const message = { ...video, messageId: '1', author: mia, from: mia, to: ines };
const review: AnyVideo = { ...message, type: AnyVideoType.Review };
const thanks: AnyVideo = {
  ...message,
  type: AnyVideoType.ThankYou,
  author: ines,
  from: ines,
  to: mia,
  sellerId: 'ines',
};
const clip: AnyVideo = { ...video, type: AnyVideoType.Clips, clipId: '1', author: ines };
const shopifyClip: AnyVideo = { ...clip, fileType: ClipFileType.ShopifyClips };
const partnerClip: AnyVideo = { ...clip, fileType: ClipFileType.zqClips };

it('returns the seller of every video and the profile that it is about', () => {
  const seller = (of: AnyVideo) => anyVideoInfo(of).sellerId;
  expect([live, review, thanks, clip].map(seller)).toEqual(['ines', 'ines', 'ines', 'ines']);
  expect(anyVideoInfo(review)).toMatchObject({ primaryProfile: ines, relatedProfile: ines });
  expect(anyVideoInfo(thanks)).toMatchObject({ primaryProfile: ines, relatedProfile: mia });
});

it('uses the first product of a clip, with any image that it has', () => {
  const listings = [{ id: 'mug', extraImages: ['in-hands.webp'] }, { id: 'vase' }];
  expect(anyVideoInfo({ ...clip, listings })).toMatchObject({
    defaultListing: { id: 'mug' },
    defaultListingImage: 'in-hands.webp',
  });
  expect(anyVideoInfo(clip)).toMatchObject({ listings: [], defaultListing: undefined });
});

it('uses the same playback id for a video in the feed and in the show room', () => {
  const stream = { id: '1' } as LiveStream;
  expect(anyVideoInfo(live).playbackId).toBe(PlaybackId.show(CurrentShow.LiveShow.create(stream)));
  expect(anyVideoInfo(thanks).playbackId).toBe('thankYou-1');
  expect(PlaybackId.show(CurrentShow.Seller.create(ines, { id: 'ines' } as Store))).toBe('reel-ines');
  expect(PlaybackId.show(CurrentShow.Event.create({ id: 'market' } as ShowEvent))).toBe('event-market');
});

it.each([
  { kind: 'live show', of: live, rights: 'share report' },
  { kind: 'review', of: review, rights: 'edit delete share report block' },
  { kind: 'thank-you', of: thanks, rights: 'delete share report' },
  { kind: 'clip', of: clip, rights: 'edit delete share report block' },
  { kind: 'clip of a partner shop', of: partnerClip, rights: 'edit delete share report block' },
  { kind: 'clip of a Shopify shop', of: shopifyClip, rights: 'edit delete block' },
])('allows these actions on a $kind: $rights', ({ of, rights }) => {
  const granted = {
    edit: isAnyVideoEditable(of),
    delete: isAnyVideoDeletable(of),
    share: isAnyVideoShareable(of),
    report: isAnyVideoReportable(of),
    block: canAnyVideoBeBlocked(of),
  };
  expect(
    Object.entries(granted)
      .flatMap(([right, isGranted]) => (isGranted ? right : []))
      .join(' '),
  ).toBe(rights);
});

it('treats nobody as the owner of a video without an author', () => {
  expect(isOwnerOfAnyVideo({ ...clip, author: undefined }, undefined)).toBe(false);
  expect(isOwnerOfAnyVideo(clip, 'ines')).toBe(true);
});
