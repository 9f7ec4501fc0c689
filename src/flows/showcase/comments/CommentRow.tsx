import { memo, useMemo } from 'react';
import type { CommentSnapshot } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { WiredCommentCell } from './WiredCommentCell';

interface CommentRowProps {
  comment: CommentSnapshot;
  storeSellerId: string | undefined;
}

export const CommentRow = memo(({ comment, storeSellerId }: CommentRowProps) => {
  const data = useMemo(() => ({ ...comment.data(), id: comment.id }), [comment]);
  return <WiredCommentCell comment={data} storeSellerId={storeSellerId} />;
});
