import { memo, useEffect } from 'react';
import { combineLatest, filter, map } from 'rxjs';
import { useCurrentShowRef } from '@/appComponents/currentShow/useCurrentShowRef';
import { isPaying, openScreens$ } from '@/appComponents/showSheet/afterPaying';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { SendItemType } from '@/domain/enums/giveaways';
import { captureException } from '@/services/errors/captureException';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { isSendItemAvailableShowRef } from '@/services/sendItems/SendItemServiceHelper';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

/**
 * In ms. An item whose page was closed sooner wasn't seen, for example by a user who quickly pressed Back twice. It is
 * shown once more.
 */
const TIME_TO_SEE = 1000;

/** Asks a viewer about each item that the host has sent, one after the other, and once in a visit. */
export const WiredReceiveSendItemPreviewMonitor = memo(() => {
  const showRef = useCurrentShowRef();
  const userId = useCurrentUserId();
  const { actions, sheetScreens$ } = useShowCaseContext();
  const { sendItemServiceHelper } = useServiceFactory();
  useEffect(() => {
    if (!userId || !isSendItemAvailableShowRef(showRef)) return;
    const asked = new Map<string, { at: number; isRepeated: boolean }>();
    const isToAsk = ({ id }: { id: string }) => {
      const latest = asked.get(id);
      return !latest || (!latest.isRepeated && Date.now() - latest.at < TIME_TO_SEE);
    };
    const items = combineLatest([
      sendItemServiceHelper.getReceivingItems(showRef, userId),
      openScreens$(sheetScreens$),
    ])
      .pipe(
        filter(([, screens]) => !isPaying(screens)),
        map(([waiting]) => waiting.find(isToAsk)),
        filter((item) => item !== undefined),
      )
      .subscribe({
        next: (sendItem) => {
          asked.set(sendItem.id, { at: Date.now(), isRepeated: asked.has(sendItem.id) });
          const options = { opensByItself: true };
          if (sendItem.type === SendItemType.giveaway)
            actions.current?.present('_giveaway_confirmReceived', { giveawaySendItem: sendItem }, options);
          else actions.current?.present('_confirmReceivedSendItem', { sendItem }, options);
        },
        error: captureException,
      });
    return () => items.unsubscribe();
  }, [showRef, userId, actions, sheetScreens$, sendItemServiceHelper]);
  return null;
});
