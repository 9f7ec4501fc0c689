import { useRef } from 'react';
import { defer } from 'rxjs';
import type { TrackingRecord } from '@/api/models/orders';
import { AppMenu } from '@/components/menus/AppMenu';
import { HoldItem, type HoldItemHandle } from '@/components/menus/HoldItem';
import { openWebPage } from '@/components/platform/openWebPage';
import type { Order } from '@/domain/order/Order';
import { ActionButton } from '@/flows/orders/ActionButton';
import { useObservableResult } from '@/flows/orders/detail/data/useObservableResult';
import { errorMessage } from '@/services/errors/errorMessage';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { showAlert } from '@/services/errors/showAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { copyText } from '@/services/sharing/copyText';

/** Must be called directly in the press handler, or browsers refuse to copy. Resolves to the message to show. */
const copyNumber = async ({ trackingNumber }: TrackingRecord) =>
  trackingNumber &&
  copyText(trackingNumber).then(() => 'Tracking info copied to your clipboard', errorMessage);

/** `trackingUrlProvider` is a URL, or only the name of the carrier's site. */
const follow = async (
  { trackingUrlProvider: provider }: TrackingRecord,
  copying: Promise<string | undefined>,
) => {
  const notice = await copying;
  if (notice) await showAlert(notice);
  if (!provider) return;
  if (provider.startsWith('http')) await openWebPage(provider).catch(onErrorAlert);
  else await showAlert(`Visit ${provider} to track your order`);
};

/** Opens the carrier's tracking page for the buyer. If there are several parcels, a menu asks which one. */
export const WiredTrackShipping = ({ order }: { order: Order }) => {
  const { orderService } = useServiceFactory();
  const menu = useRef<HoldItemHandle>(null);
  const { value } = useObservableResult(
    () =>
      defer(() => orderService.orderApiControllerGetTrackingRecordsBackwardCompatible({ orderId: order.id })),
    [order.id],
    order,
  );
  const records = value?.records.filter(({ isRemoved }) => !isRemoved) ?? [];
  const [first, second] = records;
  if (!first) return null;
  if (!second) return <ActionButton title="Track" onPress={() => follow(first, copyNumber(first))} />;
  const items = records.map((record, index) => ({ record, title: `Record ${index + 1}` }));
  return (
    <HoldItem
      ref={menu}
      component={({ close }) => (
        <AppMenu>
          {items.map(({ record, title }) => (
            <AppMenu.Item
              key={title}
              isFirst={record === first}
              title={title}
              onPress={() => {
                const copying = copyNumber(record);
                close(() => follow(record, copying));
              }}
            />
          ))}
        </AppMenu>
      )}
    >
      <ActionButton title="Track" onPress={() => menu.current?.present()} />
    </HoldItem>
  );
};
