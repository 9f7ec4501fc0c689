import { forOneUser } from '@/appComponents/login/SignedInOnly';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { FlowFrame } from '@/components/navigation/FlowFrame';
import { flowScreenOptions } from '@/components/navigation/flowScreenOptions';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { PillSelectorNavigationScreens } from '@/flows/golive/pills/PillsSelectionPage';
import { ScheduleNewShowPage } from './ScheduleNewShowPage';
import type { ScheduleParamList } from './ScheduleParamList';
import { ScheduleShowReviewPage } from './ScheduleShowReviewPage';

const Stack = createStackNavigator<ScheduleParamList>();

const screens = {
  _newShow: ScheduleNewShowPage,
  _reviewShow: ScheduleShowReviewPage,
  ...PillSelectorNavigationScreens,
};

/** The screens on which a seller schedules an upcoming show. */
const ScheduleUpcomingShowFlowContent = () => (
  <FlowFrame>
    <Stack.Navigator initialRouteName="_newShow" screenOptions={flowScreenOptions()}>
      {spreadScreens(Stack.Screen, screens)}
    </Stack.Navigator>
  </FlowFrame>
);
export default forOneUser(ScheduleUpcomingShowFlowContent);
