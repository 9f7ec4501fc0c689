import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import type { PickupAddress } from '@/api/models/records';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { notificationState$ } from '@/services/session/notificationState$';
import { PickupPurchaseSuccessResult } from './PickupPurchaseSuccessResult';
import type { PurchaseResultProps } from './PurchaseResult';

interface WiredPickupResult extends Pick<PurchaseResultProps, 'order' | 'type'> {
  pickupAddress?: PickupAddress;
}

export const WiredPickupPurchaseSuccessResult = (result: WiredPickupResult) => {
  const { commonService } = useServiceFactory();
  const [notifications] = useBehaviorSubject(notificationState$);
  const [openBoxTimeWindow, setTimeWindow] = useState<number>();
  useEffect(() => {
    commonService
      .commonsApiControllerGetPickupTimeWindow()
      .then(({ window }) => setTimeWindow(window), onErrorIgnore);
  }, [commonService]);
  return (
    <PickupPurchaseSuccessResult
      {...result}
      openBoxTimeWindow={openBoxTimeWindow}
      isNotificationEnabled={Platform.OS === 'web' || notifications.type === 'granted'}
    />
  );
};
