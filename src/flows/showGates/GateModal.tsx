import type { StackNavigationOptions } from '@react-navigation/stack';
import type { PropsWithChildren } from 'react';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { FontFamily } from '@/components/look/FontFamily';
import { ModalWrapper } from '@/components/modals/ModalWrapper';
import { useLeaveShowWithGate } from './useLeaveShowWithGate';

const HEADER = 44;

/** How the steps of a gate stand on their card. */
export const useGateScreenOptions = (): StackNavigationOptions => {
  const { rpx } = useResponsiveContext();
  return {
    animation: 'default',
    headerMode: 'screen',
    headerBackTitle: '',
    headerTitleAlign: 'center',
    headerTitleStyle: { fontFamily: FontFamily.SemiBold, fontSize: rpx(16) },
    headerStatusBarHeight: 0,
    headerStyle: { height: rpx(HEADER), borderBottomWidth: 0 },
    headerShadowVisible: false,
    cardOverlayEnabled: true,
    // Browsers would let a long page grow, and its button with it out of view.
    cardStyle: { backgroundColor: 'white', maxHeight: '100%' },
  };
};

/** The card over a show that lets only some people in. */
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
