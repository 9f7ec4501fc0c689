import { BehaviorSubject } from 'rxjs';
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
  let wasAskedFor = false;
  let hasAnswer = false;

  const isOnScreen = ({ targetUserId }: ChatSession) => targetUserId === activeChat$.value?.targetUserId;
  const isSeenNow = (session: ChatSession) => isOnScreen(session) && Number(session.unreadCount) > 0;
  const publish = (sessions: ChatSession[]) =>
    sessions$.next(
      sessions.map((session) => (isSeenNow(session) ? { ...session, unreadCount: 0 } : session)),
    );

  const loadSessions = async ({ refresh = false } = {}) => {
    if (!storage.ownerId) return;
    wasAskedFor = true;
    const flag = refresh ? 'isRefreshing' : 'isLoading';
    setStatus({ error: undefined, [flag]: true });
    try {
      publish(await fetchSessions());
      hasAnswer = true;
      setStatus({ error: undefined, [flag]: false });
    } catch (error) {
      chatFailures.error('An error occurred while loading chat sessions: ', error);
      setStatus({ error, [flag]: false });
    }
  };

  const receiveMessage = ({ sessionId, time }: ChatMessage) => {
    const session = sessions$.value.find((one) => one.sessionId === sessionId);
    if (!session) {
      if (wasAskedFor) void loadSessions();
      return;
    }
    publish([
      { ...session, lastMessageTime: new Date(time), unreadCount: Number(session.unreadCount ?? 0) + 1 },
      ...sessions$.value.filter((one) => one !== session),
    ]);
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

  return { sessions$, status$, loadSessions, receiveMessage, start };
};
