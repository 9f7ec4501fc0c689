import type { Listing } from '@/domain/listing/Listing';
import { usePersistFn } from '@/services/async/usePersistFn';
import { errorMessage } from '@/services/errors/errorMessage';
import { showAlert } from '@/services/errors/showAlert';
import { currentUserId } from '@/services/session/currentUserId';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

/** Tells a buyer who is elsewhere by now why an order has failed. Who signs in after them hears nothing of it. */
export const useTellFailureLater = () => {
  // A closed page keeps the buyer that it had.
  const buyer = useCurrentUserId();
  return usePersistFn(({ name = 'Oops!' }: Listing, failure: unknown) => {
    if (buyer && buyer === currentUserId()) showAlert(name, errorMessage(failure));
  });
};
