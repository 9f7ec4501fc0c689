import { useRef } from 'react';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { GateModal, useGateScreenOptions } from '@/flows/showGates/GateModal';
import type { ConnectedWallet } from '@/services/wallets/ConnectedWallet';
import { WalletAppChooser } from './WalletAppChooser';
import { WalletFlowScreens } from './WalletFlowScreens';
import type { WalletParamList } from './WalletParamList';
import { WalletSessionContext } from './WalletSessionContext';

const Stack = createStackNavigator<WalletParamList>();

/** The way into a show for the owners of a token: a wallet, a signature, a picture for this show. */
const WalletFlowPageContent = () => (
  <WalletSessionContext value={useRef<ConnectedWallet>(null)}>
    <GateModal height={425}>
      <Stack.Navigator initialRouteName="chooseWallet" screenOptions={useGateScreenOptions()}>
        {spreadScreens(Stack.Screen, WalletFlowScreens)}
      </Stack.Navigator>
      <WalletAppChooser />
    </GateModal>
  </WalletSessionContext>
);
export default WalletFlowPageContent;
