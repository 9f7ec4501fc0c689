import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { focusField } from '@/components/forms/focusField';
import { mentionRegex } from '@/flows/showcase/comments/mentionRegex';
import { usePersistFn } from '@/services/async/usePersistFn';
import type { MentionSuggestion } from './MentionSuggestion';
import { recentMentions$ } from './recentMentions$';

const MOST_RECENT = 3;

const nameOf = ({ username, firstName, lastName }: MentionSuggestion) =>
  username || [firstName, lastName].filter(Boolean).join(' ');

/** Returns a function that completes the mention being written, and remembers which user it means. */
export const usePickMention = () => {
  const { commentInput, commentText$, commentMentions$ } = useShowCaseContext();
  return usePersistFn((mention: MentionSuggestion) => {
    const text = `@${nameOf(mention)}`;
    const isOther = ({ userId }: { userId: string }) => userId !== mention.userId;
    commentMentions$.next([
      { mention, text },
      ...commentMentions$.value.filter((pending) => isOther(pending.mention)),
    ]);
    const recent = recentMentions$.value ?? [];
    recentMentions$.next([mention, ...recent.filter(isOther)].slice(0, MOST_RECENT));
    commentText$.next(commentText$.value.replace(mentionRegex, () => `${text} `));
    focusField(commentInput.current);
  });
};
