import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { GateModal, useGateScreenOptions } from '@/flows/showGates/GateModal';
import { PatreonFlowScreens } from './PatreonFlowScreens';
import type { PatreonParamList } from './PatreonParamList';

const Stack = createStackNavigator<PatreonParamList>();

/** The gate of a show that only members of its host's Patreon page may enter. */
const PatreonFlowPageContent = () => (
  <GateModal height={325}>
    <Stack.Navigator initialRouteName="loginPatreon" screenOptions={useGateScreenOptions()}>
      {spreadScreens(Stack.Screen, PatreonFlowScreens)}
    </Stack.Navigator>
  </GateModal>
);
export default PatreonFlowPageContent;
