import { useRef } from 'react';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { ModalWrapper, type ModalWrapperHandle } from '@/components/modals/ModalWrapper';
import type { RootStackParamList } from '@/components/navigation/routes';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { NotificationPermissionModalContent } from './NotificationPermissionModalContent';
import { useNotificationModalSize } from './useNotificationModalSize';

const NotificationPermissionPage = ({
  image,
  description,
  onAllow,
}: NonNullable<RootStackParamList['_notificationPermission']>) => {
  usePageViewTracking((events) => events.notificationPopupViewed());
  const modal = useRef<ModalWrapperHandle>(null);
  const dismiss = () => modal.current?.dismiss();
  return (
    <ModalWrapper ref={modal} dismissible {...useNotificationModalSize()}>
      <UserInterfaceIdiomProvider name="notification" userInterfaceStyle="light">
        <NotificationPermissionModalContent
          image={image}
          description={description}
          onAllow={() => {
            onAllow?.();
            dismiss();
          }}
          onDismiss={dismiss}
        />
      </UserInterfaceIdiomProvider>
    </ModalWrapper>
  );
};
export default NotificationPermissionPage;
