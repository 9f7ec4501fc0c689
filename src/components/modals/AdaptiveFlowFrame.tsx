import type { PropsWithChildren } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { WideFlowParams } from '@/components/navigation/routes';
import { Aside } from './Aside';
import { ModalWrapper } from './ModalWrapper';

interface AdaptiveFlowFrameProps extends PropsWithChildren<WideFlowParams> {
  /** Of the interface style on phones. */
  name?: string;
}

/** Holds a stack of light pages: the whole screen on phones, a panel or a card over the page before on wide layouts. */
export const AdaptiveFlowFrame = ({
  name = 'listing-editor',
  nonMobileLayout,
  dismissible = true,
  children,
}: AdaptiveFlowFrameProps) => {
  const { rpx } = useResponsiveContext();
  const { top, bottom } = useSafeAreaInsets();
  if (useIsMobileLayout())
    return (
      <UserInterfaceIdiomProvider name={name} userInterfaceStyle="light">
        <SafeAreaInsetsContext value={{ top, bottom, left: 0, right: 0 }}>{children}</SafeAreaInsetsContext>
      </UserInterfaceIdiomProvider>
    );
  return (
    <UserInterfaceIdiomProvider name="settings" userInterfaceStyle="light">
      {nonMobileLayout === 'modal' ? (
        <ModalWrapper width={rpx(400)} height={rpx(750)} dismissible={dismissible}>
          {children}
        </ModalWrapper>
      ) : (
        <Aside dismissible={dismissible}>{children}</Aside>
      )}
    </UserInterfaceIdiomProvider>
  );
};
