import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { augmentedListingForAuctionBidPrice } from '@/domain/auction/augmentedListingForAuctionBidPrice';
import type { SendItem } from '@/domain/sendItem/SendItem';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { useWiredCreatePurchaseContext } from '@/flows/purchase/context/useWiredCreatePurchaseContext';
import { useFinishPurchaseFlow } from '@/flows/purchase/useFinishPurchaseFlow';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { isSendItemAvailableShowRef } from '@/services/sendItems/SendItemServiceHelper';

/** A receiver's two answers. `toPayment` says how the page that takes the payment joins the stack. */
export const useAnswerSendItem = (sendItem: SendItem, toPayment: 'push' | 'replace') => {
  const { id: sendItemId, listing, listingId, variantId, price = 0, quantity } = sendItem;
  const show = useCurrentShow();
  const showRef = CurrentShow.toShowRef(show);
  const navigation = useShowCaseActionScreensNavigation();
  const finish = useFinishPurchaseFlow();
  const { sendItemServiceHelper } = useServiceFactory();
  const createContext = useWiredCreatePurchaseContext();

  const onDecline = async () => {
    if (!isSendItemAvailableShowRef(showRef)) return;
    await sendItemServiceHelper.rejectSendItem(showRef, sendItemId);
    finish();
  };
  const onAccept = async () => {
    if (!isSendItemAvailableShowRef(showRef)) return;
    const { store, seller } = showInfo(show);
    const context = await createContext({
      storeId: store.id ?? seller?.id ?? '',
      storeName: store.name ?? '',
      listing: {
        ...augmentedListingForAuctionBidPrice(listing, variantId, price),
        id: listingId,
        requireShipping: true,
      },
      quantity,
      variant: variantId,
      sendItem,
      source: { type: 'sendItem', sendItemId, source: showRef },
    });
    navigation[toPayment]('_receiveSendItem', { context, show, sendItemId });
  };
  return { onDecline, onAccept };
};
