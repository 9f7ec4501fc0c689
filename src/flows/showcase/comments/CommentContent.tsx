import { memo } from 'react';
import { splitByMentions } from '@/domain/show/commentInfo';
import type { CommentMention } from '@/domain/show/ShowComment';
import { CommentText } from './CommentText';

interface CommentContentProps {
  content: string;
  mentions?: CommentMention[];
  onSelect: (mention: CommentMention) => void;
}

/** A message in which the names of others stand out and lead to them. */
export const CommentContent = memo(({ content, mentions, onSelect }: CommentContentProps) => (
  <CommentText type="message">
    {splitByMentions(content, mentions).map(({ text, mention }) =>
      mention ? (
        <CommentText key={mention.offset} type="strong" onPress={() => onSelect(mention)}>
          {text}
        </CommentText>
      ) : (
        text
      ),
    )}
  </CommentText>
));
