import { memo } from 'react';
import { describeComment } from '@/domain/show/describeComment';
import type { ShowComment } from '@/domain/show/ShowComment';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { CommentText } from './CommentText';

interface CommentDescriptionProps {
  comment: ShowComment;
  storeSellerId: string | undefined;
  storeName?: string;
}

/** Describes an event, such as a purchase, in one line. */
export const CommentDescription = memo(({ comment, storeSellerId, storeName }: CommentDescriptionProps) => {
  const userId = useCurrentUserId();
  return (
    <CommentText numberOfLines={1}>
      {describeComment(comment, { userId, storeSellerId, storeName }).map(({ text, as }) => (
        <CommentText key={text} {...(as === 'icon' ? { style: { fontFamily: 'Font-Icons' } } : { type: as })}>
          {text}
        </CommentText>
      ))}
    </CommentText>
  );
});
