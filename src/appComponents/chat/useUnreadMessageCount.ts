import { useEffect, useState } from 'react';
import { debounceTime, exhaustMap, filter } from 'rxjs';
import { useIsPageFocused$ } from '@/components/navigation/useIsPageFocused$';
import { makeDebug } from '@/services/debug';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { memoryTtlCache } from '@/services/storage/memoryTtlCache';

const debug = makeDebug('community:unread-msg-count');
const failures = makeDebug('community:unread-msg-count', true);

/** How many messages the user has not read. The last count shows at once, a new one comes with each return to the page. */
export const useUnreadMessageCount = (uid?: string) => {
  const { defaultService } = useServiceFactory();
  const isFocused$ = useIsPageFocused$();
  const key = `unread-message-count:${uid}`;
  const [count, setCount] = useState(() => memoryTtlCache.get<number>(key) ?? 0);

  useEffect(() => {
    if (!uid) return;
    const refresh = async () => {
      debug('fetching unread message count... ');
      try {
        const { data } = await defaultService.chatControllerGetSessions({ cursor: 0, limit: 500 });
        const unread = data.reduce((sum, { unreadCount }) => sum + Number(unreadCount), 0);
        memoryTtlCache.put(key, unread);
        debug.success('✅ fetched and cached %d unread message count', unread);
        setCount(unread);
      } catch (failure) {
        failures.error('%s', failure);
      }
    };
    // A signal that comes while a fetch runs is dropped.
    const refreshing = isFocused$.pipe(filter(Boolean), debounceTime(500), exhaustMap(refresh)).subscribe();
    return () => refreshing.unsubscribe();
  }, [uid, key, isFocused$, defaultService]);
  return { count };
};
