import type { PendingMention } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import type { CommentMention } from '@/domain/show/ShowComment';

/** Where the picked people stand in the text; those who were edited out of it are not mentioned. */
export const mentionsIn = (content: string, pending: PendingMention[]): CommentMention[] =>
  pending.flatMap(({ mention, text }) => {
    const offset = content.indexOf(text);
    if (offset < 0) return [];
    const { userId, avatar, firstName, lastName, username } = mention;
    const profile = { avatar, firstName, lastNameInitial: lastName, username };
    return [{ userId, offset, length: text.length, profile }];
  });
