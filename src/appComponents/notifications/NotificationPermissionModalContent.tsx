import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { RequestNotificationPicture } from './RequestNotificationPicture';

export interface NotificationPermissionModalContentProps {
  image?: ReactNode;
  description?: string;
  onAllow: () => void;
  onDismiss: () => void;
}

/** Asks the user to allow notifications, before the system shows its own dialog. */
export const NotificationPermissionModalContent = ({
  image,
  description = 'Please allow us to send you notifications.',
  onAllow,
  onDismiss,
}: NotificationPermissionModalContentProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.content, { padding: rpx(24) }]}>
      {image ?? <RequestNotificationPicture width={rpx(140)} height={rpx(133)} />}
      <Typography.H2 align="center" size={rpx(24)} lineHeight={rpx(30)} mt={rpx(24)}>
        Can we notify you?
      </Typography.H2>
      <Typography.Body align="center" size={rpx(16)} lineHeight={rpx(22)} mt={rpx(10)} mb={rpx(28)}>
        {description}
      </Typography.Body>
      <View style={[styles.answers, { gap: rpx(10) }]}>
        <Button title="Allow Notifications" testID="allow_notification_permission" onPress={onAllow} />
        <Button title="Dismiss" backgroundColor={Colors.Gray8} onPress={onDismiss} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  answers: { alignSelf: 'stretch' },
});
