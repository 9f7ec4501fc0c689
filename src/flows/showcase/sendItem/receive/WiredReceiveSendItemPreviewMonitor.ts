import { memo, useEffect } from 'react';
import { distinct, filter } from 'rxjs';
import { useCurrentShowRef } from '@/appComponents/currentShow/useCurrentShowRef';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { SendItemType } from '@/domain/enums/giveaways';
import { afterPaying } from '@/flows/showcase/actionSheet/afterPaying';
import { captureException } from '@/services/errors/captureException';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { isSendItemAvailableShowRef } from '@/services/sendItems/SendItemServiceHelper';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

/** Asks a viewer about each item that the host has sent, once. */
export const WiredReceiveSendItemPreviewMonitor = memo(() => {
  const showRef = useCurrentShowRef();
  const userId = useCurrentUserId();
  const { actions, sheetScreens$ } = useShowCaseContext();
  const { sendItemServiceHelper } = useServiceFactory();
  useEffect(() => {
    if (!userId || !isSendItemAvailableShowRef(showRef)) return;
    const items = sendItemServiceHelper
      .getReceivingItem(showRef, userId)
      .pipe(
        afterPaying(sheetScreens$),
        filter((item) => item !== undefined),
        distinct(({ id }) => id),
      )
      .subscribe({
        next: (sendItem) => {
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
