import { useRef } from 'react';
import { defer } from 'rxjs';
import type { TrackingRecord } from '@/api/models/orders';
import { AppMenu } from '@/components/menus/AppMenu';
import { HoldItem, type HoldItemHandle } from '@/components/menus/HoldItem';
import { openWebPage } from '@/components/platform/openWebPage';
import type { Order } from '@/domain/order/Order';
import { ActionButton } from '@/flows/orders/ActionButton';
import { useAnswer } from '@/flows/orders/detail/data/useAnswer';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { showAlert } from '@/services/errors/showAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { copyText } from '@/services/sharing/copyText';

/** `trackingUrlProvider` is an address, or only the name of the carrier's site. */
const follow = async ({ trackingNumber, trackingUrlProvider: provider }: TrackingRecord) => {
  if (trackingNumber)
    await copyText(trackingNumber).then(
      () => showAlert('Tracking info copied to your clipboard'),
      onErrorAlert,
    );
  if (!provider) return;
  if (provider.startsWith('http')) await openWebPage(provider).catch(onErrorAlert);
  else await showAlert(`Visit ${provider} to track your order`);
};

/** The buyer's way to the carrier. Of several parcels it asks which. */
export const WiredTrackShipping = ({ order }: { order: Order }) => {
  const { orderService } = useServiceFactory();
  const menu = useRef<HoldItemHandle>(null);
  const { value } = useAnswer(
    () =>
      defer(() => orderService.orderApiControllerGetTrackingRecordsBackwardCompatible({ orderId: order.id })),
    [order.id],
    order,
  );
  const records = value?.records.filter(({ isRemoved }) => !isRemoved) ?? [];
  const [first, second] = records;
  if (!first) return null;
  if (!second) return <ActionButton title="Track" onPress={() => follow(first)} />;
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
              onPress={() => close(() => follow(record))}
            />
          ))}
        </AppMenu>
      )}
    >
      <ActionButton title="Track" onPress={() => menu.current?.present()} />
    </HoldItem>
  );
};
