import { CardStyleInterpolators, createStackNavigator } from '@react-navigation/stack';
import { HeaderBackIcon } from '@/components/header/HeaderBackIcon';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { FontFamily } from '@/components/look/FontFamily';
import { ModalWrapper } from '@/components/modals/ModalWrapper';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { WiredEventWarningPage } from './events/WiredEventWarningPage';
import type { GoLiveParamList } from './GoLiveParamList';
import { PickupAddressNavigationScreens } from './pickup/PickupAddressNavigationScreens';
import { PillSelectorNavigationScreens } from './pills/PillsSelectionPage';
import { GoLivePreviewScreen } from './preview/GoLivePreviewScreen';

const Stack = createStackNavigator<GoLiveParamList>();

const screens = {
  _preview: GoLivePreviewScreen,
  _eventWarning: WiredEventWarningPage,
  ...PillSelectorNavigationScreens,
  ...PickupAddressNavigationScreens,
};

const Pages = () => (
  <Stack.Navigator
    initialRouteName="_preview"
    screenOptions={{
      headerMode: 'screen',
      headerTitleAlign: 'center',
      headerTitleStyle: { fontFamily: FontFamily.SemiBold },
      headerBackTitle: ' ',
      headerBackImage: () => <HeaderBackIcon fill="#000" />,
      headerShadowVisible: false,
      headerStyle: { borderBottomWidth: 0, elevation: 0 },
      // Browsers would let a long page grow, and its button with it out of view.
      cardStyle: { backgroundColor: 'white', maxHeight: '100%' },
      cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
    }}
  >
    {spreadScreens(Stack.Screen, screens)}
  </Stack.Navigator>
);

/** A seller's road onto the air: a whole page on phones, a card on wide layouts. */
const GoLiveFlowContent = () => {
  const isMobile = useIsMobileLayout();
  return (
    <UserInterfaceIdiomProvider name="golive" userInterfaceStyle="light">
      {isMobile ? (
        <Pages />
      ) : (
        <ModalWrapper dismissible>
          <Pages />
        </ModalWrapper>
      )}
    </UserInterfaceIdiomProvider>
  );
};
export default GoLiveFlowContent;
