import { createStackNavigator } from '@react-navigation/stack';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { WiredEventWarningPage } from './events/WiredEventWarningPage';
import type { GoLiveParamList } from './GoLiveParamList';
import { PickupAddressNavigationScreens } from './pickup/PickupAddressNavigationScreens';
import { PillSelectorNavigationScreens } from './pills/PillsSelectionPage';
import { GoLivePreviewScreen } from './preview/GoLivePreviewScreen';
import { ShowSetupFrame, showSetupScreenOptions } from './ShowSetupFrame';

const Stack = createStackNavigator<GoLiveParamList>();

const screens = {
  _preview: GoLivePreviewScreen,
  _eventWarning: WiredEventWarningPage,
  ...PillSelectorNavigationScreens,
  ...PickupAddressNavigationScreens,
};

/** A seller's road onto the air. */
const GoLiveFlowContent = () => (
  <ShowSetupFrame>
    <Stack.Navigator initialRouteName="_preview" screenOptions={showSetupScreenOptions}>
      {spreadScreens(Stack.Screen, screens)}
    </Stack.Navigator>
  </ShowSetupFrame>
);
export default GoLiveFlowContent;
