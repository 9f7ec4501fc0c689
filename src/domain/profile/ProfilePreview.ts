/** Edits of a profile or a store that are not saved yet, to be seen as others would see them. */
export type ProfilePreview =
  | { type: 'user'; avatar: string; username: string; firstName: string; lastName: string; bio: string }
  | { type: 'store'; avatar: string; name: string; announcement: string; bio: string };
