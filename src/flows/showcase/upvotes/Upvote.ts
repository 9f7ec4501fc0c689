import type { ShowComment } from '@/domain/show/ShowComment';
import type { ChatUpvoteMessage } from '@/domain/show/showMessages';

/** A comment and how often it was upvoted. */
export interface UpvotedComment {
  comment: ShowComment & { id: string };
  totalUpvotes: number;
}

/** An upvote of a comment that the viewer can see. */
export type Upvote = ChatUpvoteMessage & UpvotedComment;
