import { createContext, useContext } from 'react';
import type { BehaviorSubject } from 'rxjs';

export interface StoreFrontContextValue {
  /** False when the auto-reply connections have expired; unset before the first check, and without any. */
  isRovantaConnectionsActive?: boolean;
  fetchRovantaConnections: () => Promise<void>;
  checkRovanta: () => Promise<void>;
  /** Orders since the seller last looked at them, as last counted. */
  newOrderCount: number;
  /** The seller has seen them. */
  resetNewOrderCount: () => Promise<void>;
  /** Counts anew; another count brings a dismissed notice back. */
  checkNewOrder: () => Promise<void>;
  /** The ids of the notices that the seller has put away. */
  closedTips$: BehaviorSubject<string[]>;
}

export const StoreFrontContext = createContext<StoreFrontContextValue | null>(null);

/** Null outside the storefront. */
export const useStoreFrontContext = () => useContext(StoreFrontContext);
