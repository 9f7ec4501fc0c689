import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { augmentedListingForAuctionBidPrice } from '@/domain/auction/augmentedListingForAuctionBidPrice';
import { SendItemStatus } from '@/domain/enums/giveaways';
import type { SendItem } from '@/domain/sendItem/SendItem';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { useWiredCreatePurchaseContext } from '@/flows/purchase/context/useWiredCreatePurchaseContext';
import { useFinishPurchaseFlow } from '@/flows/purchase/useFinishPurchaseFlow';
import { useHasGone } from '@/services/async/useHasGone';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { isSendItemAvailableShowRef } from '@/services/sendItems/SendItemServiceHelper';
import { useSentItem } from './useSentItem';

/**
 * Lets the receiver of a sent item accept or decline it. `toPayment`: whether the payment page is pushed onto this page
 * or replaces it. This page closes by itself if the item was answered on another device or withdrawn by the host.
 */
export const useAnswerSendItem = (sendItem: SendItem, toPayment: 'push' | 'replace') => {
  const { id: sendItemId, listing, listingId, quantity } = sendItem;
  const variantId = sendItem.variantId ?? undefined;
  const show = useCurrentShow();
  const showRef = CurrentShow.toShowRef(show);
  const navigation = useShowCaseActionScreensNavigation();
  const finish = useFinishPurchaseFlow();
  const { actions } = useShowCaseContext();
  const { sendItemServiceHelper } = useServiceFactory();
  const createContext = useWiredCreatePurchaseContext();

  const hasGone = useHasGone();
  /** Leaves the page only once: after that, the sheet may already show another page, which must stay open. */
  const close = usePersistFn((leave: () => void) => {
    if (hasGone.current) return;
    hasGone.current = true;
    leave();
  });
  const status = useSentItem(showRef, sendItemId)?.status ?? SendItemStatus.PROCESSING;
  const isOver = status !== SendItemStatus.PROCESSING;
  // While the payment page covers this page, `useDropQuestion` removes it instead of this effect.
  const isInFront = useIsFocused();
  useEffect(() => {
    // `onlyInFront` closes only this page, and not the one beneath it.
    if (isOver && isInFront) close(() => actions.current?.finish(undefined, { onlyInFront: true }));
  }, [isOver, isInFront, close, actions]);

  const onDecline = async () => {
    if (!isSendItemAvailableShowRef(showRef)) return;
    await sendItemServiceHelper.rejectSendItem(showRef, sendItemId);
    close(finish);
  };
  const onAccept = async () => {
    if (!isSendItemAvailableShowRef(showRef)) return;
    const { store, seller } = showInfo(show);
    const context = await createContext({
      storeId: store.id ?? seller?.id ?? '',
      storeName: store.name ?? '',
      listing: {
        ...augmentedListingForAuctionBidPrice(listing, variantId, sendItem.price ?? 0),
        id: listingId,
        requireShipping: true,
      },
      quantity,
      variant: variantId,
      sendItem,
      source: { type: 'sendItem', sendItemId, source: showRef },
    });
    // While the payment page slides in, a second press still hits "Accept".
    if (!hasGone.current && navigation.isFocused())
      navigation[toPayment]('_receiveSendItem', { context, show, sendItemId });
  };
  return { onDecline, onAccept };
};
