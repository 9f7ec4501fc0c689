import type { ReactElement, Ref } from 'react';
import type { CommentSnapshot } from '@/appComponents/showSheet/ShowCaseNavigatorContext';

/** In points. A viewer who has scrolled further than this from the newest comment is reading older ones. */
export const SCROLLED_UP = 100;

export interface CommentListHandle {
  scrollToNewMessage(): void;
}
export interface CommentListProps {
  ref?: Ref<CommentListHandle>;
  /** Newest first. The list shows the newest at the bottom. */
  data: CommentSnapshot[];
  hasMore: boolean;
  isLoading: boolean;
  onLoadMore: () => void;
  /** Shown in place of older comments that could not be loaded. */
  failure?: ReactElement;
  onScrolledUpStateChanged: (isScrolledUp: boolean) => void;
  storeSellerId: string | undefined;
}
