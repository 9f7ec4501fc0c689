import {
  type AnyVideo,
  AnyVideoType,
  ClipFileType,
  type KesClipVideoInfo,
  type VideoMessageInfo,
} from './AnyVideo';

const { Clips, Review, ThankYou } = AnyVideoType;

export const isOrderVideo = (video: AnyVideo): video is VideoMessageInfo =>
  video.type === Review || video.type === ThankYou;
export const isOrderReviewVideo = (video: AnyVideo) => video.type === Review;
export const isOrderThankYouVideo = (video: AnyVideo) => video.type === ThankYou;
export const isKesClipVideo = (video: AnyVideo): video is KesClipVideoInfo => video.type === Clips;
export const isShopifyVideoClip = (video: AnyVideo) =>
  isKesClipVideo(video) && video.fileType === ClipFileType.ShopifyClips;

/** A signed-out user doesn't own a video without an author, although both ids are undefined. */
export const isOwnerOfAnyVideo = ({ author }: AnyVideo, userId: string | null | undefined) =>
  Boolean(userId) && author?.id === userId;

/** Depends only on the kind of video, not on the user's own rights: check those separately. */
export const isAnyVideoEditable = ({ type }: AnyVideo) => type === Clips || type === Review;
export const isAnyVideoDeletable = (video: AnyVideo) => isKesClipVideo(video) || isOrderVideo(video);
export const isAnyVideoShareable = (video: AnyVideo) => !isShopifyVideoClip(video);
export const isAnyVideoReportable = (video: AnyVideo) => !isShopifyVideoClip(video);
export const canAnyVideoBeBlocked = isAnyVideoEditable;
