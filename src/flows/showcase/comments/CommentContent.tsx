import { memo } from 'react';
import { splitByMentions } from '@/domain/show/commentInfo';
import type { CommentMention } from '@/domain/show/ShowComment';
import { CommentText } from './CommentText';

interface CommentContentProps {
  content: string;
  mentions?: CommentMention[] | null;
  onSelect: (mention: CommentMention) => void;
}

/** A message in which mentioned names stand out and can be pressed. */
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
