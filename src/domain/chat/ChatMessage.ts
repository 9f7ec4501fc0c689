import type { Listing } from '@/domain/listing/Listing';

export enum ChatMessageType {
  SystemMessage = 0,
  Text = 1,
  Picture = 2,
  Product = 3,
  Order = 4,
  Video = 5,
}
/** No message gets the status `success`: a sent message is replaced by the server's copy, which has no status. */
export enum MsgSendStatus {
  sending = 1,
  success = 2,
  fail = 3,
}
export enum SystemMessageType {
  Text = 1,
  OrderAnnouncement = 2,
}

export interface ChatUser {
  userId: string;
  name: string;
  avatar: string;
}

export interface TextContent {
  text?: string;
}

/** In pixels; 0 or missing where the size is not known. */
export interface MediaSize {
  width?: number;
  height?: number;
}
export interface LocalFile extends MediaSize {
  localFileUri: string;
}
export type LocalImageContent = LocalFile;
export interface ImageContent extends MediaSize {
  imageUrl?: string;
  thumbnailUrl?: string;
}
export type LocalVideoThumbnail = LocalFile;
export interface VideoThumbnail extends MediaSize {
  url?: string;
}
export interface LocalVideoContent extends LocalFile {
  thumbnail?: LocalVideoThumbnail | VideoThumbnail;
}
export interface VideoContent extends MediaSize {
  videoUrl?: string;
  thumbnail?: VideoThumbnail;
}

export interface OrderContent {
  orderId?: string;
  orderNumber?: string | number;
  imageUrl?: string;
  orderTitle?: string;
  /** The total of the order and those that ship with it. A text is shown as it is. */
  price?: number | string;
  quantity?: number | null;
  sellerId?: string;
  sellerName?: string;
  buyerId?: string;
  buyerName?: string;
  orderDate?: string | number;
  /** Whether the seller or the buyer has shared the order. */
  from?: 'seller' | 'buyer';
}
export interface ProductContent
  extends Partial<Pick<Listing, 'id' | 'name' | 'price' | 'discountPrice' | 'quantity' | 'variants'>> {
  imageUrl?: string;
  storeId?: string;
  storeName?: string;
}

export interface OrderAnnouncementContent {
  buyerId?: string;
  buyerName?: string;
  sellerName?: string;
  orderId?: string;
  orderNumber?: string | number;
}
export type SystemMessageContent =
  | { type: SystemMessageType.Text; content?: TextContent }
  | { type: SystemMessageType.OrderAnnouncement; content?: OrderAnnouncementContent };

export interface ContentByType {
  [ChatMessageType.SystemMessage]: SystemMessageContent;
  [ChatMessageType.Text]: TextContent;
  [ChatMessageType.Picture]: ImageContent | LocalImageContent;
  [ChatMessageType.Product]: ProductContent;
  [ChatMessageType.Order]: OrderContent;
  [ChatMessageType.Video]: VideoContent | LocalVideoContent;
}

/** The `messageId` of a message that the server's copy has not replaced yet. */
export const kLocalMessageId = -1;

interface Envelope {
  messageId: number | string;
  /** Made by the sending device. The local message, its pending entry and the server's copy share it. */
  clientId: string;
  roomId: string;
  sessionId?: string;
  chatSessionId?: unknown;
  from: ChatUser;
  to: ChatUser;
  /** Milliseconds since the epoch. */
  time: number;
  /** Empty for all but text messages. */
  text?: string;
  quoteMsg?: ChatMessage | null;
  /** This and the next two are set only on messages created on this device. */
  sendStatus?: MsgSendStatus;
  lastSendTime?: number;
  lastSendErrorMsg?: string;
}

export type ChatMessageOf<Type extends ChatMessageType> = Envelope & {
  type: Type;
  content: ContentByType[Type];
};
/** A newer app may send a type that is none of these. */
export type ChatMessage = { [Type in ChatMessageType]: ChatMessageOf<Type> }[ChatMessageType];

export const asFailedMessage = (message: ChatMessage, error: unknown): ChatMessage => ({
  ...message,
  sendStatus: MsgSendStatus.fail,
  lastSendErrorMsg:
    typeof error === 'string' ? error : (error as Error | undefined)?.message || 'Unknown error',
});
