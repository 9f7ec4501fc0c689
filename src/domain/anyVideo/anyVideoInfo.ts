import type { Profile } from '@/domain/profile/Profile';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { type AnyVideo, AnyVideoType, type VideoListing } from './AnyVideo';
import { PlaybackId } from './PlaybackId';

interface AnyVideoInfo {
  videoId?: string;
  playbackId?: string;
  sellerId?: string;
  /** Where a product was opened, for analytics. */
  listingScene: string;
  relatedProfile?: Profile;
  /** The user whose name and picture the player shows. */
  primaryProfile?: Profile;
  listings: VideoListing[];
  defaultListing?: VideoListing;
  defaultListingImage?: string;
  /** Has only the show's id: the caller must load the rest. */
  currentShow?: CurrentShow;
}

const kindInfo = (video: AnyVideo): Partial<AnyVideoInfo> => {
  const { author } = video;
  switch (video.type) {
    case AnyVideoType.LiveStream:
      return {
        videoId: video.liveStreamId,
        playbackId: PlaybackId.liveShow(video.liveStreamId),
        sellerId: author?.id,
        currentShow: CurrentShow.LiveShow.create({ id: video.liveStreamId } as LiveStream),
      };
    case AnyVideoType.LiveReplay:
      return {
        videoId: video.liveStreamId,
        playbackId: PlaybackId.replay(video.liveStreamId),
        sellerId: author?.id,
        currentShow: CurrentShow.Replay.create({ id: video.liveStreamId } as LiveStream),
      };
    case AnyVideoType.UpcomingShow:
      return {
        videoId: video.upcomingShowId,
        playbackId: PlaybackId.upcomingShow(video.upcomingShowId),
        sellerId: author?.id,
        currentShow: CurrentShow.UpcomingShow.create({ id: video.upcomingShowId } as UpcomingShow),
      };
    case AnyVideoType.Clips:
      return {
        videoId: video.clipId,
        playbackId: PlaybackId.videoClip(video.clipId),
        sellerId: author?.id,
        listingScene: 'video_clip_page',
      };
    case AnyVideoType.Review:
      return {
        videoId: video.messageId,
        playbackId: PlaybackId.review(video.messageId),
        sellerId: video.to?.id,
        listingScene: 'order_review_page',
        relatedProfile: video.to,
        primaryProfile: video.to,
      };
    case AnyVideoType.ThankYou:
      return {
        videoId: video.messageId,
        playbackId: PlaybackId.thankYou(video.messageId),
        sellerId: video.sellerId,
        listingScene: 'order_thank_you_page',
        relatedProfile: video.to,
        primaryProfile: video.from,
      };
    default:
      return {};
  }
};

/** Returns the same information for every kind of video. */
export const anyVideoInfo = (video: AnyVideo): AnyVideoInfo => {
  const { author } = video;
  const listings = video.listings ?? [];
  const [defaultListing] = listings;
  return {
    listingScene: 'video_feed_page',
    relatedProfile: author,
    primaryProfile: author,
    listings,
    defaultListing,
    defaultListingImage: defaultListing?.defaultImage ?? defaultListing?.extraImages?.[0],
    ...kindInfo(video),
  };
};
