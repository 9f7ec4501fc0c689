import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ModalWrapper } from '@/components/modals/ModalWrapper';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import type { RootStackParamList } from '@/components/navigation/routes';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import { useStepHeader } from '@/flows/onboarding/stepHeader';
import type { AuthParamList } from './AuthParamList';
import { AuthScreens } from './AuthScreens';

const Stack = createStackNavigator<AuthParamList>();

const CARD = { width: 375, height: 508 };

/** The sign-in, as a card over the page that asked for it, and the questions that follow a sign-up. */
const AuthFlowPageContent = ({ onCreated, onClosed }: NonNullable<RootStackParamList['_auth']>) => {
  const { rpx } = useResponsiveContext();
  const window = useWindowDimensions();
  const isMobile = useIsMobileLayout();
  const header = useStepHeader();
  useSetIQKeyboardManager(false);

  const [callbacks] = useState({ onCreated, onClosed });
  useEffect(() => {
    callbacks.onCreated?.();
    return callbacks.onClosed;
  }, [callbacks]);

  const width = isMobile ? Math.min(0.85 * window.width, rpx(CARD.width)) : rpx(CARD.width);
  return (
    <UserInterfaceIdiomProvider name="auth" userInterfaceStyle="light">
      <ModalWrapper width={width} height={(width * CARD.height) / CARD.width} dismissible>
        <Stack.Navigator initialRouteName="login" screenOptions={header}>
          {spreadScreens(Stack.Screen, AuthScreens)}
        </Stack.Navigator>
      </ModalWrapper>
    </UserInterfaceIdiomProvider>
  );
};
export default AuthFlowPageContent;
