import type { RandomSelectorModalState } from './RandomSelectorModalContext';

/** Does nothing in the phone app: only in browsers, the seller dashboard can embed the show and control the draw. */
export const useConnectWithSellerDashboard = (_post: (state: RandomSelectorModalState) => void) => {};
