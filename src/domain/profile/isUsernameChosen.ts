/** False if the username is missing, or was generated for a new account. */
export const isUsernameChosen = (username: string | null | undefined): username is string =>
  Boolean(username) && !username?.startsWith('kvruser_');
