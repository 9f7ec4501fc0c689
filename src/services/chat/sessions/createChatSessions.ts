import { BehaviorSubject, Subject } from 'rxjs';
import type { ChatSession } from '@/api/models/messages';
import type { ChatMessage } from '@/domain/chat/ChatMessage';
import { chatFailures } from '@/services/chat/chatDebug';
import type { ActiveChat } from '@/services/chat/GlobalChatContext';
import type { DefaultChatStorageManager } from '@/services/chat/storage/DefaultChatStorageManager';
import { saveWhenRested } from '@/services/chat/storage/saveWhenRested';

const SAVE_DELAY = 1000;

interface SessionsStatus {
  /** Why the last load that a screen requested has failed. */
  error?: unknown;
  isLoading: boolean;
  isRefreshing: boolean;
  /** Whether the list has been saved on this device. */
  isCached: boolean;
}

interface SessionSources {
  storage: DefaultChatStorageManager;
  activeChat$: BehaviorSubject<ActiveChat | undefined>;
  fetchSessions: () => Promise<ChatSession[]>;
}

/** The conversations of the owner of `storage`. One list per user, so that a late response can't reach another user. */
export const createChatSessions = ({ storage, activeChat$, fetchSessions }: SessionSources) => {
  const sessions$ = new BehaviorSubject<ChatSession[]>([]);
  const status$ = new BehaviorSubject<SessionsStatus>({
    isLoading: false,
    isRefreshing: false,
    isCached: false,
  });
  const setStatus = (changes: Partial<SessionsStatus>) => status$.next({ ...status$.value, ...changes });
  const received$ = new Subject<ChatMessage>();
  let loadCount = 0;
  /** Whether a screen has requested the list, and so has to show a failure. */
  let isAwaited = false;
  let hasLoaded = false;

  const isOnScreen = ({ targetUserId }: ChatSession) => targetUserId === activeChat$.value?.targetUserId;
  const isSeenNow = (session: ChatSession) => isOnScreen(session) && Number(session.unreadCount) > 0;
  const publish = (sessions: ChatSession[]) =>
    sessions$.next(
      sessions.map((session) => (isSeenNow(session) ? { ...session, unreadCount: 0 } : session)),
    );

  const findSession = (sessions: ChatSession[], { sessionId }: ChatMessage) =>
    sessions.find((one) => one.sessionId === sessionId);

  /** Moves the message's conversation to the top. The user's own messages from other devices don't count as unread. */
  const withMessage = (sessions: ChatSession[], message: ChatMessage) => {
    const { time, from } = message;
    const session = findSession(sessions, message);
    // If the list is newer than the message, its unread count includes the message already.
    if (!session || time <= Number(new Date(session.lastMessageTime as string))) return sessions;
    const unreadCount = Number(session.unreadCount ?? 0) + (from.userId === storage.ownerId ? 0 : 1);
    return [
      { ...session, lastMessageTime: new Date(time), unreadCount },
      ...sessions.filter((one) => one !== session),
    ];
  };

  /** If several loads overlap, only the latest counts. */
  const load = async () => {
    const turn = ++loadCount;
    // Messages received during the request, which the response may not include yet.
    const meanwhile: ChatMessage[] = [];
    const receiving = received$.subscribe((message) => meanwhile.push(message));
    const end = (error?: unknown) => {
      isAwaited = false;
      setStatus({ error, isLoading: false, isRefreshing: false });
    };
    try {
      const sessions = await fetchSessions();
      if (turn !== loadCount) return;
      publish(meanwhile.reduce(withMessage, sessions));
      hasLoaded = true;
      end();
    } catch (error) {
      chatFailures.error('An error occurred while loading chat sessions: ', error);
      if (turn === loadCount) end(isAwaited ? error : status$.value.error);
    } finally {
      receiving.unsubscribe();
    }
  };

  const loadSessions = async ({ refresh = false } = {}) => {
    if (!storage.ownerId) return;
    isAwaited = true;
    setStatus({ error: undefined, [refresh ? 'isRefreshing' : 'isLoading']: true });
    await load();
  };

  /** Reloads the list, if it has been loaded before. */
  const catchUp = async () => {
    if (loadCount) await load();
  };

  const receiveMessage = (message: ChatMessage) => {
    received$.next(message);
    if (findSession(sessions$.value, message)) publish(withMessage(sessions$.value, message));
    else void catchUp();
  };

  /** Reads the cache and keeps it current, until the returned function is called. */
  const start = () => {
    void storage.getSessions().then((cached) => {
      if (!cached) return;
      setStatus({ isCached: true });
      if (!hasLoaded) publish(cached);
    });
    const stopSaving = saveWhenRested(sessions$, SAVE_DELAY, (sessions) => {
      if (!status$.value.isCached) setStatus({ isCached: true });
      void storage.saveSessions(sessions);
    });
    const reading = activeChat$.subscribe(() => {
      if (sessions$.value.some(isSeenNow)) publish(sessions$.value);
    });
    return () => {
      reading.unsubscribe();
      stopSaving();
    };
  };

  return { sessions$, status$, loadSessions, catchUp, receiveMessage, start };
};
