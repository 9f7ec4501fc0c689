import { useEffect, useState } from 'react';
import AppModal from '@/components/modals/AppModal';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { enableNotification } from './enableNotification';
import { isNeedRequestPermission } from './isNeedRequestPermission';
import { NotificationPermissionModalContent } from './NotificationPermissionModalContent';
import { useNotificationModalSize } from './useNotificationModalSize';

/** Asks signed-in users for the notification permission, unless it has already been decided on this device. */
export const WiredNotificationModal = () => {
  const uid = useCurrentUserId();
  const { width } = useNotificationModalSize();
  const [isVisible, setVisible] = useState(false);
  useEffect(() => {
    if (!uid) return;
    let isCurrent = true;
    isNeedRequestPermission().then((isNeeded) => isCurrent && isNeeded && setVisible(true), onErrorIgnore);
    return () => {
      isCurrent = false;
    };
  }, [uid]);
  const dismiss = () => setVisible(false);
  return (
    <AppModal visible={isVisible} onDismiss={dismiss} containerStyle={{ width }}>
      <NotificationPermissionModalContent
        onAllow={() => {
          enableNotification().catch(onErrorAlert);
          dismiss();
        }}
        onDismiss={dismiss}
      />
    </AppModal>
  );
};
