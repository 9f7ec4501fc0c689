import { auditTime, buffer, interval, Subject, takeUntil } from 'rxjs';
import { isArrayEqual } from '@/domain/basics/isArrayEqual';
import { makeChatDebug } from '@/services/chat/chatDebug';
import type { createUserChat } from '@/services/chat/GlobalChatContext';
import { saveWhenRested } from '@/services/chat/storage/saveWhenRested';
import { applyChatEvents, expireMessages } from './pendingList';

const debug = makeChatDebug('global');

const EVENT_WINDOW = 1000;
const SAVE_DELAY = 1000;
const SWEEP_INTERVAL = 10_000;

/** Updates `pendingMessages$` from the chat events and saves it to disk, until the returned function is called. */
export const managePendingMessages = ({
  storage,
  events$,
  pendingMessages$,
}: ReturnType<typeof createUserChat>) => {
  const stop$ = new Subject<void>();
  const stopSaving = saveWhenRested(pendingMessages$, SAVE_DELAY, async (pending) => {
    await storage.savePendingMessages(pending);
    debug('pending messages saved to local cache');
  });

  void storage.getPendingMessages().then((saved) => {
    if (saved.length) pendingMessages$.next([...saved, ...pendingMessages$.value]);
  });

  const running$ = events$.pipe(takeUntil(stop$));
  running$.pipe(buffer(running$.pipe(auditTime(EVENT_WINDOW)))).subscribe((events) => {
    const { pending, removed } = applyChatEvents(pendingMessages$.value, events);
    for (const message of removed) events$.next({ type: 'pending-message-removed', message });
    if (isArrayEqual(pending, pendingMessages$.value)) return;
    debug('pending messages updated');
    pendingMessages$.next(pending);
  });

  interval(SWEEP_INTERVAL)
    .pipe(takeUntil(stop$))
    .subscribe(() => {
      const { pending, expired } = expireMessages(pendingMessages$.value, Date.now());
      if (!expired.length) return;
      pendingMessages$.next(pending);
      events$.next({ type: 'messages-expired', messages: expired });
    });

  // The order matters: `stop$` applies the buffered events, and `stopSaving` then saves the result to the user's file.
  return () => {
    stop$.next();
    stopSaving();
  };
};
