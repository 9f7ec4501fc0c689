import { createContext, use } from 'react';
import type { BehaviorSubject } from 'rxjs';
import type { ChatMessage, ChatUser } from '@/domain/chat/ChatMessage';
import type { Profile } from '@/domain/profile/Profile';

export interface ChatRoomAddress {
  roomId: string;
  currentUserId: string;
  targetUserId: string;
  /** True for a room that a notification opens over another page: it doesn't become the app's active chat. */
  transient?: boolean;
}

export type JoinState = { status: 'joining' } | { status: 'joined' } | { status: 'failed'; error: unknown };

interface ChatContextValue extends ChatRoomAddress {
  currentUser: ChatUser;
  targetUser: ChatUser;
  currentUserProfile: Profile;
  targetUserProfile: Profile;
  joinState: JoinState;
  /** Retries joining the room, if that has failed. */
  enterAgain: () => void;
  messageInputFocused$: BehaviorSubject<boolean>;
  /** The message that the next one will quote. */
  quotedMessage$: BehaviorSubject<ChatMessage | undefined>;
}

export const ChatContext = createContext<ChatContextValue | undefined>(undefined);

/** Only for components inside a chat room: there is no provider elsewhere. */
export const useChatContext = () => use(ChatContext) as ChatContextValue;
