import { createStackNavigator } from '@react-navigation/stack';
import { ReviewBottomSheetSlot } from '@/appComponents/orders/review/ReviewBottomSheetSlot';
import { useSettingsScreenOptions } from '@/components/header/useSettingsScreenOptions';
import { AdaptiveFlowFrame } from '@/components/modals/AdaptiveFlowFrame';
import type { WideFlowParams } from '@/components/navigation/routes';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { SettingsNavigatorScreens } from './SettingsNavigatorScreens';
import type { SettingsParamList } from './SettingsParamList';

const Stack = createStackNavigator<SettingsParamList>();

/** Everything that users set. */
export const SettingsFlowContent = ({ nonMobileLayout, dismissible }: WideFlowParams) => (
  <AdaptiveFlowFrame name="settings" nonMobileLayout={nonMobileLayout} dismissible={dismissible}>
    <ReviewBottomSheetSlot>
      <Stack.Navigator initialRouteName="_main" screenOptions={useSettingsScreenOptions()}>
        {spreadScreens(Stack.Screen, SettingsNavigatorScreens)}
      </Stack.Navigator>
    </ReviewBottomSheetSlot>
  </AdaptiveFlowFrame>
);
