import { useEffect, useState } from 'react';
import { debounceTime, filter, merge, Subject, switchMap, tap } from 'rxjs';
import { useIsPageFocused$ } from '@/components/navigation/useIsPageFocused$';
import { SocketEvent } from '@/domain/chat/PrivateMessageEventData';
import { chatFailures, isChatDebugEnabled } from '@/services/chat/chatDebug';
import { useChatGatewayEvent } from '@/services/chat/gateway/useChatGatewayEvent';
import { useOnChatBackInTouch } from '@/services/chat/gateway/useOnChatBackInTouch';
import { fetchChatSessions } from '@/services/chat/sessions/fetchChatSessions';
import { makeDebug } from '@/services/debug';
import { useStableRef } from '@/services/observables/useStableRef';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { memoryTtlCache } from '@/services/storage/memoryTtlCache';
import { usePollWhileUnread } from './usePollWhileUnread';

const debug = makeDebug('community:unread-msg-count', isChatDebugEnabled('msgCountBadge'));

/**
 * The number of unread messages. Starts with the last known count, and fetches it again after each new message, when
 * the page gets the focus, when messages may have been missed, and every minute while there are unread ones.
 */
export const useUnreadMessageCount = (uid?: string) => {
  const { defaultService } = useServiceFactory();
  const isFocused$ = useIsPageFocused$();
  const key = `unread-message-count:${uid}`;
  const [count, setCount] = useState(() => memoryTtlCache.get<number>(key) ?? 0);
  const refetch$ = useStableRef(() => new Subject<void>());
  useChatGatewayEvent(SocketEvent.NewMsg, () => refetch$.next(), 'msg-count-badge');
  useOnChatBackInTouch(() => refetch$.next());
  usePollWhileUnread(count > 0, () => refetch$.next());

  useEffect(() => {
    if (!uid) return;
    const fetchCount = async () => {
      debug('fetching unread message count... ');
      try {
        const sessions = await fetchChatSessions(defaultService);
        return sessions.reduce((sum, { unreadCount }) => sum + Number(unreadCount ?? 0), 0);
      } catch (failure) {
        chatFailures.error('%s', failure);
        return undefined;
      }
    };
    const signals$ = merge(
      refetch$.pipe(
        debounceTime(1000),
        tap(() => debug('received refresh unread message count signal')),
      ),
      isFocused$.pipe(filter(Boolean), debounceTime(500)),
    );
    const refreshing = signals$.pipe(switchMap(fetchCount)).subscribe((unread) => {
      if (unread === undefined) return;
      memoryTtlCache.put(key, unread);
      debug.success('✅ fetched and cached %d unread message count', unread);
      setCount(unread);
    });
    return () => refreshing.unsubscribe();
  }, [uid, key, refetch$, isFocused$, defaultService]);
  return { count };
};
