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

/** Asks a buyer once whether we may tell how the order goes on, and offers the way back to a "no". */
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
