import type { LiveStream } from '@/domain/show/LiveStream';

export interface ChatRouteParams {
  targetUserId: string;
  /** True for a room that opens over a page from a notification. It doesn't become the app's active chat. */
  transient?: boolean;
}

/** The state and the actions of a button that opens a chat. */
export interface SendMessageHandle {
  /** Whether one of the two users is a customer of the other. */
  hasRelation: boolean;
  /** The other user's live show, if there is one. */
  liveStream?: LiveStream;
  /** Opens the chat room, or first a sheet if the two have no relation or the seller is live. */
  openChat(): void;
  openChatWithoutCheck(): void;
}

/** Both are called after the page has closed. */
export interface ChatUserSearchParams {
  onSelect?: (account: { id: string }, handle: SendMessageHandle) => void;
  /** Called when the user chooses to write to a seller who is live. Without it the chat room opens as a page. */
  onLeaveMessage?: (userId: string) => void;
}
