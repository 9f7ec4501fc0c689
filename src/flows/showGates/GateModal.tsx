import type { StackNavigationOptions } from '@react-navigation/stack';
import type { PropsWithChildren } from 'react';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { FontFamily } from '@/components/look/FontFamily';
import { ModalWrapper } from '@/components/modals/ModalWrapper';
import { flowScreenOptions } from '@/components/navigation/flowScreenOptions';
import { useLeaveShowWithGate } from './useLeaveShowWithGate';

const HEADER = 44;

/** Screen options for the steps of a gate. */
export const useGateScreenOptions = (): StackNavigationOptions => {
  const { rpx } = useResponsiveContext();
  return flowScreenOptions({
    animation: 'default',
    headerTitleStyle: { fontFamily: FontFamily.SemiBold, fontSize: rpx(16) },
    headerStatusBarHeight: 0,
    headerStyle: { height: rpx(HEADER), borderBottomWidth: 0 },
    cardOverlayEnabled: true,
  });
};

/** The card of a gate. It covers a show that only some viewers may enter. */
export const GateModal = ({ height, children }: PropsWithChildren<{ height: number }>) => {
  const { rpx } = useResponsiveContext();
  const leaveShow = useLeaveShowWithGate();
  return (
    <UserInterfaceIdiomProvider name="gate" userInterfaceStyle="light">
      <ModalWrapper width={rpx(380)} height={rpx(height)} backgroundColor="transparent" onClose={leaveShow}>
        {children}
      </ModalWrapper>
    </UserInterfaceIdiomProvider>
  );
};
