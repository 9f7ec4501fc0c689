import type { KesClipVideoInfo } from '@/domain/anyVideo/AnyVideo';

/** What an edit sends back unchanged. The service keeps paths, where the record has whole addresses. */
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
