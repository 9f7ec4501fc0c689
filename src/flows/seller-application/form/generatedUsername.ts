import { makeId } from '@/domain/basics/makeId';

const prefix = 'kvruser_';

/** For users who signed up with only a phone number. Such a name is never suggested for a store. */
export const generateUsername = () => prefix + makeId(8);

export const isGeneratedUsername = (username: string) => username.startsWith(prefix);
