import type { FeedClip, FeedItem, FeedReview } from '@/api/models/feeds';
import type { ProfileItem, WireDate } from '@/api/models/records';
import { type AnyVideo, AnyVideoType, type ClipFileType } from '@/domain/anyVideo/AnyVideo';
import { isDisplayableClip } from '@/domain/anyVideo/isDisplayableClip';
import type { Profile } from '@/domain/profile/Profile';
import { storeListingItemToListing } from '@/services/converters/listings';
import { profileItemToProfile } from '@/services/converters/profiles';
import { timestampFromDate } from '@/services/converters/timestampFromDate';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import { listingsOfClip } from '@/services/videos/clipSearchResultItemToKesClipVideoInfo';

const debug = makeDebug('feeds', isDebugEnabled('videoFeeds'));

const personOf = (id: string, profile?: ProfileItem): Profile => ({
  id,
  ...(profile && profileItemToProfile(profile)),
});

const commonFields = ({ feedId, feedType, feedCreatedAt, author }: FeedItem) => ({
  key: feedId,
  createdAt: timestampFromDate(feedCreatedAt),
  author: author && personOf(author.userId, { ...author, id: author.userId }),
  extra: { feedType, feedId },
});

const startOf = (startsAt: WireDate | undefined) => {
  const date = typeof startsAt === 'string' ? new Date(startsAt) : timestampFromDate(startsAt)?.toDate();
  if (!date || Number.isNaN(date.getTime())) throw new Error('The show has no start');
  return date;
};

const reviewFields = (review: FeedReview) => {
  const { reviewId, userIdFrom, userIdTo, listingId, listingSnapshot } = review;
  return {
    id: reviewId,
    messageId: reviewId,
    transcodeStatus: 'transcode' as const,
    thumbnailURL: review.thumbnailURL,
    videoURL: review.videoURL,
    gifURL: review.gifURL,
    emoji: review.emoji,
    from: personOf(userIdFrom, review.userProfileFrom),
    to: personOf(userIdTo, review.userProfileTo),
    listings:
      listingId && listingSnapshot
        ? [storeListingItemToListing({ id: listingId, ...listingSnapshot })]
        : undefined,
  };
};

const isVideoFile = (path: string | undefined) => /\.(mp4|mov|webm)/i.test(path ?? '');

const clipFields = (clip: FeedClip) => {
  const { kesClipId, status, processedURL, videoURL, thumbnailURL } = clip;
  const isProcessed = status === 'processed';
  // The stored path replaces any path in `cdnUrl`.
  const addressOf = (path: string | undefined) =>
    path ? new URL(path.replace(/^\/*/, '/'), clip.cdnUrl).href : undefined;
  return {
    id: kesClipId,
    clipId: kesClipId,
    fileType: clip.fileType as ClipFileType,
    cdnUrl: clip.cdnUrl,
    status,
    videoTitle: clip.videoTitle,
    videoDescription: clip.videoDescription,
    originalVideoURL: videoURL,
    videoURL: addressOf((isProcessed && processedURL) || videoURL),
    videoCoverUrl: isProcessed && isVideoFile(thumbnailURL) ? addressOf(thumbnailURL) : undefined,
    thumbnailURL: isVideoFile(thumbnailURL) ? undefined : addressOf(thumbnailURL),
    gifURL: addressOf(clip.gifURL),
    listings: listingsOfClip(clip),
  };
};

const convert = (item: FeedItem): AnyVideo | undefined => {
  const common = commonFields(item);
  if (item.feedType === 'LIVE' || item.feedType === 'REPLAY') {
    const { liveStreamId, title, background, preview, masterPlaylist } = item.liveStream ?? {};
    if (!liveStreamId) return undefined;
    const show = {
      ...common,
      id: liveStreamId,
      liveStreamId,
      videoTitle: title,
      thumbnailURL: background ?? preview,
    };
    if (item.feedType === 'LIVE') return { ...show, type: AnyVideoType.LiveStream };
    return masterPlaylist ? { ...show, type: AnyVideoType.LiveReplay, masterPlaylist } : undefined;
  }
  if (item.feedType === 'PREVIEW') {
    const { upcomingShowId, title, coverImage, previewVideoURL, startsAt } = item.upcomingShow ?? {};
    if (!upcomingShowId) return undefined;
    return {
      ...common,
      type: AnyVideoType.UpcomingShow,
      id: upcomingShowId,
      upcomingShowId,
      videoTitle: title,
      thumbnailURL: coverImage,
      videoURL: previewVideoURL,
      startsAt: startOf(startsAt),
    };
  }
  if (item.feedType === 'REVIEW')
    return item.review && { ...common, type: AnyVideoType.Review, ...reviewFields(item.review) };
  if (item.feedType === 'KES_CLIP')
    return item.kesClip && isDisplayableClip(item.kesClip)
      ? { ...common, type: AnyVideoType.Clips, ...clipFields(item.kesClip) }
      : undefined;
  return undefined;
};

/** Returns undefined for anything that this version of the app can't show. */
export const feedItemToAnyVideo = (item: FeedItem): AnyVideo | undefined => {
  try {
    return convert(item);
  } catch (failure) {
    debug.error('error converting feed item to any video %s %O', failure, item);
    return undefined;
  }
};
