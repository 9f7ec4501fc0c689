import { sortBy } from '@/domain/basics/sortBy';
import type { Address } from './Address';

/** Sorts the new list in the order of the one on screen. New addresses come first. */
export const keepPlaces = (shown: readonly Address[], addresses: readonly Address[]) => {
  const hashes = shown.map(({ compareHash }) => compareHash);
  return sortBy(({ compareHash }) => (compareHash ? hashes.indexOf(compareHash) : -1), addresses);
};
