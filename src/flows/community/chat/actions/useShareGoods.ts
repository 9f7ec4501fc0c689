import { useOpenChatSheet } from '@/appComponents/chat/useOpenChatSheet';
import { ChatMessageType, type ProductContent } from '@/domain/chat/ChatMessage';
import { orderContentOf, productContentOf } from '@/domain/chat/sharedContent';
import type { OrderMode } from '@/domain/order/Order';
import { isSellerProfile } from '@/domain/profile/isSellerProfile';
import type { ShareCollectionParams } from '@/flows/community/chat/pickers/ShareCollectionPageContent';
import type { ShareOrderParams } from '@/flows/community/chat/pickers/ShareOrderPageContent';
import type { ShareStoreListingParams } from '@/flows/community/chat/pickers/ShareStoreListingPageContent';
import { useChatContext } from '@/flows/community/chat/room/ChatContext';
import type { MessagePayload } from '@/flows/community/chat/sending/MessageToSend';
import { onErrorAlert } from '@/services/errors/onErrorAlert';

/** Returns functions that open a picker of orders or products, and send one message for each chosen item. */
export const useShareGoods = (sendMessage: (payload: MessagePayload) => Promise<void>) => {
  const { currentUserId, currentUserProfile, targetUserId, targetUser } = useChatContext();
  const openSheet = useOpenChatSheet();

  const sendAll = (cards: MessagePayload[]) => {
    for (const card of cards) sendMessage(card).catch(onErrorAlert);
  };
  const sendProducts = (products: ProductContent[]) =>
    sendAll(products.map((payload) => ({ type: ChatMessageType.Product, payload })));

  /** `mode` says whether `userId` is the buyer or the seller of the orders to choose from. */
  const shareOrder = ({ userId, mode }: { userId: string; mode: OrderMode }) => {
    const isSelling = mode === 'seller' && isSellerProfile(currentUserProfile);
    openSheet('_shareOrderList', {
      criterion:
        mode === 'buyer'
          ? { mode: 'purchased', buyerId: userId, sellerId: targetUserId }
          : { mode: 'sold', buyerId: targetUserId, sellerId: userId },
      title: `${isSelling ? 'Orders purchased by' : 'Orders from'} ${targetUser.name}`,
      onShare: (orders) =>
        sendAll(
          orders.map((order) => ({
            type: ChatMessageType.Order,
            payload: orderContentOf(order, currentUserId),
          })),
        ),
    } satisfies ShareOrderParams);
  };

  const shareFromCollection = () =>
    openSheet('_shareCollectionList', {
      sellerId: targetUserId,
      onShare: (items) =>
        sendProducts(items.map((item) => productContentOf(item.listing, item.sellerId, item.storeFrontName))),
    } satisfies ShareCollectionParams);

  const shareFromStoreFavorites = () =>
    openSheet('_shareStoreFavoriteList', {
      sellerId: currentUserId,
      onShare: (listings) =>
        sendProducts(
          listings.map((listing) => productContentOf(listing, currentUserId, listing.storeFrontName)),
        ),
    } satisfies ShareStoreListingParams);

  return { shareOrder, shareFromCollection, shareFromStoreFavorites };
};
