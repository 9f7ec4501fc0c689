import { filter, type Subscription, take } from 'rxjs';
import { type SnackbarRequest, snackbarSlot } from './snackbarSlot';

/** Shows the banner after those asked for before it. Unsubscribing withdraws one that still waits. */
export const presentSnackbar = (request: SnackbarRequest): Subscription =>
  snackbarSlot
    .pipe(
      // The value at hand, not the one that was sent: whoever waited longer may have taken the slot just now.
      filter(() => !snackbarSlot.value),
      take(1),
    )
    .subscribe(() => snackbarSlot.next(request));
