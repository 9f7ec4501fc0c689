import { createContext, use } from 'react';
import { shuffle } from '@/domain/basics/shuffle';
import type { PickerUser } from '@/domain/show/showMessages';
import type { Deferred } from '@/services/async/defer';

export type RandomSelectorModalState =
  | { type: 'inactive' }
  /** Where `deferredSelectedUser` waits, the host ends the draw with a button. */
  | { type: 'rolling'; users: PickerUser[]; deferredSelectedUser?: Deferred<PickerUser> }
  | { type: 'showingResult'; user: PickerUser };

export const pickAtRandom = (users: PickerUser[]) => shuffle(users)[0] as PickerUser;

const alone = {
  /** Rolls until "Select" is pressed; without that button somebody else has to end it. */
  randomSelectUsers: async (users: PickerUser[], _?: { interactivable?: boolean }) => pickAtRandom(users),
  showRandomSelectingUsers: (_users: PickerUser[]): void => {},
  /** Fulfils once the result has been seen. */
  showRandomSelectedUser: async (_user: PickerUser): Promise<void> => {},
  dismiss: (): void => {},
};
export type RandomSelectorModalController = typeof alone;

/** Outside a show room somebody is picked at once, and nothing is shown. */
export const RandomSelectorModalControllerContext = createContext<RandomSelectorModalController>(alone);
export const RandomSelectorModalStateContext = createContext<RandomSelectorModalState>({ type: 'inactive' });

export const useRandomSelectorModalController = () => use(RandomSelectorModalControllerContext);
export const useRandomSelectorModalState = () => use(RandomSelectorModalStateContext);
