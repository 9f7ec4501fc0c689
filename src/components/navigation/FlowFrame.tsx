import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  UserInterfaceIdiomProvider,
  type UserInterfaceStyle,
} from '@/components/layout/UserInterfaceIdiomProvider';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { ModalWrapper } from '@/components/modals/ModalWrapper';
import type { ModalWrapperProps } from '@/components/modals/ModalWrapperProps';
import { useIsAsideLayout } from '@/components/modals/useIsAsideLayout';
import type { WideFlowParams } from './routes';
import { useStatusBarStyle } from './useStatusBarStyle';

/** Apart from `userInterfaceStyle`, the properties are for wide layouts: they choose the frame and style the card. */
interface FlowFrameProps extends WideFlowParams, ModalWrapperProps {
  userInterfaceStyle?: UserInterfaceStyle;
}

/** Render it before the flow's pages: the last request wins, and a page may need the other style. */
export const StatusBarFor = ({ userInterfaceStyle }: { userInterfaceStyle: UserInterfaceStyle }) => {
  useStatusBarStyle(userInterfaceStyle === 'light' ? 'dark' : 'light');
  return null;
};

/** Holds a flow's stack: a whole page on phone layouts, a card or a side panel over the page before on wide ones. */
export const FlowFrame = ({
  userInterfaceStyle = 'light',
  nonMobileLayout = 'modal',
  dismissible = true,
  children,
  ...card
}: FlowFrameProps) => {
  const insets = useSafeAreaInsets();
  const isMobile = useIsMobileLayout();
  const isInPanel = useIsAsideLayout();
  const isPage = isMobile || isInPanel;
  const wideForm = nonMobileLayout === 'modal' ? 'card' : 'aside';
  return (
    <UserInterfaceIdiomProvider name="flow" userInterfaceStyle={userInterfaceStyle}>
      <ModalWrapper {...card} form={isPage ? 'page' : wideForm} dismissible={dismissible}>
        <SafeAreaInsetsContext value={isPage ? { ...insets, left: 0, right: 0 } : insets}>
          {isPage && <StatusBarFor userInterfaceStyle={userInterfaceStyle} />}
          {children}
        </SafeAreaInsetsContext>
      </ModalWrapper>
    </UserInterfaceIdiomProvider>
  );
};
