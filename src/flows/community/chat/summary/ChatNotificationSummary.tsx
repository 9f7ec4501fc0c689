import { useEffect } from 'react';
import { debounceTime, distinctUntilChanged } from 'rxjs';
import { useAppContext } from '@/appComponents/AppContext';
import { ChatNotificationContent } from '@/appComponents/chat/ChatNotificationContent';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { presentSnackbar } from '@/components/snackbar/presentSnackbar';
import { SnackbarBase } from '@/components/snackbar/SnackbarBase';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { showInfo } from '@/domain/show/showInfo';
import { usePersistFn } from '@/services/async/usePersistFn';
import { makeChatDebug } from '@/services/chat/chatDebug';
import { emptyNotificationSummary, useGlobalChatContext } from '@/services/chat/GlobalChatContext';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

const debug = makeChatDebug('global');

/** Entering or leaving a show only counts after this time, in milliseconds. */
const SETTLING_TIME = 5000;
const SHOWN_FOR = 10_000;

const urlCodeOf = (show: CurrentShow | undefined) => (show ? showInfo(show).urlCode : '');

/** After the user has left a live show, shows one snackbar that sums up the messages received during the show. */
const WiredChatNotificationSummary = () => {
  const userId = useCurrentUserId();
  const navigation = useRootNavigation();
  const { currentShow$ } = useAppContext();
  const { receivedChatNotificationSummary$: summary$ } = useGlobalChatContext();

  const present = usePersistFn((isHosting: boolean) => {
    const summary = summary$.value;
    debug('number of messages received while watching show: %d', summary.messageCount);
    if (!summary.messageCount) return;
    summary$.next(emptyNotificationSummary());
    presentSnackbar({
      dismiss: SHOWN_FOR,
      onPress: () => navigation.navigate('messages'),
      children: (
        <SnackbarBase>
          <ChatNotificationContent type="summary" summary={summary} isHosting={isHosting} />
        </SnackbarBase>
      ),
    });
  });

  useEffect(() => {
    let attended: LiveStream | undefined;
    const isHost = () => attended?.primary?.userId === userId;
    const watching = currentShow$
      .pipe(
        distinctUntilChanged((one, other) => one === other, urlCodeOf),
        debounceTime(SETTLING_TIME),
      )
      .subscribe((show) => {
        if (show?.type === 'liveShow') {
          attended = show.liveStream;
          debug(
            `user (%s) is currently ${isHost() ? 'hosting' : 'watching'} a live show: %s`,
            userId,
            attended.id,
          );
        } else if (!show && attended) {
          debug(
            `user (%s) has ${isHost() ? 'ended/paused' : 'exited from'} the live show: %s`,
            userId,
            attended.id,
          );
          present(isHost());
          attended = undefined;
        }
      });
    return () => watching.unsubscribe();
  }, [userId, currentShow$, present]);

  return null;
};
export default WiredChatNotificationSummary;
