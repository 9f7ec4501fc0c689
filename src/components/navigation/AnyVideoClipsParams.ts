import type { BehaviorSubject } from 'rxjs';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';

/** The videos to swipe through: all of them, or a list that grows while it is watched. */
export type AnyVideoSource =
  | { type: 'list'; videos: AnyVideo[] }
  | { type: 'infinite-list'; videos$: () => BehaviorSubject<AnyVideo[]>; onLoadMore: () => unknown };

export interface AnyVideoClipsParams {
  source: AnyVideoSource;
  /** The video to begin with. */
  index?: number;
  /** Whether the owner of a video can edit and delete it there. */
  editable?: boolean;
  /** False hides the stack of products that the seller has for sale now. */
  productStack?: boolean;
  onUpdated?: (video: AnyVideo) => void;
  onDeleted?: (video: AnyVideo) => void;
}
