import type { Listing } from '@/domain/listing/Listing';
import { useIsElsewhere } from '@/flows/purchase/useIsElsewhere';
import { usePersistFn } from '@/services/async/usePersistFn';
import { errorMessage } from '@/services/errors/errorMessage';
import { showAlert } from '@/services/errors/showAlert';
import { currentUserId } from '@/services/session/currentUserId';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useShowPurchaseFailure } from './useShowPurchaseFailure';

/**
 * Tells a buyer why an order has failed: on a page, or in an alert over whatever else they have come to meanwhile. Who
 * signs in after them hears nothing of it.
 */
export const useTellFailure = () => {
  // A closed page keeps the buyer that it had.
  const buyer = useCurrentUserId();
  const isElsewhere = useIsElsewhere();
  const showFailure = useShowPurchaseFailure();
  return usePersistFn(
    ({ name = 'Oops!' }: Listing, failure: unknown, openPage: (failure: unknown) => void = showFailure) => {
      if (!isElsewhere()) openPage(failure);
      else if (buyer && buyer === currentUserId()) showAlert(name, errorMessage(failure));
    },
  );
};
