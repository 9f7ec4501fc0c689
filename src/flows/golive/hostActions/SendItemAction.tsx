import type { SendItemStage } from '@/flows/showcase/sendItem/SendItemParams';
import { useSendItemAction } from '@/flows/showcase/sendItem/useSendItemAction';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useIsCreator } from '@/services/publicConfig/useIsCreator';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { ActionItem } from './ActionItem';
import { SendItemIcon } from './icons';

const report = (events: AnalyticEvents, stage: SendItemStage) => {
  switch (stage) {
    case 'select-item-from-inventory':
      return events.sellerSendItemsAddItemFromInventoryActionSheetViewed();
    case 'select-viewer':
      return events.sellerSendItemsSelectViewersActionSheetViewed();
    case 'preview':
      return events.sellerSendItemsPreviewActionSheetViewed();
    case 'confirm':
      return events.sellerSendItemsConfirmActionSheetViewed();
    case 'success':
      return events.sellerSendItemsSuccessActionSheetViewed();
  }
};

export const SendItemAction = () => {
  const send = useSendItemAction({ storeId: useCurrentUserId(), onPageViewed: report });
  if (useIsCreator()) return null;
  return <ActionItem title="Send Item" icon={<SendItemIcon />} onPress={send} />;
};
