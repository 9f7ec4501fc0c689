/** Everybody gets a handle at first; one that begins like this is not the user's own choice. */
export const isUsernameChosen = (username: string | null | undefined): username is string =>
  Boolean(username) && !username?.startsWith('kvruser_');
