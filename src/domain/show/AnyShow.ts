import type { AnyVideo, KesClipVideoInfo, VideoMessageInfo } from '@/domain/anyVideo/AnyVideo';
import { anyVideoInfo } from '@/domain/anyVideo/anyVideoInfo';
import { CurrentShow, type CurrentShowOf } from './CurrentShow';
import type { LiveStream } from './LiveStream';
import type { UpcomingShow } from './UpcomingShow';

interface Item {
  id: string;
  /** A still picture. */
  coverUrl?: string;
  /** When the show, video or store was created. */
  timestamp: Date;
}
interface VideoItem extends Item {
  /** Moving covers: a short video, and an animated image. */
  videoCoverUrl?: string;
  gifCoverUrl?: string;
  /** The image of the video's first product. */
  listingDefaultImage?: string;
}

/** One tile among the shows and videos of a profile. */
export type AnyShow =
  | (Item & { type: 'storeReel'; show: CurrentShowOf<'seller'> })
  | (Item & { type: 'liveShow'; liveStreamId: string; show: CurrentShowOf<'liveShow'> })
  | (Item & { type: 'upcomingShow'; upcomingShowId: string; date: Date; show: CurrentShowOf<'upcomingShow'> })
  | (Item & { type: 'replay'; liveStreamId: string; show: CurrentShowOf<'replay'> })
  | (VideoItem & { type: 'anyClip'; video: AnyVideo })
  | (VideoItem & { type: 'videoClip'; clipId: string; video: KesClipVideoInfo })
  | (VideoItem & { type: 'review'; reviewId: string; video: VideoMessageInfo });
export type AnyShowOf<Type extends AnyShow['type']> = Extract<AnyShow, { type: Type }>;

/** These items open in the show room; all others open in the video player. */
export const isAnyShowCase = (item: AnyShow) => 'show' in item;
export const isAnyShowAnyVideoClip = (item: AnyShow) => 'video' in item;
export const isAnyShowVideoClip = (item: AnyShow) => item.type === 'videoClip';
export const isAnyShowOrderReview = (item: AnyShow) => item.type === 'review';

export const sellerToAnyShow = (show: CurrentShowOf<'seller'>): AnyShowOf<'storeReel'> => {
  const { seller, store } = show;
  return {
    type: 'storeReel',
    id: seller.id,
    coverUrl: store.evergreenVideo?.previewImageURL || store.defaultCoverImage || seller.avatar,
    timestamp: store.createdAt?.toDate() ?? new Date(),
    show,
  };
};

const streamItem = ({ id, upcomingShow, background, createdAt }: LiveStream) => ({
  id,
  liveStreamId: id,
  coverUrl: upcomingShow?.coverImage ?? background,
  timestamp: createdAt?.toDate() ?? new Date(),
});

export const liveStreamToAnyShow = (stream: LiveStream): AnyShowOf<'liveShow'> => ({
  type: 'liveShow',
  ...streamItem(stream),
  show: CurrentShow.LiveShow.create(stream),
});

export const replayToAnyShow = (stream: LiveStream): AnyShowOf<'replay'> => ({
  type: 'replay',
  ...streamItem(stream),
  show: CurrentShow.Replay.create(stream),
});

export const upcomingShowToAnyShow = (upcomingShow: UpcomingShow): AnyShowOf<'upcomingShow'> => ({
  type: 'upcomingShow',
  id: upcomingShow.id,
  upcomingShowId: upcomingShow.id,
  coverUrl: upcomingShow.coverImage ?? upcomingShow.originalCoverImage,
  date: upcomingShow.startsAt.toDate(),
  timestamp: upcomingShow.createdAt?.toDate() ?? new Date(),
  show: CurrentShow.UpcomingShow.create(upcomingShow),
});

const videoItem = <Video extends AnyVideo>(video: Video) => ({
  id: video.id,
  coverUrl: video.thumbnailURL,
  videoCoverUrl: video.videoCoverUrl,
  gifCoverUrl: video.gifURL,
  listingDefaultImage: anyVideoInfo(video).defaultListingImage,
  timestamp: video.createdAt?.toDate() ?? new Date(),
  video,
});

export const anyClipToAnyShow = (video: AnyVideo): AnyShowOf<'anyClip'> => ({
  type: 'anyClip',
  ...videoItem(video),
});

export const videoClipToAnyShow = (video: KesClipVideoInfo): AnyShowOf<'videoClip'> => ({
  type: 'videoClip',
  clipId: video.id,
  ...videoItem(video),
});

export const videoReviewToAnyShow = (video: VideoMessageInfo): AnyShowOf<'review'> => ({
  type: 'review',
  reviewId: video.id,
  ...videoItem(video),
});
