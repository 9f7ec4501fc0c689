import { sortBy } from '@/domain/basics/sortBy';
import type { Address } from './Address';

/** The new list in the order of the one that is on the screen. What was not there comes first. */
export const keepPlaces = (shown: readonly Address[], addresses: readonly Address[]) => {
  const hashes = shown.map(({ compareHash }) => compareHash);
  return sortBy(({ compareHash }) => (compareHash ? hashes.indexOf(compareHash) : -1), addresses);
};
