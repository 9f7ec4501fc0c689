import type { LiveStream } from '@/domain/show/LiveStream';

export interface ChatRouteParams {
  targetUserId: string;
  /** A glance from a notification: the room does not become the app's active chat. */
  transient?: boolean;
}

/** What a button that leads to a conversation knows, and what it can do. */
export interface SendMessageHandle {
  /** One of the two users is the other's customer. */
  hasRelation: boolean;
  /** What the other one has on air. */
  liveStream?: LiveStream;
  /** Opens the room, or the sheet that stands before it. */
  openChat(): void;
  openChatWithoutCheck(): void;
}

/** Both are called after the page has closed. */
export interface ChatUserSearchParams {
  onSelect?: (account: { id: string }, handle: SendMessageHandle) => void;
  /** The user writes to a seller who is on air. Without it the room opens as a page. */
  onLeaveMessage?: (userId: string) => void;
}
