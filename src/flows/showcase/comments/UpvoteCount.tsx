import type { Observable } from 'rxjs';
import { Colors } from '@/components/look/Colors';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { CommentText } from './CommentText';

interface UpvoteCountProps {
  upvoteCount$: Observable<number>;
  /** The count when the comment was loaded; shown until a live one arrives. */
  stored?: number;
}

export const UpvoteCount = ({ upvoteCount$, stored }: UpvoteCountProps) => {
  const count = useLocalObservable(() => upvoteCount$, [upvoteCount$], 0) || stored || null;
  const text = count && ` x${count}`;
  return (
    text && (
      <CommentText type="strong" color={Colors.Lime}>
        {text}
      </CommentText>
    )
  );
};
