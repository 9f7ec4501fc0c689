import { filter, type Subscription, take } from 'rxjs';
import { type SnackbarRequest, snackbarSlot } from './snackbarSlot';

/** Shows a snackbar after all that were requested before. Unsubscribe to cancel one that is still waiting. */
export const presentSnackbar = (request: SnackbarRequest): Subscription =>
  snackbarSlot
    .pipe(
      // Checks the current value, not the emitted one: an earlier request may have taken the slot just now.
      filter(() => !snackbarSlot.value),
      take(1),
    )
    .subscribe(() => snackbarSlot.next(request));
