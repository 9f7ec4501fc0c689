import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import type { Documents } from '@backend/market';
import type { CommentMention } from '@/domain/show/ShowComment';

/** Adds the profile fields that the app shows for the mentioned user. */
export const withProfile = (
  documents: Documents,
  { userId, offset, length }: Omit<CommentMention, 'profile'>,
): CommentMention => {
  const { avatar, firstName, lastName, username } = profileCopy(documents, userId);
  const profile = { avatar, firstName, lastNameInitial: lastName?.charAt(0), username };
  return { userId, offset, length, profile };
};

/** Finds the mentions in a seeded text, where they are written as "@" and a user id. */
export const mentionsIn = (documents: Documents, text: string) =>
  [...text.matchAll(/@(\w+)/g)].map((found) =>
    withProfile(documents, { userId: found[1] ?? '', offset: found.index, length: found[0].length }),
  );
