import type { Documents } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import type { Handlers } from '@backend/rest/router';
import { validateUserName } from '@/domain/validators/validateUserName';

/** Whether another user has this name. Ignores upper and lower case, because such names would be mixed up. */
export const isTaken = (documents: Documents, name: string, uid: string) => {
  const wanted = name.toLowerCase();
  return documents
    .list('profiles')
    .some(({ id, data }) => id !== uid && String(data.username ?? '').toLowerCase() === wanted);
};

/** Returns the name, or refuses one that is invalid or taken. */
export const acceptUsername = (documents: Documents, name: string, uid: string) => {
  const validity = validateUserName(name);
  if (validity.type === 'invalid') refuse('INVALID_ARGUMENT', validity.msg);
  if (isTaken(documents, name, uid)) refuse('ALREADY_EXISTS', 'Sorry, this name is taken.');
  return name;
};

export const usernameHandlers: Handlers = {
  userApiControllerValidateUsername: ({ params: { userId, validateUsername }, market: { documents } }) => {
    const { username } = validateUsername;
    return {
      valid: validateUserName(username).type === 'valid' && !isTaken(documents, username, userId),
    };
  },
};
