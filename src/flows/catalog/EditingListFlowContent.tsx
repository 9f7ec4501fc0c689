import { CardStyleInterpolators, createStackNavigator } from '@react-navigation/stack';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackButton } from '@/components/buttons/BackButton';
import { HeaderBackIcon } from '@/components/header/HeaderBackIcon';
import { MultilineHeaderTitle } from '@/components/header/MultilineHeaderTitle';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { FontFamily } from '@/components/look/FontFamily';
import { AdaptiveFlowFrame } from '@/components/modals/AdaptiveFlowFrame';
import type { ListingEditorParams } from '@/components/navigation/ListingEditorParams';
import type { WideFlowParams } from '@/components/navigation/routes';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import type { ListingManagementParamList } from './ListingManagementParamList';
import { ListingManagementScreens } from './ListingManagementScreens';

const Stack = createStackNavigator<ListingManagementParamList>();

const Pages = (editor: ListingEditorParams) => {
  const { rpx } = useResponsiveContext();
  const { top } = useSafeAreaInsets();
  return (
    <Stack.Navigator
      initialRouteName="_editListingDetail"
      screenOptions={{
        headerMode: 'float',
        headerTitle: MultilineHeaderTitle,
        headerTitleAlign: 'center',
        headerTitleStyle: { fontFamily: FontFamily.SemiBold, fontSize: rpx(14) },
        headerShadowVisible: false,
        headerStyle: { height: 44 + top },
        headerLeft: () => (
          <BackButton>
            <HeaderBackIcon size={40} />
          </BackButton>
        ),
        cardStyle: { backgroundColor: 'white' },
        cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
      }}
    >
      {spreadScreens(Stack.Screen, ListingManagementScreens, '_editListingDetail', editor)}
    </Stack.Navigator>
  );
};

/** The listing editor outside of shows. */
const EditingListFlowContent = ({
  nonMobileLayout,
  dismissible,
  ...editor
}: WideFlowParams & ListingEditorParams) => (
  <AdaptiveFlowFrame nonMobileLayout={nonMobileLayout} dismissible={dismissible}>
    <Pages {...editor} />
  </AdaptiveFlowFrame>
);
export default EditingListFlowContent;
