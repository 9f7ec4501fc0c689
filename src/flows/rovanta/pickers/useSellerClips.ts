import type { KesClipVideoInfo } from '@/domain/anyVideo/AnyVideo';
import type { PaginationState } from '@/services/paging/PaginationState';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useKesClipList } from '@/services/videos/useKesClipList';

/** The signed-in seller's clips. The list is typed for any video, but holds nothing else. */
export const useSellerClips = (pageSize: number) =>
  useKesClipList(
    { mode: 'seller', uid: useCurrentUserId() ?? '' },
    pageSize,
  ) as PaginationState<KesClipVideoInfo>;
