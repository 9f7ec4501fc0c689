import type { KesClipVideoInfo } from '@/domain/anyVideo/AnyVideo';

/** The fields that an edit sends back unchanged. The service stores paths, but the record has full URLs. */
export const editedClipFields = (video: KesClipVideoInfo) => {
  const { id, status, available, createdAt, cdnUrl, videoURL, thumbnailURL, videoCoverUrl } = video;
  const pathOf = (address: string | undefined) => (cdnUrl && address?.split(cdnUrl)[1]) || address;
  return {
    id,
    status,
    available,
    createdAt,
    videoURL: pathOf(videoURL),
    thumbnailURL: pathOf(thumbnailURL ?? videoCoverUrl),
    videoCoverUrl: pathOf(videoCoverUrl),
  };
};
