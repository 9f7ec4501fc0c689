import { useEffect, useState } from 'react';
import { debounceTime, exhaustMap, filter, merge, Subject, tap } from 'rxjs';
import { useIsPageFocused$ } from '@/components/navigation/useIsPageFocused$';
import { SocketEvent } from '@/domain/chat/PrivateMessageEventData';
import { chatFailures, isChatDebugEnabled } from '@/services/chat/chatDebug';
import { useChatGatewayEvent } from '@/services/chat/gateway/useChatGatewayEvent';
import { fetchChatSessions } from '@/services/chat/sessions/fetchChatSessions';
import { makeDebug } from '@/services/debug';
import { useStableRef } from '@/services/observables/useStableRef';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { memoryTtlCache } from '@/services/storage/memoryTtlCache';

const debug = makeDebug('community:unread-msg-count', isChatDebugEnabled('msgCountBadge'));

/**
 * How many messages the user has not read. The last count shows at once;
 * a new one comes after each message and with each return to the page.
 */
export const useUnreadMessageCount = (uid?: string) => {
  const { defaultService } = useServiceFactory();
  const isFocused$ = useIsPageFocused$();
  const key = `unread-message-count:${uid}`;
  const [count, setCount] = useState(() => memoryTtlCache.get<number>(key) ?? 0);
  const newMessage$ = useStableRef(() => new Subject<void>());
  useChatGatewayEvent(SocketEvent.NewMsg, () => newMessage$.next(), 'msg-count-badge');

  useEffect(() => {
    if (!uid) return;
    const refresh = async () => {
      debug('fetching unread message count... ');
      try {
        const sessions = await fetchChatSessions(defaultService);
        const unread = sessions.reduce((sum, { unreadCount }) => sum + Number(unreadCount ?? 0), 0);
        memoryTtlCache.put(key, unread);
        debug.success('✅ fetched and cached %d unread message count', unread);
        setCount(unread);
      } catch (failure) {
        chatFailures.error('%s', failure);
      }
    };
    const signals$ = merge(
      newMessage$.pipe(
        debounceTime(1000),
        tap(() => debug('received refresh unread message count signal')),
      ),
      isFocused$.pipe(filter(Boolean), debounceTime(500)),
    );
    // A signal that comes while a fetch runs is dropped.
    const refreshing = signals$.pipe(exhaustMap(refresh)).subscribe();
    return () => refreshing.unsubscribe();
  }, [uid, key, newMessage$, isFocused$, defaultService]);
  return { count };
};
