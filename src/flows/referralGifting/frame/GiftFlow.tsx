import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { ShowCaseBackButton } from '@/appComponents/showSheet/ShowCaseBackButton';
import { MultilineHeaderTitle } from '@/components/header/MultilineHeaderTitle';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { MAX_WIDTH_IN_DESKTOP } from '@/components/layout/MAX_WIDTH_IN_DESKTOP';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';
import type { PageScreen } from '@/components/navigation/wrapPage';
import { AdaptiveSheet } from '@/components/sheets/AdaptiveSheet';
import type { FlowQuitProviderProps } from './createFlowQuitProvider';

interface GiftFlowProps {
  QuitProvider: ComponentType<FlowQuitProviderProps>;
  screens: Record<string, PageScreen>;
  initialScreen: string;
  initialParams?: object;
}

const Stack = createStackNavigator();

const screenOptions: StackNavigationOptions = {
  animation: 'slide_from_right',
  headerStatusBarHeight: 0,
  headerStyle: { height: 44, elevation: 0, borderBottomWidth: 0 },
  headerShadowVisible: false,
  headerTitle: MultilineHeaderTitle,
  headerTitleAlign: 'center',
  headerTitleStyle: { fontSize: 14, fontFamily: FontFamily.SemiBold },
  headerBackTitle: '',
  headerLeft: () => <ShowCaseBackButton />,
  cardStyle: { backgroundColor: Colors.White },
};

const card = { width: MAX_WIDTH_IN_DESKTOP };

/** The pages that send or claim a gift: in a sheet on phone layouts, in a card on wide layouts. */
export const GiftFlow = ({ QuitProvider, screens, initialScreen, initialParams }: GiftFlowProps) => (
  <UserInterfaceIdiomProvider name="referral-gifting" userInterfaceStyle="light">
    <AdaptiveSheet dismissible wide={card}>
      <QuitProvider quitFlow={useSafeNavBack({ fallbackToHome: true })}>
        <LayoutMeasurer>
          <Stack.Navigator initialRouteName={initialScreen} screenOptions={screenOptions}>
            {spreadScreens(Stack.Screen, screens, initialScreen, initialParams)}
          </Stack.Navigator>
        </LayoutMeasurer>
      </QuitProvider>
    </AdaptiveSheet>
  </UserInterfaceIdiomProvider>
);
