import type { ReactNode } from 'react';
import { BehaviorSubject } from 'rxjs';

export interface SnackbarRequest {
  /** One element, as a rule a `Notification`. It is given `onPress` and `onDismiss`. */
  children: ReactNode;
  /** Called after a press on the card, unless the element has its own `onPress`. */
  onPress?: () => void;
  /** How many milliseconds it is shown for. */
  dismiss?: number;
}

/** The current snackbar: there is only one at a time. */
export const snackbarSlot = new BehaviorSubject<SnackbarRequest | null>(null);
