import { randomElement } from './randomElement';

const alphabet = [...'0123456789abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ'];

/** A random id, unique in practice. It can be guessed, so don't use it as a secret. */
export const makeId = (size = 21) => Array.from({ length: size }, () => randomElement(alphabet)).join('');
