import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { enableNotification } from './enableNotification';
import { isNeedRequestPermission } from './isNeedRequestPermission';
import type { NotificationPermissionModalContentProps } from './NotificationPermissionModalContent';

type PromptOptions = Pick<NotificationPermissionModalContentProps, 'image' | 'description'>;

/** Returns a function that asks for the notification permission, unless the user has already decided. */
export const useNotificationModal = ({ image, description }: PromptOptions = {}) => {
  const rootStack = useRootNavigation();
  return usePersistFn(async () => {
    if (!(await isNeedRequestPermission().catch(onErrorIgnore))) return;
    const onAllow = () => void enableNotification().catch(onErrorAlert);
    rootStack.push('_notificationPermission', { image, description, onAllow });
  });
};
