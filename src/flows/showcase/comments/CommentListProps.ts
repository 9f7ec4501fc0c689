import type { ReactElement, Ref } from 'react';
import type { CommentSnapshot } from '@/appComponents/showSheet/ShowCaseNavigatorContext';

/** So far from the newest comment somebody reads older ones, in points. */
export const SCROLLED_UP = 100;

export interface CommentListHandle {
  scrollToNewMessage(): void;
}
export interface CommentListProps {
  ref?: Ref<CommentListHandle>;
  /** The newest first; it stands at the bottom. */
  data: CommentSnapshot[];
  hasMore: boolean;
  isLoading: boolean;
  onLoadMore: () => void;
  /** In place of older comments that could not be loaded. */
  failure?: ReactElement;
  onScrolledUpStateChanged: (isScrolledUp: boolean) => void;
  storeSellerId: string | undefined;
}
