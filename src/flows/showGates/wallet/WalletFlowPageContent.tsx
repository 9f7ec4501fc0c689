import { useRef } from 'react';
import { AriaHiddenWhenCovered } from '@/components/modals/AriaHiddenWhenCovered';
import { createStackNavigator } from '@/components/navigation/createStackNavigator';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { GateModal, useGateScreenOptions } from '@/flows/showGates/GateModal';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import type { ConnectedWallet } from '@/services/wallets/ConnectedWallet';
import { walletPairing$ } from '@/services/wallets/walletPairing$';
import { WalletAppChooser } from './WalletAppChooser';
import { WalletFlowScreens } from './WalletFlowScreens';
import type { WalletParamList } from './WalletParamList';
import { WalletSessionContext } from './WalletSessionContext';

const Stack = createStackNavigator<WalletParamList>();

/** The gate of a show for owners of a token: they choose a wallet, sign with it, and choose an avatar for this show. */
const WalletFlowPageContent = () => (
  <WalletSessionContext value={useRef<ConnectedWallet>(null)}>
    <GateModal height={425}>
      <AriaHiddenWhenCovered isCovered={useBehaviorSubject(walletPairing$)[0] !== null}>
        <Stack.Navigator initialRouteName="chooseWallet" screenOptions={useGateScreenOptions()}>
          {spreadScreens(Stack.Screen, WalletFlowScreens)}
        </Stack.Navigator>
      </AriaHiddenWhenCovered>
      <WalletAppChooser />
    </GateModal>
  </WalletSessionContext>
);
export default WalletFlowPageContent;
