import { createContext, use } from 'react';
import { shuffle } from '@/domain/basics/shuffle';
import type { PickerUser } from '@/domain/show/showMessages';
import type { Deferred } from '@/services/async/defer';

export type RandomSelectorModalState =
  | { type: 'inactive' }
  /** With `deferredSelectedUser`, the draw has a button with which the host ends it. */
  | { type: 'rolling'; users: PickerUser[]; deferredSelectedUser?: Deferred<PickerUser> }
  | { type: 'showingResult'; user: PickerUser };

export const pickAtRandom = (users: PickerUser[]) => shuffle(users)[0] as PickerUser;

const alone = {
  /**
   * Shows the draw, and resolves to the picked user once "Select" is pressed. With `interactivable: false` there is no
   * such button: the caller ends the draw, and the promise stays pending.
   */
  randomSelectUsers: async (users: PickerUser[], _?: { interactivable?: boolean }) => pickAtRandom(users),
  showRandomSelectingUsers: (_users: PickerUser[]): void => {},
  /** Resolves once the result has been shown. */
  showRandomSelectedUser: async (_user: PickerUser): Promise<void> => {},
  dismiss: (): void => {},
};
export type RandomSelectorModalController = typeof alone;

/** By default, outside a show, a user is picked immediately and nothing is shown. */
export const RandomSelectorModalControllerContext = createContext<RandomSelectorModalController>(alone);
export const RandomSelectorModalStateContext = createContext<RandomSelectorModalState>({ type: 'inactive' });

export const useRandomSelectorModalController = () => use(RandomSelectorModalControllerContext);
export const useRandomSelectorModalState = () => use(RandomSelectorModalStateContext);
