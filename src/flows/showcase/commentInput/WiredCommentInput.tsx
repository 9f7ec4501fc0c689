import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { focusField } from '@/components/forms/focusField';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import { mentionRegex } from '@/flows/showcase/comments/mentionRegex';
import { useAnnounceUserInteracted } from '@/flows/showcase/context/useAnnounceUserInteracted';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { CollapsibleCommentInput, type CollapsibleCommentInputProps } from './CollapsibleCommentInput';
import { usePostComment } from './usePostComment';

export const WiredCommentInput = (props: CollapsibleCommentInputProps) => {
  const { commentInput, commentText$ } = useShowCaseContext();
  const [text, setText] = useBehaviorSubject(commentText$);
  const postComment = usePostComment();
  useSetIQKeyboardManager(false);

  const beginMention = () => {
    setText((written) => `${written}@`);
    focusField(commentInput.current);
    AnalyticEvents.default.commentsChatMentionButtonPressed();
  };
  return (
    <CollapsibleCommentInput
      inputRef={commentInput}
      text={text}
      onChange={setText}
      onSubmit={() => postComment().catch(onErrorAlert)}
      focusOnTapWhenCollapsed
      onFocus={useAnnounceUserInteracted()}
      onMentionClicked={mentionRegex.test(text) ? undefined : beginMention}
      {...props}
    />
  );
};
