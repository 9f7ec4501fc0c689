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
} from '@react-native-firebase/messaging';
import type { Push, PushMessage } from '@/services/cloud/cloud';

const toMessage = ({ data, notification }: RemoteMessage): PushMessage => {
  const texts = Object.entries(data ?? {}).map(([name, value]) => [
    name,
    typeof value === 'string' ? value : JSON.stringify(value),
  ]);
  return { data: Object.fromEntries(texts), notification };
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
    getInitialNotification: async () => {
      const message = await getInitialNotification(messaging);
      return message && toMessage(message);
    },
  };
};
