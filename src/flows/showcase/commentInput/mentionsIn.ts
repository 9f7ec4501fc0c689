import type { PendingMention } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import type { CommentMention } from '@/domain/show/ShowComment';

/** Returns the picked users with their positions in the text, without those whose name was edited out of it. */
export const mentionsIn = (content: string, pending: PendingMention[]): CommentMention[] =>
  pending.flatMap(({ mention, text }) => {
    const offset = content.indexOf(text);
    if (offset < 0) return [];
    const { userId, avatar, firstName, lastName, username } = mention;
    const profile = { avatar, firstName, lastNameInitial: lastName, username };
    return [{ userId, offset, length: text.length, profile }];
  });
