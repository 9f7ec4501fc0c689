import { createContext, use } from 'react';
import type { BehaviorSubject } from 'rxjs';
import type { ChatMessage, ChatUser } from '@/domain/chat/ChatMessage';
import type { Profile } from '@/domain/profile/Profile';

export interface ChatRoomAddress {
  roomId: string;
  currentUserId: string;
  targetUserId: string;
  /** The room does not become the app's active chat. */
  transient?: boolean;
}

export type JoinState = { status: 'joining' } | { status: 'joined' } | { status: 'failed'; error: unknown };

interface ChatContextValue extends ChatRoomAddress {
  currentUser: ChatUser;
  targetUser: ChatUser;
  currentUserProfile: Profile;
  targetUserProfile: Profile;
  joinState: JoinState;
  /** Asks once more to enter the room, if that has failed. */
  enterAgain: () => void;
  messageInputFocused$: BehaviorSubject<boolean>;
  /** What the next message answers. */
  quotedMessage$: BehaviorSubject<ChatMessage | undefined>;
}

export const ChatContext = createContext<ChatContextValue | undefined>(undefined);

/** Only what stands in a room may ask. */
export const useChatContext = () => use(ChatContext) as ChatContextValue;
