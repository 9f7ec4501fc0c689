import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { FlowFrame } from '@/components/navigation/FlowFrame';
import { flowScreenOptions } from '@/components/navigation/flowScreenOptions';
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

/** The screens on which a seller prepares and starts a live show. */
const GoLiveFlowContent = () => (
  <FlowFrame>
    <Stack.Navigator initialRouteName="_preview" screenOptions={flowScreenOptions()}>
      {spreadScreens(Stack.Screen, screens)}
    </Stack.Navigator>
  </FlowFrame>
);
export default GoLiveFlowContent;
