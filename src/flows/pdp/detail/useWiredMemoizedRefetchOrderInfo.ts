import { useMemo } from 'react';
import { firstValueFrom } from 'rxjs';
import { sampleAddress } from '@/domain/address/sampleAddress';
import type { Listing } from '@/domain/listing/Listing';
import { getListingInitialSelectedVariantId } from '@/flows/pdp/variants/multiVariants';
import { visibleVariants } from '@/flows/pdp/variants/visibleVariants';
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

/** Several parts of a page ask at the same moment: one request answers all that ask for the same coupons. */
const sharedFor = (window: number, fetch: RefetchOrderInfo): RefetchOrderInfo => {
  let running: { since: number; coupons: string; answer: ReturnType<RefetchOrderInfo> } | undefined;
  return (changes) => {
    const now = Date.now();
    const coupons = (changes?.coupons ?? []).map(({ id }) => id).join();
    if (!running || running.coupons !== coupons || now - running.since >= window)
      running = { since: now, coupons, answer: fetch(changes) };
    return running.answer;
  };
};

/** Asks what an order of the listing would come to. It is a new function exactly when the answer may be another. */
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
    // Whoever asks for a preview learns of the failure.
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
