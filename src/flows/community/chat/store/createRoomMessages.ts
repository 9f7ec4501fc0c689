import { BehaviorSubject, debounceTime, type Observable, Subject, Subscription, skip } from 'rxjs';
import { asFailedMessage, type ChatMessage } from '@/domain/chat/ChatMessage';
import type { ChatRoomAddress } from '@/flows/community/chat/room/ChatContext';
import type { ChatEvent } from '@/services/chat/ChatEvent';
import { chatFailures } from '@/services/chat/chatDebug';
import type { DefaultChatStorageManager } from '@/services/chat/storage/DefaultChatStorageManager';
import {
  findMessage,
  shouldAcceptMessage,
  upsertMessage,
  withMissing,
  withNewestPage,
  without,
} from './messageList';

const PAGE_SIZE = 100;
const SAVE_DELAY = 3000;

interface RoomStatus {
  isLoading: boolean;
  isLoadingMore?: boolean;
  hasMore: boolean;
  /** Set if the newest page could not be loaded. */
  error?: unknown;
  olderPageError?: unknown;
}

interface RoomSources extends ChatRoomAddress {
  storage: Pick<DefaultChatStorageManager, 'getMessages' | 'saveMessages'>;
  events$: Observable<ChatEvent>;
  pendingMessages$: BehaviorSubject<ChatMessage[]>;
  fetchMessages(page: { limit: number; lastMessageId?: ChatMessage['messageId'] }): Promise<ChatMessage[]>;
}

const isLocal = (message: ChatMessage) => message.sendStatus !== undefined;

/** One room's messages, merged by client id from the cache, the server, the gateway and this device's own sends. */
export const createRoomMessages = (sources: RoomSources) => {
  const { roomId, currentUserId, storage, events$, pendingMessages$, fetchMessages } = sources;
  const messages$ = new BehaviorSubject<ChatMessage[]>([]);
  const status$ = new BehaviorSubject<RoomStatus>({ isLoading: false, hasMore: false });
  /** Emits when a new message from the other user arrives. */
  const newMsgReceived$ = new Subject<void>();
  /** Emits when a new message is sent from this device. */
  const newMsgSent$ = new Subject<void>();
  const setStatus = (changes: Partial<RoomStatus>) => status$.next({ ...status$.value, ...changes });
  const belongsHere = (message: ChatMessage) => shouldAcceptMessage(message, sources);
  /** Messages sent or received lately, which may be missing from a page that is still loading. */
  const recent = new Map<string, ChatMessage>();
  let hasReadCache = false;
  let reloadCount = 0;

  const publishPage = (page: ChatMessage[]) => {
    let list = page;
    for (const message of recent.values()) {
      const held = findMessage(list, message);
      if (!held || isLocal(held)) list = upsertMessage(list, message);
    }
    const pending = pendingMessages$.value.filter((message) => message.roomId === roomId);
    messages$.next(withMissing(list, pending));
  };

  const put = (message: ChatMessage) => {
    recent.set(message.clientId, message);
    const list = upsertMessage(messages$.value, message);
    if (list !== messages$.value) messages$.next(list);
  };
  /** Does nothing if the gateway has delivered the message already: it was sent, although the request failed. */
  const putFailure = (message: ChatMessage) => {
    const held = findMessage(messages$.value, message);
    if (!held || isLocal(held)) put(message);
  };

  const applyEvent = (event: ChatEvent) => {
    if (event.type === 'messages-expired') {
      for (const message of event.messages) if (findMessage(messages$.value, message)) putFailure(message);
      return;
    }
    if (event.type === 'messages-loaded' || !belongsHere(event.message)) return;
    const { message } = event;
    if (event.type === 'sending-message') {
      const isNew = !findMessage(messages$.value, message);
      // If this device's clock is slow, the message would otherwise appear above the one that it answers.
      const newest = messages$.value[0]?.time ?? 0;
      put(isNew && newest >= message.time ? { ...message, time: newest + 1 } : message);
      if (isNew) newMsgSent$.next();
    }
    if (event.type === 'send-message-failed') putFailure(asFailedMessage(message, event.error));
    if (event.type === 'pending-message-removed') {
      recent.delete(message.clientId);
      const held = findMessage(messages$.value, message);
      if (held) messages$.next(messages$.value.filter((other) => other !== held));
    }
  };

  const receiveMessage = (message: ChatMessage) => {
    if (!belongsHere(message)) return;
    put(message);
    if (message.from.userId !== currentUserId) newMsgReceived$.next();
  };

  const readCache = async () => {
    publishPage((await storage.getMessages(roomId)).slice(0, PAGE_SIZE));
    hasReadCache = true;
  };

  /** Loads the newest page into the list. If it is called again meanwhile, the earlier response is ignored. */
  const reload = async () => {
    // `open` calls this again as soon as the cache has been read.
    if (!hasReadCache) return;
    const call = ++reloadCount;
    setStatus({ isLoading: true, error: undefined });
    const known = [...recent.values()].filter((message) => !isLocal(message));
    try {
      const page = await fetchMessages({ limit: PAGE_SIZE });
      if (call !== reloadCount) return;
      // The server had these before the request, so they are in the page, or older than it.
      for (const { clientId } of known) recent.delete(clientId);
      publishPage(withNewestPage(messages$.value, page));
      setStatus({ isLoading: false, olderPageError: undefined, hasMore: page.length === PAGE_SIZE });
    } catch (error) {
      chatFailures.error('error fetch fresh messages: ', error);
      if (call === reloadCount) setStatus({ isLoading: false, error });
    }
  };

  const loadMoreMessages = async () => {
    const oldestId = () => messages$.value.at(-1)?.messageId;
    const lastMessageId = oldestId();
    if (lastMessageId === undefined) return;
    setStatus({ isLoadingMore: true, olderPageError: undefined });
    try {
      const page = await fetchMessages({ limit: PAGE_SIZE, lastMessageId });
      // If a reload has moved the end of the list meanwhile, this page would leave a gap.
      if (oldestId() !== lastMessageId) return setStatus({ isLoadingMore: false });
      publishPage([...without(messages$.value, page), ...page]);
      setStatus({ isLoadingMore: false, hasMore: page.length === PAGE_SIZE });
    } catch (error) {
      chatFailures.error('error fetch more messages: ', error);
      setStatus({ isLoadingMore: false, olderPageError: error });
    }
  };

  const save = () => {
    if (hasReadCache) void storage.saveMessages(roomId, messages$.value);
  };

  /** Loads the room and keeps it current, until the returned function is called. */
  const open = () => {
    // A closed room receives no events, so `recent` may be outdated.
    recent.clear();
    const following = new Subscription(save);
    following.add(events$.subscribe(applyEvent));
    following.add(messages$.pipe(skip(1), debounceTime(SAVE_DELAY)).subscribe(save));
    void readCache().then(reload);
    return () => following.unsubscribe();
  };

  return { messages$, status$, newMsgReceived$, newMsgSent$, loadMoreMessages, reload, receiveMessage, open };
};
