import { makeId } from '@/domain/basics/makeId';

const prefix = 'kvruser_';

/** For people who signed up with nothing but a phone; nobody would choose it for a store. */
export const generateUsername = () => prefix + makeId(8);

export const isGeneratedUsername = (username: string) => username.startsWith(prefix);
