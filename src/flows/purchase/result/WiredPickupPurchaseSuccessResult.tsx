import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import type { PickupAddress } from '@/api/models/records';
import { useCurrentNotificationState } from '@/appComponents/notifications/useCurrentNotificationState';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { PickupPurchaseSuccessResult } from './PickupPurchaseSuccessResult';
import { PurchaseResult, type PurchaseResultProps } from './PurchaseResult';

interface WiredPickupResult extends Pick<PurchaseResultProps, 'order' | 'type' | 'isFromEarlierTry'> {
  pickupAddress?: PickupAddress;
}

export const WiredPickupPurchaseSuccessResult = (result: WiredPickupResult) => {
  const { commonService } = useServiceFactory();
  const notifications = useCurrentNotificationState();
  const [openBoxTimeWindow, setTimeWindow] = useState<number>();
  useEffect(() => {
    commonService
      .commonsApiControllerGetPickupTimeWindow()
      .then(({ window }) => setTimeWindow(window), onErrorIgnore);
  }, [commonService]);
  const footer = (
    <>
      <PurchaseResult.WiredAllowNotifications />
      <PurchaseResult.Done type="purchased" order={result.order} />
    </>
  );
  return (
    <PickupPurchaseSuccessResult
      footer={footer}
      {...result}
      openBoxTimeWindow={openBoxTimeWindow}
      isNotificationEnabled={Platform.OS === 'web' || notifications.type === 'granted'}
    />
  );
};
