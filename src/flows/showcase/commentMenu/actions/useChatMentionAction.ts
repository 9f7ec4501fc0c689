import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { focusField } from '@/components/forms/focusField';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';

/** Returns a function that mentions the user in the comment that is being written. */
export const useChatMentionAction = (user: Profile) => {
  const { commentInput, commentMentions$, commentText$ } = useShowCaseContext();
  return usePersistFn(() => {
    const { id: userId, avatar, firstName, lastName } = user;
    const text = `@${user.username || screenNameOrNicknameWithInitial(user)}`;
    AnalyticEvents.default.commentsActionMenuActionTaken({ type: 'mention' });
    commentText$.next(`${commentText$.value}${text} `);
    commentMentions$.next([
      ...commentMentions$.value.filter(({ mention }) => mention.userId !== userId),
      { mention: { userId, avatar, username: text, firstName, lastName }, text },
    ]);
    focusField(commentInput.current);
  });
};
