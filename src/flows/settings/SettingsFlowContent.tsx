import { CardStyleInterpolators, createStackNavigator } from '@react-navigation/stack';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderBackIcon } from '@/components/header/HeaderBackIcon';
import { MultilineHeaderTitle } from '@/components/header/MultilineHeaderTitle';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { FontFamily } from '@/components/look/FontFamily';
import { Aside } from '@/components/modals/Aside';
import { ModalWrapper } from '@/components/modals/ModalWrapper';
import type { WideFlowParams } from '@/components/navigation/routes';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { SettingsNavigatorScreens } from './SettingsNavigatorScreens';
import type { SettingsParamList } from './SettingsParamList';

const Stack = createStackNavigator<SettingsParamList>();

const Pages = () => {
  const { rpx } = useResponsiveContext();
  return (
    <Stack.Navigator
      initialRouteName="_main"
      screenOptions={{
        headerMode: 'float',
        // Some pages bring a title style of their own; the size is the same on all.
        headerTitle: ({ style, ...title }) => (
          <MultilineHeaderTitle {...title} style={[style, { fontSize: rpx(14) }]} />
        ),
        headerTitleAlign: 'center',
        headerTitleStyle: { fontFamily: FontFamily.SemiBold },
        headerStyle: { borderBottomWidth: 0 },
        headerBackTitle: ' ',
        headerBackImage: () => <HeaderBackIcon fill="#000" />,
        cardStyle: { backgroundColor: 'white' },
        cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
      }}
    >
      {spreadScreens(Stack.Screen, SettingsNavigatorScreens)}
    </Stack.Navigator>
  );
};

/** Everything that users set: a whole page on phones, a panel or a card over the page before on wide layouts. */
export const SettingsFlowContent = ({ nonMobileLayout = 'aside', dismissible = true }: WideFlowParams) => {
  const { rpx } = useResponsiveContext();
  const { top, bottom } = useSafeAreaInsets();
  const isMobile = useIsMobileLayout();
  return (
    <UserInterfaceIdiomProvider name="settings" userInterfaceStyle="light">
      {isMobile && (
        <SafeAreaInsetsContext value={{ top, bottom, left: 0, right: 0 }}>
          <Pages />
        </SafeAreaInsetsContext>
      )}
      {!isMobile && nonMobileLayout === 'modal' && (
        <ModalWrapper width={rpx(400)} height={rpx(750)} dismissible={dismissible}>
          <Pages />
        </ModalWrapper>
      )}
      {!isMobile && nonMobileLayout === 'aside' && (
        <Aside dismissible={dismissible}>
          <Pages />
        </Aside>
      )}
    </UserInterfaceIdiomProvider>
  );
};
