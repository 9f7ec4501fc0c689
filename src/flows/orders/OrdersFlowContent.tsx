import { TransitionPresets } from '@react-navigation/stack';
import { ReviewBottomSheetSlot } from '@/appComponents/orders/review/ReviewBottomSheetSlot';
import { useSettingsScreenOptions } from '@/components/header/useSettingsScreenOptions';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import type { OrderStackParamList } from '@/components/navigation/routes';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { OrderScreens } from './OrderScreens';

const Stack = createStackNavigator<OrderStackParamList>();

/** The order pages without a frame of their own, as the settings show them. */
const OrdersFlowContent = () => (
  <ReviewBottomSheetSlot>
    <Stack.Navigator
      initialRouteName="_orderList"
      screenOptions={{ ...useSettingsScreenOptions(), ...TransitionPresets.SlideFromRightIOS }}
    >
      {spreadScreens(Stack.Screen, OrderScreens)}
    </Stack.Navigator>
  </ReviewBottomSheetSlot>
);
export default OrdersFlowContent;
