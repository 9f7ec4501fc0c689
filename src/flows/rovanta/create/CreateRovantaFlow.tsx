import { createStackNavigator } from '@react-navigation/stack';
import { useStore } from '@/appComponents/currentShow/useStore';
import { BackButton } from '@/components/buttons/BackButton';
import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';
import { ThemedBackIcon } from '@/components/header/ThemedBackIcon';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { ModalWrapper } from '@/components/modals/ModalWrapper';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { useFlowCardSize } from '@/flows/rovanta/useFlowCardSize';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { ConfigureRovanta } from './ConfigureRovanta';
import { PublishRovantaSuccessPage } from './PublishRovantaSuccessPage';
import { SelectClipForRovanta } from './SelectClipForRovanta';
import { SelectProductForRovanta } from './SelectProductForRovanta';
import type { CreateRovantaParamList } from './useCreateRovantaNavigation';

const Stack = createStackNavigator<CreateRovantaParamList>();

const CreateRovantaScreens = {
  _configureRovanta: ConfigureRovanta,
  _selectClip: SelectClipForRovanta,
  _selectProduct: SelectProductForRovanta,
  _publishRovantaSuccess: PublishRovantaSuccessPage,
};

const screenOptions = screenOptionsForLightMode({
  headerShadowVisible: false,
  headerLeft: () => (
    <BackButton>
      <ThemedBackIcon />
    </BackButton>
  ),
  // Browsers would let the long form grow, and its buttons with it out of view.
  cardStyle: { backgroundColor: '#fff', maxHeight: '100%' },
});

/** Makes an auto-reply rule or edits one: a whole page on phones, a card over the page before on wide layouts. */
const CreateRovantaFlow = (params: CreateRovantaParamList['_configureRovanta']) => {
  const isMobile = useIsMobileLayout();
  const cardSize = useFlowCardSize(838);
  const store = useStore(useCurrentUserId(), null);
  usePageViewTracking((events) =>
    events.rovantaStart({ sellerId: store?.id ?? '', sellerName: store?.name ?? '' }),
  );
  const pages = (
    <Stack.Navigator screenOptions={screenOptions}>
      {spreadScreens(Stack.Screen, CreateRovantaScreens, '_configureRovanta', params)}
    </Stack.Navigator>
  );
  return (
    <UserInterfaceIdiomProvider name="rovanta-post-flow" userInterfaceStyle="light">
      {isMobile ? (
        pages
      ) : (
        <ModalWrapper {...cardSize} dismissible>
          {pages}
        </ModalWrapper>
      )}
    </UserInterfaceIdiomProvider>
  );
};
export default CreateRovantaFlow;
