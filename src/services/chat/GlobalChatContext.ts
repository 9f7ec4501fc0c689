import { createContext, use } from 'react';
import { BehaviorSubject, Subject } from 'rxjs';
import type { ChatNotificationSettings } from '@/api/models/messages';
import type { ChatMessage, ChatUser } from '@/domain/chat/ChatMessage';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import type { ChatEvent } from './ChatEvent';
import { DefaultChatStorageManager } from './storage/DefaultChatStorageManager';

export interface ActiveChat {
  roomId: string;
  targetUserId: string;
}

export interface ReceivedChatNotificationSummary {
  /** By user id, in the order of the users' first missed messages. */
  senders: ReadonlyMap<string, ChatUser>;
  messageCount: number;
}
export const emptyNotificationSummary = (): ReceivedChatNotificationSummary => ({
  senders: new Map(),
  messageCount: 0,
});

interface GlobalChat {
  storage: DefaultChatStorageManager;
  events$: Subject<ChatEvent>;
  /** Messages sent from this device that the server hasn't confirmed. */
  pendingMessages$: BehaviorSubject<ChatMessage[]>;
  /** The chat room on the screen. Ignores `transient` rooms, which a notification opens in a sheet. */
  activeChat$: BehaviorSubject<ActiveChat | undefined>;
  /** The messages that showed no banner, because the user has muted the chat during live shows. */
  receivedChatNotificationSummary$: BehaviorSubject<ReceivedChatNotificationSummary>;
  settings?: ChatNotificationSettings | null;
}

/** The chat state that is created anew for each user who signs in. */
export const createUserChat = (userId?: string) => ({
  storage: new DefaultChatStorageManager(userId),
  events$: new Subject<ChatEvent>(),
  pendingMessages$: new BehaviorSubject<ChatMessage[]>([]),
});
/** The chat state that is created once, and stays when another user signs in. */
export const createAppChat = () => ({
  activeChat$: new BehaviorSubject<ActiveChat | undefined>(undefined),
  receivedChatNotificationSummary$: new BehaviorSubject(emptyNotificationSummary()),
});

/** Without a provider, the context has the chat state of a visitor who isn't signed in. */
export const GlobalChatContext = createContext<GlobalChat>({ ...createUserChat(), ...createAppChat() });

export const useGlobalChatContext = () => use(GlobalChatContext);
export const useChatStorage = () => useGlobalChatContext().storage;
export const useActiveChat = () => useBehaviorSubject(useGlobalChatContext().activeChat$)[0];
