import { createStackNavigator } from '@react-navigation/stack';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { PillSelectorNavigationScreens } from '@/flows/golive/pills/PillsSelectionPage';
import { ShowSetupFrame, showSetupScreenOptions } from '@/flows/golive/ShowSetupFrame';
import { ScheduleNewShowPage } from './ScheduleNewShowPage';
import type { ScheduleParamList } from './ScheduleParamList';
import { ScheduleShowReviewPage } from './ScheduleShowReviewPage';

const Stack = createStackNavigator<ScheduleParamList>();

const screens = {
  _newShow: ScheduleNewShowPage,
  _reviewShow: ScheduleShowReviewPage,
  ...PillSelectorNavigationScreens,
};

/** A seller announces a show. */
const ScheduleUpcomingShowFlowContent = () => (
  <ShowSetupFrame>
    <Stack.Navigator initialRouteName="_newShow" screenOptions={showSetupScreenOptions}>
      {spreadScreens(Stack.Screen, screens)}
    </Stack.Navigator>
  </ShowSetupFrame>
);
export default ScheduleUpcomingShowFlowContent;
