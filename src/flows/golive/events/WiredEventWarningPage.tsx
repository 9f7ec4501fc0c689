import { Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { adaptiveWrapperOptions } from '@/components/modals/adaptiveWrapperOptions';
import { ModalWrapper } from '@/components/modals/ModalWrapper';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import type { EventWarningParams } from '@/flows/golive/GoLiveParamList';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { EventWarningPage } from './EventWarningPage';

const WiredEventWarning = ({ finish }: EventWarningParams) => {
  const { rpx } = useResponsiveContext();
  const { top } = useSafeAreaInsets();
  usePageViewTracking((events) => events.goLiveConfirmShowEventsPopupViewed());
  return (
    <ModalWrapper
      dismissible
      width={rpx(330)}
      height={rpx(550)}
      contentContainerStyle={Platform.OS === 'ios' && { marginTop: -top }}
    >
      <EventWarningPage onConfirm={finish} />
    </ModalWrapper>
  );
};

export const WiredEventWarningPage = wrapNavigatorScreen(
  WiredEventWarning,
  adaptiveWrapperOptions({
    title: 'Confirm Show Event',
    presentation: 'transparentModal',
    animation: 'none',
    cardOverlayEnabled: false,
    cardStyle: { backgroundColor: 'transparent' },
  }),
);
