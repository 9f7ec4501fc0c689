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
  /** By user id, in the order of each one's first missed message. */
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
  /** What was sent from this device and is not confirmed by the server. */
  pendingMessages$: BehaviorSubject<ChatMessage[]>;
  /** The room on the screen, unless it is a transient one. */
  activeChat$: BehaviorSubject<ActiveChat | undefined>;
  /** The messages that raised no banner because the user was in a live show. */
  receivedChatNotificationSummary$: BehaviorSubject<ReceivedChatNotificationSummary>;
  settings?: ChatNotificationSettings | null;
}

/** What begins anew with each user who signs in. */
export const createUserChat = (userId?: string) => ({
  storage: new DefaultChatStorageManager(userId),
  events$: new Subject<ChatEvent>(),
  pendingMessages$: new BehaviorSubject<ChatMessage[]>([]),
});
/** What lasts as long as the app. */
export const createAppChat = () => ({
  activeChat$: new BehaviorSubject<ActiveChat | undefined>(undefined),
  receivedChatNotificationSummary$: new BehaviorSubject(emptyNotificationSummary()),
});

/** Outside the provider the chat is that of a visitor. */
export const GlobalChatContext = createContext<GlobalChat>({ ...createUserChat(), ...createAppChat() });

export const useGlobalChatContext = () => use(GlobalChatContext);
export const useChatStorage = () => useGlobalChatContext().storage;
export const useActiveChat = () => useBehaviorSubject(useGlobalChatContext().activeChat$)[0];
