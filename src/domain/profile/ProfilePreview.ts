/** Unsaved edits of a profile or a store, for a preview as other users would see it. */
export type ProfilePreview =
  | { type: 'user'; avatar: string; username: string; firstName: string; lastName: string; bio: string }
  | { type: 'store'; avatar: string; name: string; announcement: string; bio: string };
