import { memo } from 'react';
import { Colors } from '@/components/look/Colors';
import { isKvr } from '@/domain/profile/isKvr';
import { isSeller } from '@/domain/profile/isSeller';
import { commentProfile } from '@/domain/show/commentInfo';
import type { ShowComment } from '@/domain/show/ShowComment';
import { CommentText } from './CommentText';

interface CommentBadgeProps {
  comment: ShowComment;
  storeSellerId: string | undefined;
}

const roleOf = ({ comment, storeSellerId }: CommentBadgeProps) => {
  const author = commentProfile(comment);
  if (storeSellerId === comment.userId) return { text: ' Host', color: Colors.Orange2 };
  if (isKvr(author)) return { text: ' Kvr', color: Colors.Orange2 };
  return isSeller(author) ? { text: ' Seller', color: Colors.Tiel } : undefined;
};

/** Marks the author as host, Kvr or seller, after their name. */
export const CommentBadge = memo((props: CommentBadgeProps) => {
  const role = roleOf(props);
  return role && <CommentText color={role.color}>{role.text}</CommentText>;
});
