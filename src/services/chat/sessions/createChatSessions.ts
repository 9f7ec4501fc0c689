import { BehaviorSubject, Subject } from 'rxjs';
import type { ChatSession } from '@/api/models/messages';
import type { ChatMessage } from '@/domain/chat/ChatMessage';
import { chatFailures } from '@/services/chat/chatDebug';
import type { ActiveChat } from '@/services/chat/GlobalChatContext';
import type { DefaultChatStorageManager } from '@/services/chat/storage/DefaultChatStorageManager';
import { saveWhenRested } from '@/services/chat/storage/saveWhenRested';

const SAVE_DELAY = 1000;

interface SessionsStatus {
  /** Of the last load. */
  error?: unknown;
  isLoading: boolean;
  isRefreshing: boolean;
  /** The list has a file on this device. */
  isCached: boolean;
}

interface SessionSources {
  storage: DefaultChatStorageManager;
  activeChat$: BehaviorSubject<ActiveChat | undefined>;
  fetchSessions: () => Promise<ChatSession[]>;
}

/** The conversations of the storage's owner. Each user gets a list of their own, so a late answer reaches no other. */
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
  /** Somebody waits for the list, and is told of a failure. */
  let isAwaited = false;
  let hasAnswer = false;

  const isOnScreen = ({ targetUserId }: ChatSession) => targetUserId === activeChat$.value?.targetUserId;
  const isSeenNow = (session: ChatSession) => isOnScreen(session) && Number(session.unreadCount) > 0;
  const publish = (sessions: ChatSession[]) =>
    sessions$.next(
      sessions.map((session) => (isSeenNow(session) ? { ...session, unreadCount: 0 } : session)),
    );

  const findSession = (sessions: ChatSession[], { sessionId }: ChatMessage) =>
    sessions.find((one) => one.sessionId === sessionId);

  /** The conversation of a new message leads the list. What the user has written on another device is not unread. */
  const withMessage = (sessions: ChatSession[], message: ChatMessage) => {
    const { time, from } = message;
    const session = findSession(sessions, message);
    // A list that was answered after the message has counted it already.
    if (!session || time <= Number(new Date(session.lastMessageTime as string))) return sessions;
    const unreadCount = Number(session.unreadCount ?? 0) + (from.userId === storage.ownerId ? 0 : 1);
    return [
      { ...session, lastMessageTime: new Date(time), unreadCount },
      ...sessions.filter((one) => one !== session),
    ];
  };

  /** Only the latest load counts. */
  const load = async () => {
    const turn = ++loadCount;
    // The answer may be older than these.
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
      hasAnswer = true;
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

  /** Loads the list anew, if anybody has looked at it yet. */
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
      if (!hasAnswer) publish(cached);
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
