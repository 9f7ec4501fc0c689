import type { RandomSelectorModalState } from './RandomSelectorModalContext';

/** Only browsers can show the room within the seller dashboard, whose draws then run on the host's picker. */
export const useConnectWithSellerDashboard = (_post: (state: RandomSelectorModalState) => void) => {};
