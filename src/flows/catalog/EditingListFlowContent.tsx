import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackButton } from '@/components/buttons/BackButton';
import { HeaderBackIcon } from '@/components/header/HeaderBackIcon';
import { MultilineHeaderTitle } from '@/components/header/MultilineHeaderTitle';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { FontFamily } from '@/components/look/FontFamily';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { FlowFrame } from '@/components/navigation/FlowFrame';
import { flowScreenOptions } from '@/components/navigation/flowScreenOptions';
import type { ListingEditorParams } from '@/components/navigation/ListingEditorParams';
import type { WideFlowParams } from '@/components/navigation/routes';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import type { ListingManagementParamList } from './ListingManagementParamList';
import { ListingManagementScreens } from './ListingManagementScreens';

const Stack = createStackNavigator<ListingManagementParamList>();

/** The listing editor outside of shows. */
const EditingListFlowContent = ({
  nonMobileLayout = 'aside',
  dismissible,
  ...editor
}: WideFlowParams & ListingEditorParams) => {
  const { rpx } = useResponsiveContext();
  const { top } = useSafeAreaInsets();
  return (
    <FlowFrame nonMobileLayout={nonMobileLayout} dismissible={dismissible} width={rpx(400)}>
      <Stack.Navigator
        initialRouteName="_editListingDetail"
        screenOptions={flowScreenOptions({
          headerMode: 'float',
          headerTitle: MultilineHeaderTitle,
          headerTitleStyle: { fontFamily: FontFamily.SemiBold, fontSize: rpx(14) },
          headerStyle: { height: 44 + top },
          headerLeft: () => (
            <BackButton>
              <HeaderBackIcon size={40} />
            </BackButton>
          ),
        })}
      >
        {spreadScreens(Stack.Screen, ListingManagementScreens, '_editListingDetail', editor)}
      </Stack.Navigator>
    </FlowFrame>
  );
};
export default EditingListFlowContent;
