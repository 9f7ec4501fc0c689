import {
  AuthorizationStatus,
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  type RemoteMessage,
  requestPermission,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import type { PushMessage } from '@/domain/push/PushMessage';
import type { Push } from '@/services/cloud/cloud';

const toMessage = ({ messageId, data, notification }: RemoteMessage): PushMessage => {
  const texts = Object.entries(data ?? {}).map(([name, value]) => [
    name,
    typeof value === 'string' ? value : JSON.stringify(value),
  ]);
  return { messageId, data: Object.fromEntries(texts), notification };
};

export const createFirebasePush = (): Push => {
  const messaging = getMessaging();
  return {
    requestPermission: async () => {
      const status = await requestPermission(messaging);
      if (status === AuthorizationStatus.PROVISIONAL) return 'provisional';
      const { DENIED, NOT_DETERMINED } = AuthorizationStatus;
      return status === DENIED || status === NOT_DETERMINED ? 'denied' : 'authorized';
    },
    getToken: () => getToken(messaging),
    onTokenRefresh: (listener) => onTokenRefresh(messaging, listener),
    onMessage: (listener) => onMessage(messaging, (message) => listener(toMessage(message))),
    onNotificationOpenedApp: (listener) =>
      onNotificationOpenedApp(messaging, (message) => listener(toMessage(message))),
    setBackgroundMessageHandler: (handler) =>
      setBackgroundMessageHandler(messaging, (message) => handler(toMessage(message))),
    clearTray: async () => (await import('expo-notifications')).dismissAllNotificationsAsync(),
    getInitialNotification: async () => {
      const message = await getInitialNotification(messaging);
      return message && toMessage(message);
    },
  };
};
