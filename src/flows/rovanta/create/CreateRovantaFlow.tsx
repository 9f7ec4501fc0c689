import { useStore } from '@/appComponents/currentShow/useStore';
import { BackButton } from '@/components/buttons/BackButton';
import { ThemedBackIcon } from '@/components/header/ThemedBackIcon';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { FlowFrame } from '@/components/navigation/FlowFrame';
import { flowScreenOptions } from '@/components/navigation/flowScreenOptions';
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

const screenOptions = flowScreenOptions({
  headerLeft: () => (
    <BackButton>
      <ThemedBackIcon />
    </BackButton>
  ),
});

/** Creates or edits an auto-reply rule. */
const CreateRovantaFlow = (params: CreateRovantaParamList['_configureRovanta']) => {
  const cardSize = useFlowCardSize(838);
  const store = useStore(useCurrentUserId(), null);
  usePageViewTracking((events) =>
    events.rovantaStart({ sellerId: store?.id ?? '', sellerName: store?.name ?? '' }),
  );
  return (
    <FlowFrame {...cardSize}>
      <Stack.Navigator screenOptions={screenOptions}>
        {spreadScreens(Stack.Screen, CreateRovantaScreens, '_configureRovanta', params)}
      </Stack.Navigator>
    </FlowFrame>
  );
};
export default CreateRovantaFlow;
