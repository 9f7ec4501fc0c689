import { useEffect, useRef } from 'react';
import { take } from 'rxjs';
import { isSameAddress } from '@/domain/address/Address';
import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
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
  const isGift = sendAsGiftMsg !== undefined;
  /** The new address that is no longer the default, because it was a gift's. */
  const replaced = useRef<string>(undefined);
  // Not only when the checkout closes: the buyer may close the app instead.
  useEffect(() => {
    const own = book?.defaultAddress?.compareHash;
    const added = shippingAddress?.compareHash;
    if (!own || !added || book.addresses.some((known) => isSameAddress(known, shippingAddress))) return;
    if (isGift) replaced.current = added;
    else if (replaced.current !== added) return;
    userServiceHelper.addressMarkAsDefault(isGift ? own : added).catch(onErrorIgnore);
  }, [isGift, shippingAddress, book, userServiceHelper]);
};
