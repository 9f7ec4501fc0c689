import { useMemo } from 'react';
import { firstValueFrom } from 'rxjs';
import { sampleAddress } from '@/domain/address/sampleAddress';
import type { Listing } from '@/domain/listing/Listing';
import { visibleVariants } from '@/domain/listing/visibleVariants';
import { getListingInitialSelectedVariantId } from '@/flows/pdp/variants/multiVariants';
import { defaultAddress$ } from '@/flows/purchase/context/defaultAddress$';
import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import { useWiredCreatePurchaseContext } from '@/flows/purchase/context/useWiredCreatePurchaseContext';
import { type OrderInfo, useWiredRefetchOrderInfo } from '@/flows/purchase/fees/useWiredRefetchOrderInfo';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';

export type RefetchOrderInfo = (changes?: Partial<PurchaseContext>) => Promise<OrderInfo | undefined>;

interface Previewed {
  sellerId: string | undefined;
  storeName: string;
  quantity: number;
  selectedVariantId: string | undefined;
  listing: Listing;
  isForSale: boolean;
}

const WINDOW = 1000;

/** Several parts of a page need a preview at the same moment: calls with the same coupons share one request. */
const sharedFor = (window: number, fetch: RefetchOrderInfo): RefetchOrderInfo => {
  let running: { since: number; coupons: string; response: ReturnType<RefetchOrderInfo> } | undefined;
  return (changes) => {
    const now = Date.now();
    const coupons = (changes?.coupons ?? []).map(({ id }) => id).join();
    if (!running || running.coupons !== coupons || now - running.since >= window)
      running = { since: now, coupons, response: fetch(changes) };
    return running.response;
  };
};

/**
 * Returns a function that fetches the preview of an order for the listing. It is a new function whenever the listing,
 * the variant or the user changes, so that effects fetch again; a new quantity alone doesn't change it.
 */
export const useWiredMemoizedRefetchOrderInfo = ({
  sellerId,
  storeName,
  quantity,
  selectedVariantId,
  listing,
  isForSale,
}: Previewed): RefetchOrderInfo => {
  const uid = useCurrentUserProfile()?.id;
  const createPurchaseContext = useWiredCreatePurchaseContext();
  const refetch = usePersistFn(useWiredRefetchOrderInfo());
  const currentQuantity = usePersistFn(() => quantity);
  return useMemo(() => {
    const isChosen = selectedVariantId !== undefined || !visibleVariants(listing).length;
    if (!uid || !isForSale || !isChosen) return async () => undefined;
    const variant = getListingInitialSelectedVariantId(listing);
    const creation = createPurchaseContext({ storeId: sellerId, storeName, listing, quantity: 1, variant });
    // Only avoids an unhandled rejection: callers get the error from `await creation` below.
    creation.catch(() => {});
    return sharedFor(WINDOW, async (changes) =>
      refetch({
        ...(await creation),
        quantity: currentQuantity(),
        variantId: selectedVariantId,
        ...changes,
        shippingAddress:
          changes?.shippingAddress ?? (await firstValueFrom(defaultAddress$(uid))) ?? sampleAddress,
      }),
    );
  }, [
    uid,
    isForSale,
    listing,
    selectedVariantId,
    createPurchaseContext,
    sellerId,
    storeName,
    refetch,
    currentQuantity,
  ]);
};
