import type { ClipMediaItem } from '@/services/videos/ClipMediaItem';
import { clipSearchResultItemToKesClipVideoInfo } from '@/services/videos/clipSearchResultItemToKesClipVideoInfo';

export interface ClipAddress {
  sellerId: string;
  clipId: string;
}

export const loadLinkedClip = async (
  find: (sellerId: string, clipId: string) => Promise<ClipMediaItem | undefined>,
  { sellerId, clipId }: ClipAddress,
  missing: string,
) => {
  const clip = await find(sellerId, clipId);
  if (!clip) throw new Error(missing);
  return clipSearchResultItemToKesClipVideoInfo(clip);
};
