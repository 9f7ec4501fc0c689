import { randomElement } from './randomElement';

const alphabet = [...'0123456789abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ'];

/** A random text that nobody else has, but that can be guessed: no secret. */
export const makeId = (size = 21) => Array.from({ length: size }, () => randomElement(alphabet)).join('');
