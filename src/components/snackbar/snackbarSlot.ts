import type { ReactNode } from 'react';
import { BehaviorSubject } from 'rxjs';

export interface SnackbarRequest {
  /** One element, as a rule a `Notification`. It is given `onPress` and `onDismiss`. */
  children: ReactNode;
  /** After a press on the card; the element's own `onPress` goes before it. */
  onPress?: () => void;
  /** How many milliseconds it is shown for. */
  dismiss?: number;
}

/** The one banner of the app. */
export const snackbarSlot = new BehaviorSubject<SnackbarRequest | null>(null);
