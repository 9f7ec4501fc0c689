import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import type { Documents } from '@backend/market';
import type { ChatGateway } from '@backend/server/chatGateway';
import { ChatMessageType, type SystemMessageContent, SystemMessageType } from '@/domain/chat/ChatMessage';
import { chatUserOf } from '@/domain/chat/chatUserOf';
import { deliverMessage, isBlockedPair } from './chatRooms';
import { chatSettingsOf } from './chatSettings';

interface PlacedOrder {
  orderId: string;
  orderNumber: string;
  buyerId: string;
  buyerName: string;
  sellerId: string;
}

/** Posts a message about an order in the chat of its buyer and seller, if both have "Auto Announcement" on. */
export const announceOrder = (documents: Documents, chat: ChatGateway, order: PlacedOrder) => {
  const { orderId, orderNumber, buyerId, buyerName, sellerId } = order;
  const isWanted = [buyerId, sellerId].every((uid) => chatSettingsOf(documents, uid).isAutoAnnouncement);
  if (!isWanted || buyerId === sellerId || isBlockedPair(documents, buyerId, sellerId)) return;
  const sellerName = chatUserOf(profileCopy(documents, sellerId)).name;
  const content: SystemMessageContent = {
    type: SystemMessageType.OrderAnnouncement,
    content: { buyerId, buyerName, sellerName, orderId, orderNumber },
  };
  deliverMessage(documents, chat, {
    clientId: `announcement-${orderId}`,
    fromUserId: sellerId,
    toUserId: buyerId,
    messageType: ChatMessageType.SystemMessage,
    content: JSON.stringify(content),
  });
};
