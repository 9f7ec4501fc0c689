import type { VideoMessageInfo } from '@/domain/anyVideo/AnyVideo';
import type { OrderVideoReviewEmoji } from '@/domain/enums/videoMessages';
import type { Order } from './Order';

export interface ReviewContent {
  emoji: OrderVideoReviewEmoji;
  videoURL: string;
}

export interface ReviewRequest {
  order: Order;
  /** The review to change; without one a new review is made. */
  message?: VideoMessageInfo;
  /** Called with the new content once the review has been created or changed. */
  onFinish?: (review: ReviewContent) => void;
}
