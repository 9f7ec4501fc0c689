import { useEffect } from 'react';
import { useAppContext } from '@/appComponents/AppContext';
import { useOpenUserProfile } from '@/appComponents/commonActions/useOpenUserProfile';
import { useTrackNotificationTokenInLegacyPrivateProfile } from '@/appComponents/notifications/useTrackNotificationTokenInLegacyPrivateProfile';
import { useNavigationRef } from '@/components/navigation/NavigationContainerRefProvider';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import type { PushMessage } from '@/domain/push/PushMessage';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useGlobalChatContext } from '@/services/chat/GlobalChatContext';
import { cloud } from '@/services/cloud';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { isRestartedAtRest } from '@/services/updates/restartAtRest';
import type { PushScene } from './PushScene';
import type { PushOrigin } from './trackNotifications';

const usePushScene = () => {
  const navigation = useRootNavigation();
  const container = useNavigationRef();
  const serviceFactory = useServiceFactory();
  const chat = useGlobalChatContext();
  const { currentShow$ } = useAppContext();
  const openProfile = useOpenUserProfile();
  return usePersistFn(
    (): PushScene => ({
      navigation,
      navigationState: container.getRootState(),
      serviceFactory,
      chat,
      currentShow: currentShow$.value,
      openProfile,
    }),
  );
};

/**
 * Handles push messages that arrive in the foreground, and presses on notifications. `handlePush` is loaded only when
 * it is first needed.
 */
export const NotificationHandlers = () => {
  const scene = usePushScene();
  useTrackNotificationTokenInLegacyPrivateProfile();

  useEffect(() => {
    const { push } = cloud;
    if (!push) return;
    const handle = (from: PushOrigin, message: PushMessage) =>
      import('./handlePush').then(({ handlePush }) => handlePush(from, message, scene)).catch(onErrorIgnore);
    const open = (message: PushMessage) => {
      void handle('notification_center', message);
      push.clearTray().catch(onErrorIgnore);
    };
    const openFirst = async () => {
      const message = await push.getInitialNotification();
      if (message && !(await isRestartedAtRest())) open(message);
    };
    openFirst().catch(onErrorIgnore);
    const listeners = [
      push.onNotificationOpenedApp(open),
      push.onMessage((message) => handle('in_app', message)),
    ];
    return () => {
      for (const stopListening of listeners) stopListening();
    };
  }, [scene]);
  return null;
};
