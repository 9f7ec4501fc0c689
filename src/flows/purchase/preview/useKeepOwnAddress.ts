import { useEffect } from 'react';
import { take } from 'rxjs';
import { isSameAddress } from '@/domain/address/Address';
import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

/**
 * A saved address becomes the default, but that of a gift is a friend's. If one is saved at this checkout, makes the
 * buyer's own address the default again; otherwise the buyer's next parcels would go to the friend.
 */
export const useKeepOwnAddress = ({ shippingAddress, sendAsGiftMsg }: PurchaseContext) => {
  const { userServiceHelper } = useServiceFactory();
  const uid = useCurrentUserId();
  /** The address book as it was when the checkout opened. */
  const book = useLocalObservable(() => userServiceHelper.addresses$.pipe(take(1)), [userServiceHelper, uid]);
  const restore = usePersistFn(() => {
    const own = book?.defaultAddress?.compareHash;
    if (sendAsGiftMsg === undefined || !shippingAddress || !own) return;
    const isNew = !book.addresses.some((known) => isSameAddress(known, shippingAddress));
    if (isNew) userServiceHelper.addressMarkAsDefault(own).catch(onErrorIgnore);
  });
  // Not before: until the checkout closes, the buyer can still press "Send as a gift", or take it back.
  useEffect(() => restore, [restore]);
};
