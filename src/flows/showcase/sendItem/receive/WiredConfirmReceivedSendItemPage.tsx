import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useStore } from '@/appComponents/currentShow/useStore';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { augmentedListingForAuctionBidPrice } from '@/domain/auction/augmentedListingForAuctionBidPrice';
import type { SendItem } from '@/domain/sendItem/SendItem';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { useWiredCreatePurchaseContext } from '@/flows/purchase/context/useWiredCreatePurchaseContext';
import { useFinishPurchaseFlow } from '@/flows/purchase/useFinishPurchaseFlow';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { isSendItemAvailableShowRef } from '@/services/sendItems/SendItemServiceHelper';
import { ConfirmReceivedSendItemPageContent } from './ConfirmReceivedSendItemPageContent';

const WiredConfirmReceivedSendItemPage = ({ sendItem }: { sendItem: SendItem }) => {
  const { id: sendItemId, fromUserId, listing, listingId, variantId, price = 0, quantity } = sendItem;
  const show = useCurrentShow();
  const showRef = CurrentShow.toShowRef(show);
  const storeFront = useStore(fromUserId, null);
  const navigation = useShowCaseActionScreensNavigation();
  const finish = useFinishPurchaseFlow();
  const { sendItemServiceHelper } = useServiceFactory();
  const createContext = useWiredCreatePurchaseContext();

  const decline = async () => {
    if (!isSendItemAvailableShowRef(showRef)) return;
    await sendItemServiceHelper.rejectSendItem(showRef, sendItemId);
    finish();
  };
  const accept = async () => {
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
    navigation.push('_receiveSendItem', { context, show, sendItemId });
  };
  return (
    storeFront && (
      <ConfirmReceivedSendItemPageContent
        listing={listing}
        variantId={variantId}
        storeFront={storeFront}
        onDecline={decline}
        onAccept={accept}
      />
    )
  );
};
export default WiredConfirmReceivedSendItemPage;
