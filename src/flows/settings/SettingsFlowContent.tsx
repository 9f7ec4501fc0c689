import { ReviewBottomSheetSlot } from '@/appComponents/orders/review/ReviewBottomSheetSlot';
import { useSettingsScreenOptions } from '@/components/header/useSettingsScreenOptions';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { FlowFrame } from '@/components/navigation/FlowFrame';
import type { WideFlowParams } from '@/components/navigation/routes';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { SettingsNavigatorScreens } from './SettingsNavigatorScreens';
import type { SettingsParamList } from './SettingsParamList';

const Stack = createStackNavigator<SettingsParamList>();

/** The navigator of all settings pages. */
export const SettingsFlowContent = ({ nonMobileLayout = 'aside', dismissible }: WideFlowParams) => {
  const { rpx } = useResponsiveContext();
  return (
    <FlowFrame nonMobileLayout={nonMobileLayout} dismissible={dismissible} width={rpx(400)}>
      <ReviewBottomSheetSlot>
        <Stack.Navigator initialRouteName="_main" screenOptions={useSettingsScreenOptions()}>
          {spreadScreens(Stack.Screen, SettingsNavigatorScreens)}
        </Stack.Navigator>
      </ReviewBottomSheetSlot>
    </FlowFrame>
  );
};
