import { useRef } from 'react';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { ModalWrapper } from '@/components/modals/ModalWrapper';
import type { ModalWrapperHandle } from '@/components/modals/ModalWrapperProps';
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
    <UserInterfaceIdiomProvider name="notification" userInterfaceStyle="light">
      <ModalWrapper ref={modal} dismissible {...useNotificationModalSize()}>
        <NotificationPermissionModalContent
          image={image}
          description={description}
          onAllow={() => {
            onAllow?.();
            dismiss();
          }}
          onDismiss={dismiss}
        />
      </ModalWrapper>
    </UserInterfaceIdiomProvider>
  );
};
export default NotificationPermissionPage;
