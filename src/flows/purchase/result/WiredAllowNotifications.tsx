import { useEffect } from 'react';
import { enableNotification } from '@/appComponents/notifications/enableNotification';
import { requestUserPermission } from '@/appComponents/notifications/requestUserPermission';
import { useCurrentNotificationState } from '@/appComponents/notifications/useCurrentNotificationState';
import { Button, type ButtonProps } from '@/components/buttons/Button';
import { Colors } from '@/components/look/Colors';
import { isWeb } from '@/services/environment';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

interface WiredAllowNotificationsProps extends Omit<ButtonProps, 'title' | 'onPress'> {
  title?: string;
  onPress?: () => void;
}

/** Asks the buyer for the permission to notify about the order. If it isn't granted, a button enables it later. */
export const WiredAllowNotifications = ({
  title = 'Allow Notifications',
  onPress,
  ...button
}: WiredAllowNotificationsProps) => {
  const { type } = useCurrentNotificationState();
  useEffect(() => {
    requestUserPermission().catch(onErrorIgnore);
  }, []);
  if (isWeb || type === 'granted') return null;
  const enable = () => {
    onPress?.();
    enableNotification().catch(onErrorAlert);
  };
  return <Button backgroundColor={Colors.Gray2} {...button} title={title} onPress={enable} />;
};
