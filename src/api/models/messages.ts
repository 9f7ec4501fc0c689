import type { ReviewEmoji } from '@/api/enums/shows';
import type { PatchVideoMessageRequestUpdateMaskEnum } from '@/api/enums/updateMasks';

export type CreateVideoMessageRequest = { orderId: string; userIdTo: string; videoURL: string } & (
  | { purpose: 'review'; emoji: ReviewEmoji }
  | { purpose: 'thankYou' }
);
export interface PatchVideoMessageRequest {
  updateMask: PatchVideoMessageRequestUpdateMaskEnum[];
  emoji?: ReviewEmoji | null;
  videoURL?: string | null;
}

export interface ChatSession {
  id: string;
  /** The messages of the room carry it. */
  sessionId: string;
  type?: unknown;
  /** The one text that the conversation's row shows. */
  content?: string;
  avatar?: string;
  targetUserId: string;
  targetUserName: string;
  targetAvatar?: string;
  lastMessageTime?: unknown;
  unreadCount?: number | string;
}
export interface SendChatMessage {
  toUserId: string;
  /** Made by the sender, who knows the message by it when it comes back. */
  clientId: string;
  type: number;
  text: string;
  /** The message's content as JSON text. */
  content: string;
  ext: string;
  /** The quoted message as JSON text; empty when nothing is quoted. */
  quoteMsg: string;
  group?: string;
}
export interface ChatNotificationSettings {
  isMutedInLive: boolean;
  isMuted: boolean;
  isCanSendMessageToMe: boolean;
  isAutoAnnouncement: boolean;
}
