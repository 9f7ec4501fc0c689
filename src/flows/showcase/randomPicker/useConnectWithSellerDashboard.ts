import type { RandomSelectorModalState } from './RandomSelectorModalContext';

/** Does nothing on phones: only browsers can embed the show in the seller dashboard, which then controls the draw. */
export const useConnectWithSellerDashboard = (_post: (state: RandomSelectorModalState) => void) => {};
