import { CardStyleInterpolators, createStackNavigator } from '@react-navigation/stack';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackButton } from '@/components/buttons/BackButton';
import { HeaderBackIcon } from '@/components/header/HeaderBackIcon';
import { MultilineHeaderTitle } from '@/components/header/MultilineHeaderTitle';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { FontFamily } from '@/components/look/FontFamily';
import { Aside } from '@/components/modals/Aside';
import { ModalWrapper } from '@/components/modals/ModalWrapper';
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

/** The listing editor outside of shows: a whole page on phones, a panel or a card over the page before on wide layouts. */
const EditingListFlowContent = ({
  nonMobileLayout,
  dismissible = true,
  ...editor
}: WideFlowParams & ListingEditorParams) => {
  const { rpx } = useResponsiveContext();
  const { top, bottom } = useSafeAreaInsets();
  const pages = <Pages {...editor} />;
  if (useIsMobileLayout())
    return (
      <UserInterfaceIdiomProvider name="listing-editor" userInterfaceStyle="light">
        <SafeAreaInsetsContext value={{ top, bottom, left: 0, right: 0 }}>{pages}</SafeAreaInsetsContext>
      </UserInterfaceIdiomProvider>
    );
  return (
    <UserInterfaceIdiomProvider name="settings" userInterfaceStyle="light">
      {nonMobileLayout === 'modal' ? (
        <ModalWrapper width={rpx(400)} height={rpx(750)} dismissible={dismissible}>
          {pages}
        </ModalWrapper>
      ) : (
        <Aside dismissible={dismissible}>{pages}</Aside>
      )}
    </UserInterfaceIdiomProvider>
  );
};
export default EditingListFlowContent;
