import type { Push } from '@/services/cloud/cloud';
import { notificationState$ } from '@/services/session/notificationState$';
import { notificationDebug } from './notificationDebug';

/** Publishes this device's push token in `notificationState$`, as soon as the token is available. */
export const publishToken = async (push: Push) => {
  const publish = (token: string) => notificationState$.next({ type: 'granted', token });
  try {
    publish(await push.getToken());
  } catch (failure) {
    notificationDebug.error('no token yet: %s', failure);
    const stop = push.onTokenRefresh((token) => {
      stop();
      publish(token);
    });
  }
};
