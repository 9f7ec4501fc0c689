import type { KesClipVideoInfo } from '@/domain/anyVideo/AnyVideo';
import type { PaginationState } from '@/services/paging/PaginationState';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useKesClipList } from '@/services/videos/useKesClipList';

/** The signed-in seller's clips. `useKesClipList` is typed for any video, but returns only clips here. */
export const useSellerClips = (pageSize: number) =>
  useKesClipList(
    { mode: 'seller', uid: useCurrentUserId() ?? '' },
    pageSize,
  ) as PaginationState<KesClipVideoInfo>;
