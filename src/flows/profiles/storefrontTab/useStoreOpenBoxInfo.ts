import { useEffect, useState } from 'react';
import { useAddresses } from '@/appComponents/addresses/useAddresses';
import { StoreType } from '@/domain/enums/users';
import type { Listing } from '@/domain/listing/Listing';
import { OrderSourceAdapter } from '@/domain/order/OrderSourceAdapter';
import { getOpenBoxInfo, type OpenBoxInfo } from '@/flows/purchase/fees/getOpenBoxInfo';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import { errorMessage } from '@/services/errors/errorMessage';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useUserProfile } from '@/services/session/useUserProfile';
import { pricedVariantId } from './pricedVariantId';

const debug = makeDebug('store:open-box-info', isDebugEnabled('storeOpenBoxInfo'));

/** How this store ships to the signed-in buyer, read from an order preview for one of its listings. */
export const useStoreOpenBoxInfo = (sellerId: string, listing: Listing | undefined) => {
  const { orderService } = useServiceFactory();
  const { defaultAddress } = useAddresses();
  const isCreator = useUserProfile(sellerId, null)?.storeType === StoreType.Creator;
  const [info, setInfo] = useState<OpenBoxInfo>();
  const listingId = listing?.id;
  const variantId = listing && pricedVariantId(listing);

  const preview = usePersistFn(async (isHere: () => boolean) => {
    if (!listingId) return;
    debug('fetching %s open box info via preview order of listing: %s... ', sellerId, listingId);
    try {
      const response = await orderService.orderApiControllerPreviewOrder({
        previewOrderDto: {
          shippingAddress: defaultAddress,
          quantity: 1,
          sellerId,
          listingId,
          variantId,
          source: OrderSourceAdapter.toCreateOrderAPISource({ type: 'store', storeId: sellerId }),
        },
      });
      const latest = getOpenBoxInfo(response);
      debug('open box info: %O', latest);
      if (isHere()) setInfo(latest);
    } catch (failure) {
      debug.error('failure fetch preview order result: ', errorMessage(failure));
      // biome-ignore lint/suspicious/noConsole: the notice keeps what it last knew
      console.error('error get store open box info: ', failure);
    }
  });
  // Compare by value: the address is a new object whenever anything in the address book changes.
  const addressKey = defaultAddress && JSON.stringify(defaultAddress);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these may change the answer
  useEffect(() => {
    if (!addressKey || isCreator) return;
    let isHere = true;
    void preview(() => isHere);
    return () => {
      isHere = false;
    };
  }, [preview, addressKey, isCreator, sellerId, listingId, variantId]);
  return info;
};
