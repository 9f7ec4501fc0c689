import type { Listing } from '@/domain/listing/Listing';
import { useHasMovedOn } from '@/flows/purchase/useHasMovedOn';
import { usePersistFn } from '@/services/async/usePersistFn';
import { errorMessage } from '@/services/errors/errorMessage';
import { showAlert } from '@/services/errors/showAlert';
import { currentUserId } from '@/services/session/currentUserId';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useShowPurchaseFailure } from './useShowPurchaseFailure';

/**
 * Shows the buyer why an order has failed: on a page of its own or, if the buyer has gone elsewhere meanwhile, in an
 * alert. A user who has signed in since doesn't see that alert.
 */
export const useShowFailureOrAlert = () => {
  // Doesn't change any more once the page has closed, even if another user signs in.
  const buyer = useCurrentUserId();
  const hasMovedOn = useHasMovedOn();
  const showFailure = useShowPurchaseFailure();
  return usePersistFn(
    ({ name = 'Oops!' }: Listing, failure: unknown, openPage: (failure: unknown) => void = showFailure) => {
      if (!hasMovedOn()) openPage(failure);
      else if (buyer && buyer === currentUserId()) showAlert(name, errorMessage(failure));
    },
  );
};
