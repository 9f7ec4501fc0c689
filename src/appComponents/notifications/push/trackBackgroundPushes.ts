import { onBackgroundPush } from '@/services/cloud/onBackgroundPush';

export const trackBackgroundPushes = () =>
  onBackgroundPush(async (message) => {
    const { trackNotificationReceivedEvent } = await import('./trackNotifications');
    trackNotificationReceivedEvent({ from: 'notification_center', message });
  });
